using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using static Client.Learning.EngineActivityType;
using EngineActivityType = Client.Learning.EngineActivityType;

namespace Client.Screens.LearningJourney;

// The activity pages: those of the saved journey, or new ones chosen by chance.
public sealed partial class LearningJourneyScreen
{
    public const int MaxGWActivities = 2;
    public const int MaxClassroomActivities = 3;
    public const int MaxOtherActivities = 1;

    private static readonly EngineActivityType[] OtherActivityTypes = [Songs, NurseryRhyme];

    /// <summary>These need a teacher, or other content than a journey has.</summary>
    private static readonly EngineActivityType[] ActivityTypeExclusions =
    [
        ByeByeSong, MindfulBreathing, EngineActivityType.GrowthMindset, Storybook, EngineActivityType.Storybook2, SortIt, LanguageCheck, BalloonPop,
        LetterMatch, ShapeMatch, CountingSheep, LetsCount, CountThemAll, LanguageRevision, PhonicsRevision, NumberMatchUps, SoundSort,
    ];

    /// <summary>The World activities that a journey may contain.</summary>
    public static IReadOnlyList<EngineActivityType> GWActivityTypes { get; } = [Mushroom, Fishing, Battle, RobotTalk, Firework, Drawing];

    /// <summary>The activities of the classroom that a journey may contain.</summary>
    public static IReadOnlyList<EngineActivityType> ClassroomActivityTypes { get; } =
        [.. Enum.GetValues<EngineActivityType>().Except([.. GWActivityTypes, .. OtherActivityTypes, .. ActivityTypeExclusions])];

    /// <summary>Filled by the debug menu: World activities that the next new journey contains in place of random ones.</summary>
    public static EngineActivityType?[] DebugCheatGWActivities { get; } = new EngineActivityType?[MaxGWActivities];

    /// <returns>Null if there is no such activity.</returns>
    public static ActivityConfiguration? GetActivityConfiguration(EngineActivityType activityType) =>
        ActivityConfigurations.GetInstance().Collection.GetValueOrDefault(activityType);

    /// <summary>A routine that adds the saved activities, or chooses and saves new ones if the account has another journey now.</summary>
    public IEnumerator SetUpActivityPages()
    {
        if (!LearningJourneyDataAvailable || _learningJourneyData.IsEmpty() || LoadSavedJourney())
            yield break;
        LearningJourneyProgressionSave.Instance.GeneratedActivities.Clear();
        var forced = WrenfoldApp.Configuration.AllowCheats ? DebugCheatGWActivities.OfType<EngineActivityType>().ToList() : [];
        yield return CreateActivities(forced, forced.Count);
        yield return CreateActivities(GWActivityTypes, MaxGWActivities - forced.Count);
        yield return CreateActivities(ClassroomActivityTypes, MaxClassroomActivities);
        CreateOtherActivities(OtherActivityTypes, MaxOtherActivities);
        Save();
        if (_pages.ElementAtOrDefault(1) is LearningJourneyActivityPage first)
            first.SetActivityButtonLocked(false);
    }

    /// <summary>A routine that adds activities with words or sounds, of different kinds in random order.</summary>
    public IEnumerator CreateActivities(IEnumerable<EngineActivityType> activityTypes, int numToCreate)
    {
        var wanted = _savedActivities.Count + numToCreate;
        foreach (var config in InRandomOrder(activityTypes))
        {
            if (_savedActivities.Count >= wanted)
                yield break;
            var choice = _planner.Choose(config, this);
            yield return choice;
            if (choice.Value is { } activity)
                AddNewActivity(config, activity, LearningJourneyPlanner.DataOf(config, activity), LearningJourneyPlanner.WordsOf(activity));
        }
    }

    /// <summary>Adds activities that play the first data source of their kind: songs, rhymes and books.</summary>
    public void CreateOtherActivities(IEnumerable<EngineActivityType> otherActivities, int numToCreate)
    {
        var wanted = _savedActivities.Count + numToCreate;
        foreach (var config in InRandomOrder(otherActivities))
        {
            if (_savedActivities.Count >= wanted)
                return;
            if (FindSource(config) is var (source, data))
                AddNewActivity(config, new LearningJourneyActivity(config.Type, source), data, words: null);
        }
    }

    /// <summary>Adds the pages of saved activities, with what has been completed.</summary>
    public void LoadExistingActivities(IEnumerable<LearningJourneyActivity> existingData)
    {
        foreach (var activity in existingData)
        {
            var config = GetActivityConfiguration(activity.ActivityType)!;
            var words = activity.Words is { Count: > 0 } saved ? saved.OfType<CurriculumWord>().ToList() : null;
            var page = CreateActivityPage(config, LearningJourneyPlanner.DataOf(config, activity), words);
            var dot = CreateProgressionDot(activity.ActivityType);
            if (activity.IsComplete)
            {
                page.SetComplete(true);
                dot.SetComplete(true);
            }

            _savedActivities[page] = activity;
        }
    }

    /// <param name="words">Null for an activity that is known by its name.</param>
    public LearningJourneyActivityPage CreateActivityPage(ActivityConfiguration config, ActivityData data, List<CurriculumWord>? words)
    {
        var page = AddPage<LearningJourneyActivityPage>();
        page.SetActivityType(config.Type);
        page.OnClick += () => RunActivity(config, data);
        if (words == null)
            page.SetLearningInfo(data.DisplayName ?? "");
        else
            page.SetLearningElements(words.Select(static word => word.Text));
        return page;
    }

    public LearningJourneyProgressionDot CreateProgressionDot(EngineActivityType activityType)
    {
        var dot = CloneMaster<LearningJourneyProgressionDot>();
        dot.SetParentAndReset(_ui.ContentParent);
        dot.SetActivityType(activityType);
        _dots.Add(dot);
        return dot;
    }

    private static List<ActivityConfiguration> InRandomOrder(IEnumerable<EngineActivityType> activityTypes)
    {
        var configurations = activityTypes.Select(GetActivityConfiguration).OfType<ActivityConfiguration>();
        return Rand.ToRandomizedOrder([.. configurations.Where(LearningJourneyPlanner.IsSupported)]);
    }

    private (CurriculumObject Source, ActivityData Data)? FindSource(ActivityConfiguration config) => config.Type switch
    {
        Songs when _learningJourneyData.Songs is [var song, ..] => (song, config.CreateActivityData(song)),
        NurseryRhyme when _learningJourneyData.NurseryRhymeNames is [var rhyme, ..] => (rhyme, new NurseryRhymeActivityData(rhyme)),
        Storybook when _learningJourneyData.TopicStorybooks is [var book, ..] => (book, new TopicStorybookActivityData(book)),
        EngineActivityType.Storybook2 when _learningJourneyData.Storybook2Levels is [var book, ..] => (book, new Storybook2ActivityData(book)),
        _ => null,
    };

    private void AddNewActivity(ActivityConfiguration config, LearningJourneyActivity activity, ActivityData data, List<CurriculumWord>? words)
    {
        LearningJourneyProgressionSave.Instance.GeneratedActivities.Add(activity);
        _savedActivities[CreateActivityPage(config, data, words)] = activity;
        CreateProgressionDot(config.Type);
    }

    /// <returns>Whether there was one.</returns>
    private bool LoadSavedJourney()
    {
        var save = LearningJourneyProgressionSave.Instance;
        var wasComplete = save.GeneratedActivities.TrueForAll(static activity => activity.IsComplete);
        // An activity without a page would keep the world closed for good.
        save.GeneratedActivities.RemoveAll(
            static activity => ActivityTypeExclusions.Contains(activity.ActivityType) || !LearningJourneyPlanner.CanBePlayed(activity));
        if (save.GeneratedActivities.Count == 0 || !(_learningJourneyData.AssignedAt <= save.DateTime))
            return false;
        foreach (var types in new[] { GWActivityTypes, ClassroomActivityTypes, OtherActivityTypes })
            LoadExistingActivities(save.GeneratedActivities.Where(activity => types.Contains(activity.ActivityType)));
        if (!wasComplete && IsLearningJourneyIsCompleted())
        {
            Save();
            SetAccountLearningJourneyCompleted();
        }

        return true;
    }

    private void Save() => LearningJourneyProgressionSave.Instance.Save(Pellora.WorldService!.Account!.UserName, _learningJourneyData.AssignedAt);
}
