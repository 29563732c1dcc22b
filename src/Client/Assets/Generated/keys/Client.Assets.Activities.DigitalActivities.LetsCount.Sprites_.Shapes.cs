///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Shapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_;

/// <summary>
/// Shape keys for LetsCount, running parallel to Icons: ShapeStar and IconStar are both 4, though
/// converting between the two types needs a cast.
/// </summary>
public enum Shapes
{
	ShapeCross,
	ShapeDiamond,
	ShapeHeart,
	ShapeSquare,
	ShapeStar,
}
