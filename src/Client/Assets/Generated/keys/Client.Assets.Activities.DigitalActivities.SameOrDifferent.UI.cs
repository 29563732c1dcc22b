///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SameOrDifferent.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.SameOrDifferent;

public enum UI
{
	RoundItem,
	SameOrDifferentReadyScreen,
}
