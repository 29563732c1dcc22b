///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_;

/// <summary>
/// Icon keys for LetsCount in the same order as Shapes, so IconHeart and ShapeHeart are both 2
/// until either enum is reordered.
/// </summary>
public enum Icons
{
	IconCross,
	IconDiamond,
	IconHeart,
	IconSquare,
	IconStar,
}
