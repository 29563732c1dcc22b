///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Common.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.Common;

public enum Physicals
{
	DigitalActivityConfirmation,
	ReadyScreen,
	VocabElement,
	VocabElementFlippable,
}
