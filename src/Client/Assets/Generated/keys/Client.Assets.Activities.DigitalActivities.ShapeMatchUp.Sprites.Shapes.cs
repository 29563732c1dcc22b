///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Sprites.Shapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Sprites;

/// <summary>
/// Nine plain shape keys for ShapeMatchUp, from Circle = 0 to Triangle = 8; LetsCount's Shapes is a
/// different type with different values.
/// </summary>
public enum Shapes
{
	Circle,
	Diamond,
	Heart,
	Hexagon,
	Rectangle,
	SemiCircle,
	Square,
	Star,
	Triangle,
}
