///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Firework.Effects.SuccessFirworks.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Firework.Effects;

/// <summary>
/// Eleven keys for success fireworks, the counterpart of FailFireworks; a value is one below the
/// number in its name, so FireworkType1 is 0 and FireworkType11 is 10.
/// </summary>
public enum SuccessFirworks
{
	FireworkType1,
	FireworkType2,
	FireworkType3,
	FireworkType4,
	FireworkType5,
	FireworkType6,
	FireworkType7,
	FireworkType8,
	FireworkType9,
	FireworkType10,
	FireworkType11,
}
