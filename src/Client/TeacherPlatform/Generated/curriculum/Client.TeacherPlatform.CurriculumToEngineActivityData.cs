///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.TeacherPlatform.CurriculumToEngineActivityData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System.Collections.Generic;
using Client.Learning;

namespace Client.TeacherPlatform;

/// <summary>Maps activity names of the curriculum to the program's activities, and those to their former names.</summary>
public static class CurriculumToEngineActivityData
{
	/// <summary>
	/// The table is needed because a curriculum name often differs from the engine's member, so
	/// parsing the name as an EngineActivityType would not do: "Song" gives Songs, "LevelStorybook"
	/// gives Storybook2 and "MeetTheLetter" gives AlphabetPhonics. The three MatchMaster names part
	/// ways: Letters gives LetterMatch, Numbers gives NumberMatchUps, and only Words gives
	/// MatchMaster. Keys match by exact case, so "sortit" is not found. Indexing with an unknown
	/// name throws KeyNotFoundException, and TryGetValue returns false instead. A key entered twice
	/// raises no error here, because the index initializer lets the later entry replace the earlier
	/// one.
	/// </summary>
	public static readonly IReadOnlyDictionary<string, EngineActivityType> CurrriculumCodeSafeActivityNameToEngineActivity = new Dictionary<string, EngineActivityType>
	{
		["Storybook"] = EngineActivityType.Storybook,
		["Song"] = EngineActivityType.Songs,
		["MemoryMatch"] = EngineActivityType.MemoryMatch,
		["SortIt"] = EngineActivityType.SortIt,
		["RollCall"] = EngineActivityType.RollCall,
		["LevelStorybook"] = EngineActivityType.Storybook2,
		["CountingSheep"] = EngineActivityType.CountingSheep,
		["ByeByeSong"] = EngineActivityType.ByeByeSong,
		["MindfulBreathing"] = EngineActivityType.MindfulBreathing,
		["GrowthMindset"] = EngineActivityType.GrowthMindset,
		["MatchMasterLetters"] = EngineActivityType.LetterMatch,
		["CountThemAll"] = EngineActivityType.CountThemAll,
		["MatchUpShadows"] = EngineActivityType.ShadowMatch,
		["FinishThePattern"] = EngineActivityType.Patterns,
		["MatchUpSlices"] = EngineActivityType.MatchUp,
		["LetsCount"] = EngineActivityType.LetsCount,
		["SameOrDifferent"] = EngineActivityType.SameAndDifferent,
		["MatchMasterWords"] = EngineActivityType.MatchMaster,
		["BalloonPop"] = EngineActivityType.BalloonPop,
		["FlashPhonics"] = EngineActivityType.FlashPhonics,
		["SoundSort"] = EngineActivityType.SoundSort,
		["MatchMasterNumbers"] = EngineActivityType.NumberMatchUps,
		["ShapeMatchUp"] = EngineActivityType.ShapeMatch,
		["MiniMemory"] = EngineActivityType.MiniMemory,
		["LiveVideo"] = EngineActivityType.LiveVideo,
		["LiveStorybook"] = EngineActivityType.LiveStorybook,
		["MeetTheLetter"] = EngineActivityType.AlphabetPhonics,
		["PhonicsRevision"] = EngineActivityType.PhonicsRevision,
		["NurseryRhyme"] = EngineActivityType.NurseryRhyme,
		["LanguageRevision"] = EngineActivityType.LanguageRevision,
		["LanguageCheck"] = EngineActivityType.LanguageCheck,
		["PhonicsCheck"] = EngineActivityType.PhonicsCheck,
		["WordbuildingCheck"] = EngineActivityType.WordbuildingCheck,
	};
	
	/// <summary>
	/// Takes the values of the table above as its keys, so a curriculum name reaches its former
	/// name in two lookups: "FinishThePattern" gives Patterns, which gives FinishthePattern. Each
	/// activity the first table yields has an entry here; one added there needs one here too, or
	/// the second lookup fails. The result can differ from the curriculum name in case, as with
	/// SameorDifferent and MeettheLetter, so don't compare the two as case-sensitive strings. Keep
	/// that spelling: ActivityMappings.Mapping derives its ids from the member names, and a changed
	/// letter would give a different input for the id.
	/// </summary>
	public static readonly IReadOnlyDictionary<EngineActivityType, ActivityMappings.ContentSystemActivity> EngineActivityToContentSystemActivity = new Dictionary<EngineActivityType, ActivityMappings.ContentSystemActivity>
	{
		[EngineActivityType.Storybook] = ActivityMappings.ContentSystemActivity.Storybook,
		[EngineActivityType.Songs] = ActivityMappings.ContentSystemActivity.Song,
		[EngineActivityType.MemoryMatch] = ActivityMappings.ContentSystemActivity.MemoryMatch,
		[EngineActivityType.SortIt] = ActivityMappings.ContentSystemActivity.SortIt,
		[EngineActivityType.RollCall] = ActivityMappings.ContentSystemActivity.RollCall,
		[EngineActivityType.Storybook2] = ActivityMappings.ContentSystemActivity.LevelStorybook,
		[EngineActivityType.CountingSheep] = ActivityMappings.ContentSystemActivity.CountingSheep,
		[EngineActivityType.ByeByeSong] = ActivityMappings.ContentSystemActivity.ByeByeSong,
		[EngineActivityType.MindfulBreathing] = ActivityMappings.ContentSystemActivity.MindfulBreathing,
		[EngineActivityType.GrowthMindset] = ActivityMappings.ContentSystemActivity.GrowthMindset,
		[EngineActivityType.LetterMatch] = ActivityMappings.ContentSystemActivity.MatchMasterLetters,
		[EngineActivityType.CountThemAll] = ActivityMappings.ContentSystemActivity.CountThemAll,
		[EngineActivityType.ShadowMatch] = ActivityMappings.ContentSystemActivity.MatchUpShadows,
		[EngineActivityType.Patterns] = ActivityMappings.ContentSystemActivity.FinishthePattern,
		[EngineActivityType.MatchUp] = ActivityMappings.ContentSystemActivity.MatchUpSlices,
		[EngineActivityType.LetsCount] = ActivityMappings.ContentSystemActivity.LetsCount,
		[EngineActivityType.SameAndDifferent] = ActivityMappings.ContentSystemActivity.SameorDifferent,
		[EngineActivityType.MatchMaster] = ActivityMappings.ContentSystemActivity.MatchMasterWords,
		[EngineActivityType.BalloonPop] = ActivityMappings.ContentSystemActivity.BalloonPop,
		[EngineActivityType.FlashPhonics] = ActivityMappings.ContentSystemActivity.FlashPhonics,
		[EngineActivityType.SoundSort] = ActivityMappings.ContentSystemActivity.SoundSort,
		[EngineActivityType.NumberMatchUps] = ActivityMappings.ContentSystemActivity.MatchMasterNumbers,
		[EngineActivityType.ShapeMatch] = ActivityMappings.ContentSystemActivity.ShapeMatchUp,
		[EngineActivityType.MiniMemory] = ActivityMappings.ContentSystemActivity.MiniMemory,
		[EngineActivityType.LiveVideo] = ActivityMappings.ContentSystemActivity.LiveVideo,
		[EngineActivityType.LiveStorybook] = ActivityMappings.ContentSystemActivity.LiveStorybook,
		[EngineActivityType.AlphabetPhonics] = ActivityMappings.ContentSystemActivity.MeettheLetter,
		[EngineActivityType.PhonicsRevision] = ActivityMappings.ContentSystemActivity.PhonicsRevision,
		[EngineActivityType.NurseryRhyme] = ActivityMappings.ContentSystemActivity.NurseryRhyme,
		[EngineActivityType.LanguageRevision] = ActivityMappings.ContentSystemActivity.LanguageRevision,
		[EngineActivityType.LanguageCheck] = ActivityMappings.ContentSystemActivity.LanguageCheck,
		[EngineActivityType.PhonicsCheck] = ActivityMappings.ContentSystemActivity.PhonicsCheck,
		[EngineActivityType.WordbuildingCheck] = ActivityMappings.ContentSystemActivity.WordbuildingCheck,
	};
}
