/*
 * Finds the data that goes with a lesson entry's activity. GetActivityData resolves the activity's
 * document on each call and maps its RequiredDataSource to one property, so Video gives
 * VideoDataSource even if WordListDataSource is also set. It returns the link itself, which the
 * caller still has to resolve. A kind without a case throws, so a new kind needs both a property
 * and a case.
 */
using System;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data;

/// <summary>An activity and its data. Only the data link that matches the activity's kind is used.</summary>
public partial class LessonEntry
{
    /// <summary>Returns the link to the activity's data; null if it needs none or has none.</summary>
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

    /// <summary>
    /// Only a missing link gives "Empty". A link that does not resolve, or a document without a
    /// name, gives null.
    /// </summary>
    public override string? ToString() => Activity == null ? "Empty" : Activity.Get()?.Name;
}
