///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.ShadowMatchUp.Materials.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.ShadowMatchUp;

/// <summary>
/// Holds the single material key for ShadowMatchUp, kept in a separate type from that activity's
/// Physicals key, which is also 0.
/// </summary>
public enum Materials
{
	ShadowMaterial,
}
