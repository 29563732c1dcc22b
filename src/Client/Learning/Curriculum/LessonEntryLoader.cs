/*
 * Turns a lesson entry into an activity together with the data that the activity runs on.
 * GetCurriculumLessonEntry resolves the activity and, if it requires a data source, DataFor picks
 * the entry's link by the kind of source and wraps the linked document in the matching
 * ActivityData. Links go through one of two helpers: Optional logs a missing link and returns
 * null, while Needed throws. A null ActivityData can therefore mean either that nothing was
 * required or that a lookup failed and was logged.
 */
using System;
using Client.Account;
using Client.Activities;
using Client.TeacherPlatform;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;

namespace Client.Classroom.Curriculum;

/// <summary>Creates an activity's data from the documents that a lesson entry links to.</summary>
public static class LessonEntryLoader
{
    /// <remarks>For some kinds of data a missing document is only logged, and the activity gets no data; for others it is an error.</remarks>
    public static CurriculumLessonEntry GetCurriculumLessonEntry(LessonEntry lessonEntry)
    {
        // An activity that cannot be resolved is an error for every entry, because its kind of
        // data source decides all that follows.
        var activity = lessonEntry.Activity!.GetObject<ClassroomActivity>()
            ?? throw new InvalidOperationException($"There is no activity {lessonEntry.Activity!.ID}");
        // DataFor runs only for activities that require a source, so links on other entries are
        // ignored and their kind is not checked.
        return new CurriculumLessonEntry
        {
            ClassroomActivity = activity,
            ActivityData = activity.RequiresDataSource ? DataFor(activity, lessonEntry) : null,
        };
    }

    /// <summary>
    /// Only the link that matches the activity's kind is read. Word lists and phonics word lists
    /// pass null as the unknown text, so an absent link is logged but an unresolvable one throws. A
    /// topic link that is not valid is treated as absent. The growth mindset name must match a
    /// GMAnimationType member, including case, or Enum.Parse throws. A language check without a
    /// link gets default data, while one with a broken link throws. SortItOut and ThatsOdd need no
    /// document and share ActivityData.Default. A new kind needs its own arm, as the last one
    /// throws.
    /// </summary>
    private static ActivityData? DataFor(ClassroomActivity activity, LessonEntry entry) => activity.RequiredDataSource switch
    {
        ActivityDataSourceType.WordList => Optional(
            entry.WordListDataSource, "activity requires WordListDataSource data but it wasn't provided: activity: ", null, activity,
            static document => new WordListActivityData(document)),
        ActivityDataSourceType.URL => Optional(
            entry.UrlDataSource, "activity requires UrlDataSource data but it wasn't provided:  activity: ", "couldn't get UrlDataSource doc: ", activity,
            static document => new URLActivityData(document.DisplayName, CDNResolver.Resolve(document.URL))),
        ActivityDataSourceType.Topic => Optional(
            entry.TopicDataSource?.IsValid() == true ? entry.TopicDataSource : null,
            "activity requires TopicDataSource data but it wasn't provided:  activity: ", "couldn't get TopicDataSource doc: ", activity,
            static document => new TopicActivityData(document)),
        ActivityDataSourceType.StorybookSubLevel => Optional(
            entry.StorybookSubLevelDataSource, "activity requires storybook sub level data but it wasn't provided:  activity: ",
            "couldn't get StorybookSubLevelDataSource doc: ", activity,
            static document => new StorybookSublevelActivityData(document.SubLevel)),
        ActivityDataSourceType.GrowthMindset => Optional(
            entry.GrowthMindsetDataSource, "activity requires GrowthMindsetDataSource but it wasn't provided: activity: ",
            "couldn't get GrowthMindsetDataSource doc: ", activity,
            static document => new GMAnimationActivityData(Enum.Parse<GMAnimationType>(document.AnimationName!))),
        ActivityDataSourceType.PhonicsLevel => Optional(
            entry.PhonicsLevelDataSource, "activity requires PhonicsLevelDataSource but it wasn't provided:  activity: ",
            "couldn't get PhonicsLevelDataSource doc: ", activity,
            static document => new PhonicsLevelActivityData(document.PhonicsLevel)),
        ActivityDataSourceType.LanguageRevision => Optional(
            entry.LanguageRevisionDataSource, "activity requires LanguageRevisionDataSource but it wasn't provided: activity: ",
            "couldn't get LanguageRevisionDataSource doc: ", activity,
            static document => new LanguageRevisionActivityData(document)),
        ActivityDataSourceType.NurseryRhymeName => Optional(
            entry.NurseryRhymeDataSource, "activity requires NurseryRhymeDataSource but it wasn't activity: ",
            "couldn't get NurseryRhymeDataSource doc: ", activity,
            static document => new NurseryRhymeActivityData(document)),
        ActivityDataSourceType.PhonicsWordList => Optional(
            entry.PhonicsWordListDataSource, "activity requires PhonicsWordListDataSource data but it wasn't activity: ", null, activity,
            document => PhonicsWords(document, activity)),
        ActivityDataSourceType.ByeByeSong => new ByeByeSongActivityData(Needed(
            entry.ByeByeSongDataSource, static link => new InvalidOperationException($"couldn't get activity data doc: {link?.ID}")).ByeByeSongType),
        ActivityDataSourceType.Storybook2 => new Storybook2ActivityData(Needed(
            entry.Storybook2DataSource, static link => new InvalidOperationException($"couldn't get activity data doc: {link?.ID}"))),
        ActivityDataSourceType.Song => new SongActivityData(Needed(
            entry.SongDataSource, static link => new InvalidOperationException($"couldn't get song activity data: {link}"))),
        ActivityDataSourceType.TopicStorybook => new TopicStorybookActivityData(Needed(
            entry.TopicStorybookDataSource, static link => new NotImplementedException($"couldn't get topic storybook data: {link}"))),
        ActivityDataSourceType.LanguageCheck => entry.LanguageCheckDataSource == null
            ? new LanguageCheckActivityData()
            : new LanguageCheckActivityData(Needed(entry.LanguageCheckDataSource, NotFound)),
        ActivityDataSourceType.LetsCount => new LetsCountActivityData(Needed(
            entry.LetsCountDataSource, static link => new InvalidOperationException($"Couldn't get {nameof(LetsCountDataSourceDocument)}: {link}"))),
        ActivityDataSourceType.SortItOut or ActivityDataSourceType.ThatsOdd => ActivityData.Default,
        ActivityDataSourceType.Video => Optional(
            entry.VideoDataSource, "Activity requires VideoDataSource data but it wasn't provided:  activity: ", "Couldn't get VideoDataSource doc: ", activity,
            static document => new VideoActivityData(document)),
        var kind => throw new ArgumentOutOfRangeException(nameof(activity), kind, null),
    };

    /// <param name="missing">Logged when there is no link.</param>
    /// <param name="unknown">Logged when the link cannot be resolved; if null, that is an error.</param>
    private static ActivityData? Optional<T>(
        DocumentLink<T>? link, string missing, string? unknown, ClassroomActivity activity, Func<T, ActivityData> make)
        where T : class
    {
        // No link at all is logged and gives null, whatever the unknown text is. For example, a
        // Video entry without VideoDataSource logs the missing text followed by the activity, and
        // make is not called.
        if (link is null)
        {
            Log.Error(missing + activity);
            return null;
        }

        // Without an unknown text there is nothing to log for a broken link, so Needed throws the
        // NotFound exception instead.
        if (unknown == null)
            return make(Needed(link, NotFound));
        if (link.Get() is { } document)
            return make(document);
        // Here the link exists but its document does not, so the message can include the ID to
        // look for.
        Log.Error($"{unknown}{link.ID} activity: {activity}");
        return null;
    }

    /// <summary>
    /// An absent link and an unresolvable one fail in the same way. The error function is called
    /// only on failure and may receive null, so it must cope with a null link, as the callers do
    /// with link?.ID or by formatting the link itself.
    /// </summary>
    private static T Needed<T>(DocumentLink<T>? link, Func<DocumentLink<T>?, Exception> error)
        where T : class => link?.Get() ?? throw error(link);

    /// <summary>
    /// Its signature fits the error parameter of Needed, so it can be passed as it is, and T puts
    /// the document type in the message.
    /// </summary>
    private static Exception NotFound<T>(DocumentLink<T>? link) => new InvalidOperationException($"There is no {typeof(T).Name} {link?.ID}");

    private static PhonicsWordListActivityData PhonicsWords(PhonicsWordListDataSourceDocument document, ClassroomActivity activity)
    {
        // The pattern fails for a null list as well as an empty one. Both are only logged, and the
        // activity still gets its data object.
        if (document.Words is not { Count: > 0 })
            Log.Error($"no words provided for phonics based activity: {activity} document: {document}");
        return new PhonicsWordListActivityData(document);
    }
}
