///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.ActivityDataSourceType.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Velmont.Curriculum.Data.Documents;

/// <summary>
/// StringEnumConverter writes the member's name and by default also reads integers, so both names
/// and numbers must stay stable for stored documents to load.
/// </summary>
[global::Newtonsoft.Json.JsonConverter(typeof(global::Newtonsoft.Json.Converters.StringEnumConverter))]
public enum ActivityDataSourceType
{
	WordList = 0,
	URL = 1,
	Topic = 2,
	StorybookSubLevel = 3,
	GrowthMindset = 4,
	/// <summary>
	/// Keeps its name and number so that documents which still use it can be read.
	/// </summary>
	[global::System.Obsolete]
	PhonicsLevel = 5,
	LanguageRevision = 6,
	NurseryRhymeName = 7,
	PhonicsWordList = 8,
	ByeByeSong = 9,
	Storybook2 = 10,
	Song = 11,
	TopicStorybook = 12,
	LanguageCheck = 13,
	LetsCount = 14,
	SortItOut = 15,
	ThatsOdd = 16,
	Video = 17,
}
