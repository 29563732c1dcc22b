///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.ShapeMatchUp;

/// <summary>
/// Keys for the ShapeMatchUp ready screen and sprite mask; the shape sprites have their own enum,
/// Shapes, in the nested Sprites namespace.
/// </summary>
public enum Physicals
{
	ReadyScreenShapeMatchUp,
	SpriteMask,
}
