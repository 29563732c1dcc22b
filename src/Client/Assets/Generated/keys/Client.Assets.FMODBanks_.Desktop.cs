///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.FMODBanks_.Desktop.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.FMODBanks_;

/// <summary>
/// Names the desktop FMOD sound banks, covering activities, characters, languages and shared audio,
/// with values 0 to 46. MasterBank and MasterBankStrings are separate entries because FMOD keeps
/// the names used for path lookups in a strings bank, so looking up events by path needs both.
/// </summary>
public enum Desktop
{
	Bat,
	CandyHose,
	Chinese,
	CountingSheep,
	English,
	Firework,
	Fishing,
	FootstepEffectors,
	FoundationPhonics,
	FoundationPhonicsUK,
	FoundationPhonicsUS,
	GMSequence,
	GoodbyeSong,
	HelloSong,
	HideAndSeek,
	Japanese,
	Korean,
	MasterBank,
	MasterBankStrings,
	MemoryChallenge,
	MindfulBreathing,
	Monster,
	Mushroom,
	Numbers,
	OldMacdonald,
	Otter,
	Painting,
	Question,
	Robot,
	RobotTalk,
	Russian,
	PipaSkipping,
	SideScroller,
	SortIt,
	Spanish,
	Spellfighting,
	Stork,
	Storybook,
	StrokeFormation,
	Student,
	Thai,
	UI,
	Ukrainian,
	USENG,
	Vietnamese,
	World,
	YesNo,
}
