///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Common_.QuestLog.ActivityType.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.Common_.QuestLog;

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
