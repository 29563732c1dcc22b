///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.DocumentTypes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using System.ComponentModel;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>The document types by the names that stand for them in serialized documents.</summary>
public static class DocumentTypes
{
	/// <summary>
	/// Each key must match the SerializationName of its class, which can differ from the class
	/// name: "Word" stands for CurriculumWordDocument. Existing documents contain these names, so
	/// changing a key stops them from being recognised. The comparison is ordinal, so "activity"
	/// does not find "Activity". The indexer throws for an unknown name; use TryGetValue where the
	/// name comes from input. The initializer assigns through the indexer, so a repeated key would
	/// silently replace the earlier entry and not throw. A new document type needs its own entry
	/// here, while inline parts such as CourseWeek have none.
	/// </summary>
	public static readonly IReadOnlyDictionary<string, Type> ByName = new Dictionary<string, Type>(StringComparer.Ordinal)
	{
		["Activity"] = typeof(ActivityDocument),
		["ActivityGroup"] = typeof(ActivityGroupDocument),
		["ByeByeSongDataSource"] = typeof(ByeByeSongDataSourceDocument),
		["ClozeStructure"] = typeof(ClozeStructureDocument),
		["Course"] = typeof(CourseDocument),
		["Word"] = typeof(CurriculumWordDocument),
		["ExclusionList"] = typeof(ExclusionListDocument),
		["Grapheme"] = typeof(GraphemeDocument),
		["GrowthMindsetDataSource"] = typeof(GrowthMindsetDataSourceDocument),
		["Icon"] = typeof(IconDocument),
		["LanguageCheckData"] = typeof(LanguageCheckActivityDataDocument),
		["LanguageRevisionDataSource"] = typeof(LanguageRevisionDataSourceDocument),
		["Lesson"] = typeof(LessonDocument),
		["LetsCountDataSource"] = typeof(LetsCountDataSourceDocument),
		["Level"] = typeof(LevelDocument),
		["NurseryRhymeDataSource"] = typeof(NurseryRhymeDataSourceDocument),
		["Phoneme"] = typeof(PhonemeDocument),
		["Phonic"] = typeof(PhonicDocument),
		["PhonicsWordListDataSource"] = typeof(PhonicsWordListDataSourceDocument),
		["PhonicsLevelDataSource"] = typeof(PhonicsLevelDataSourceDocument),
		["ProgressionLevelData"] = typeof(ProgressionLevelDataDocument),
		["Question"] = typeof(QuestionDocument),
		["Sentence"] = typeof(SentenceDocument),
		["SongDataSource"] = typeof(SongsActivityDataSourceDocument),
		["SortItOutDataSource"] = typeof(SortItOutDataSourceDocument),
		["Storybook2DataSource"] = typeof(Storybook2DataSourceDocument),
		["StorybookSubLevelDataSource"] = typeof(StorybookSubLevelDataSourceDocument),
		["Structure"] = typeof(StructureDocument),
		["CourseLevelTemplate"] = typeof(CourseLevelTemplate),
		["CourseTemplate"] = typeof(CourseTemplateDocument),
		["LessonBlock"] = typeof(LessonBlockDocument),
		["LessonTemplate"] = typeof(LessonTemplateDocument),
		["PhaseTemplate"] = typeof(PhaseTemplateDocument),
		["Subject"] = typeof(SubjectDocument),
		["ThatsOddDdataSource"] = typeof(ThatsOddDataSourceDocument),
		["TopicDataSource"] = typeof(TopicDataSourceDocument),
		["TopicStorybook"] = typeof(TopicStorybookActivityDataDocument),
		["UrlDataSource"] = typeof(URLDataSourceDocument),
		["VideoDataSource"] = typeof(VideoDataSourceDocument),
		["WordListDataSource"] = typeof(WordListDataSourceDocument),
		["LibraryCategory"] = typeof(LibraryCategoryDocument),
		["Library"] = typeof(LibraryDocument),
		["LibraryResourceEntry"] = typeof(LibraryResourceEntryDocument),
	};
}
