///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Common_.QuestLog.ActivityType.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.Common_.QuestLog;

/// <summary>
/// Names quest log entries by kind of activity, alphabetically from ActionPoint at 0 to Storybook
/// at 9, so a new kind may shift later values.
/// </summary>
public enum ActivityType
{
	ActionPoint,
	Battle,
	Drawing,
	Firework,
	Fishing,
	MatchThree,
	Mushroom,
	RobotTalk,
	Songs,
	Storybook,
}
