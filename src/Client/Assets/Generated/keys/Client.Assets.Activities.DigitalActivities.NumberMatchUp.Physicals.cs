///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.NumberMatchUp.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.NumberMatchUp;

public enum Physicals
{
	NumberMatchUpReadyScreen,
}
