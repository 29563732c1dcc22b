///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Learning.EngineActivityType.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Learning;

/// <summary>
/// Values are set by hand and have gaps: 2, 5, 6, 9, 31, 32, 46, 48 and 49 name no member. A cast
/// from int does not check this, so test a number with Enum.IsDefined first. A default value is
/// Mushroom, because that is 0.
/// </summary>
public enum EngineActivityType
{
	Mushroom = 0,
	MatchThree = 1,
	Fishing = 3,
	Battle = 4,
	RobotTalk = 7,
	Storybook = 8,
	Firework = 10,
	Drawing = 11,
	Songs = 12,
	Flashcards = 13,
	LetterFormation = 14,
	MemoryMatch = 15,
	SortIt = 16,
	Jigsaw = 17,
	FindIt = 18,
	RollCall = 19,
	Storybook2 = 20,
	CountingSheep = 21,
	ByeByeSong = 22,
	MindfulBreathing = 23,
	GrowthMindset = 24,
	LetterMatch = 25,
	CountThemAll = 26,
	ShadowMatch = 27,
	Patterns = 28,
	MatchUp = 29,
	LetsCount = 30,
	SameAndDifferent = 33,
	MatchMaster = 34,
	BalloonPop = 35,
	FlashPhonics = 36,
	SoundSort = 37,
	NumberMatchUps = 38,
	ShapeMatch = 39,
	MiniMemory = 40,
	/// <summary>
	/// From here the order is no longer numeric: 44 precedes 43 and 41.
	/// </summary>
	LiveVideo = 44,
	LiveStorybook = 43,
	AlphabetPhonics = 41,
	PhonicsRevision = 42,
	NurseryRhyme = 47,
	LanguageRevision = 45,
	LanguageCheck = 50,
	PhonicsCheck = 51,
	WordbuildingCheck = 52,
}
