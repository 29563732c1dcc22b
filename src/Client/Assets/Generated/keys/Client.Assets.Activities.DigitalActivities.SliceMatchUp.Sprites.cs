///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SliceMatchUp.Sprites.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.SliceMatchUp;

public enum Sprites
{
	HalfSquareHorizontal,
	HalfSquareVertical,
}
