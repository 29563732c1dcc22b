///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SliceMatchUp.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.SliceMatchUp;

/// <summary>
/// Keys for the SliceMatchUp mask and ready screen; the mask is 0, and the half-square images are
/// keyed separately in Sprites.
/// </summary>
public enum Physicals
{
	HalfSquareMask,
	SliceMatchUpReadyScreen,
}
