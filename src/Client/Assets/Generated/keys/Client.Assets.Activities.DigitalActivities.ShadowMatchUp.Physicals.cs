///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.ShadowMatchUp.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.ShadowMatchUp;

/// <summary>
/// Holds the ShadowMatchUp ready screen key, whose name ends in ShadowMatch and so differs from the
/// namespace's wording.
/// </summary>
public enum Physicals
{
	ReadyScreenShadowMatch,
}
