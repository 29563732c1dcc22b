///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.ActivityIcons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

/// <summary>
/// Names the teacher platform's activity icons, with values 0 to 32 in an order that does not group
/// related entries: MatchMasterLetters is 10, MatchMasterWords 17 and MatchMasterNumbers 21.
/// Storybook, LevelStorybook and LiveStorybook are likewise three distinct keys, at 0, 5 and 26.
/// </summary>
public enum ActivityIcons
{
	Storybook,
	Song,
	MemoryMatch,
	SortIt,
	RollCall,
	LevelStorybook,
	CountingSheep,
	ByeByeSong,
	MindfulBreathing,
	GrowthMindset,
	MatchMasterLetters,
	CountThemAll,
	MatchUpShadows,
	FinishthePattern,
	MatchUpSlices,
	LetsCount,
	SameorDifferent,
	MatchMasterWords,
	BalloonPop,
	FlashPhonics,
	SoundSort,
	MatchMasterNumbers,
	ShapeMatchUp,
	MiniMemory,
	MeettheLetter,
	PhonicsRevision,
	LiveStorybook,
	LiveVideo,
	LanguageRevision,
	NurseryRhyme,
	LanguageCheck,
	PhonicsCheck,
	WordbuildingCheck,
}
