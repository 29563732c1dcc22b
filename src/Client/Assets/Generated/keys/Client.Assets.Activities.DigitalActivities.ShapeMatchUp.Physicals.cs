///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.ShapeMatchUp.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.ShapeMatchUp;

public enum Physicals
{
	ReadyScreenShapeMatchUp,
	SpriteMask,
}
