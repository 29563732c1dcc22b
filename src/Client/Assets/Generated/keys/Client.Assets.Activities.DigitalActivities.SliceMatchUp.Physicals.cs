///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SliceMatchUp.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.SliceMatchUp;

public enum Physicals
{
	HalfSquareMask,
	SliceMatchUpReadyScreen,
}
