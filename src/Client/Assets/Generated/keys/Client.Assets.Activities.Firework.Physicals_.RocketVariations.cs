///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Firework.Physicals_.RocketVariations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Firework.Physicals_;

/// <summary>
/// Four rocket variants valued 0 to 3; the namespace ends in an underscore, since Physicals is
/// already an enum in the parent namespace.
/// </summary>
public enum RocketVariations
{
	FireworkRocket1,
	FireworkRocket2,
	FireworkRocket3,
	FireworkRocket4,
}
