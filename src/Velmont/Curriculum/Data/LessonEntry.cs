using System;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data;

/// <summary>An activity with what it is played with: of all the links to data, only the one of the activity's kind counts.</summary>
public partial class LessonEntry
{
    /// <summary>The link to what the activity needs; null if it needs nothing, or has nothing.</summary>
    public DocumentLink? GetActivityData() => Activity?.Get()?.RequiredDataSource switch
    {
        null => null,
        ActivityDataSourceType.WordList => WordListDataSource,
        ActivityDataSourceType.URL => UrlDataSource,
        ActivityDataSourceType.Topic => TopicDataSource,
        ActivityDataSourceType.StorybookSubLevel => StorybookSubLevelDataSource,
        ActivityDataSourceType.GrowthMindset => GrowthMindsetDataSource,
        ActivityDataSourceType.PhonicsLevel => PhonicsLevelDataSource,
        ActivityDataSourceType.LanguageRevision => LanguageRevisionDataSource,
        ActivityDataSourceType.NurseryRhymeName => NurseryRhymeDataSource,
        ActivityDataSourceType.PhonicsWordList => PhonicsWordListDataSource,
        ActivityDataSourceType.ByeByeSong => ByeByeSongDataSource,
        ActivityDataSourceType.Storybook2 => Storybook2DataSource,
        ActivityDataSourceType.Song => SongDataSource,
        ActivityDataSourceType.TopicStorybook => TopicStorybookDataSource,
        ActivityDataSourceType.LanguageCheck => LanguageCheckDataSource,
        ActivityDataSourceType.LetsCount => LetsCountDataSource,
        ActivityDataSourceType.Video => VideoDataSource,
        ActivityDataSourceType.SortItOut => SortItOutDataSource,
        ActivityDataSourceType.ThatsOdd => ThatsOddDataSource,
        var kind => throw new ArgumentOutOfRangeException(nameof(Activity), kind, null),
    };

    public override string? ToString() => Activity == null ? "Empty" : Activity.Get()?.Name;
}
