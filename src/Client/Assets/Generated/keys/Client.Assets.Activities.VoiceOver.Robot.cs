///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Robot.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.VoiceOver;

/// <summary>
/// Keys the robot's voice lines by their wording, from 0 to 12; WhosThereQ is 2 both here and in
/// Otter, yet the two are different types.
/// </summary>
public enum Robot
{
	Hello,
	INeedToCleanUpE,
	WhosThereQ,
	AbabyQ,
	AbeeQ,
	AstudentQ,
	ThankYou,
	WillYouTalkToMeQ,
	IHaventGotAnyHair,
	ILikeToFixThingsE,
	ImARobot,
	TiredE,
	ByeBye,
}
