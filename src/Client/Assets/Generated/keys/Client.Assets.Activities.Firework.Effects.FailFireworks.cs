///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Firework.Effects.FailFireworks.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Firework.Effects;

/// <summary>
/// Three dud firework keys; the first has no number, so FireworkDud is 0, FireworkDud2 is 1 and
/// FireworkDud3 is 2.
/// </summary>
public enum FailFireworks
{
	FireworkDud,
	FireworkDud2,
	FireworkDud3,
}
