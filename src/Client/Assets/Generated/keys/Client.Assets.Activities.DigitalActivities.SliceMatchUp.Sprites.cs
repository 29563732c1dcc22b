///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SliceMatchUp.Sprites.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.SliceMatchUp;

/// <summary>
/// Keys for the two half-square sprites of SliceMatchUp, horizontal at 0 and vertical at 1, so the
/// default is the horizontal one.
/// </summary>
public enum Sprites
{
	HalfSquareHorizontal,
	HalfSquareVertical,
}
