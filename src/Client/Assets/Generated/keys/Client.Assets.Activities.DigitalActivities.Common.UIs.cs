///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Common.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.Common;

/// <summary>
/// Names interface assets shared by the digital activities as keys, numbered by position, so
/// CrossItem1 is 0 and RoundItem1 is 3.
/// </summary>
public enum UIs
{
	CrossItem1,
	DebriefPopup,
	LanguageCheck,
	RoundItem1,
	ScoreTimeCrossUI1,
	TopUI1,
}
