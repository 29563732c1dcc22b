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

// The activity pages, either from the saved journey or with newly chosen activities.
public sealed partial class LearningJourneyScreen
{
    public const int MaxGWActivities = 2;
    public const int MaxClassroomActivities = 3;
    public const int MaxOtherActivities = 1;

    private static readonly EngineActivityType[] OtherActivityTypes = [Songs, NurseryRhyme];

    /// <summary>The activities that a journey never contains, even if it has suitable content for them.</summary>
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

    /// <summary>The World activities that each new journey contains instead of random ones. The debug menu sets them.</summary>
    public static EngineActivityType?[] DebugCheatGWActivities { get; } = new EngineActivityType?[MaxGWActivities];

    private static LearningJourneyProgressionSave SavedJourney => LearningJourneyProgressionSave.Instance;

    /// <summary>Whether the saved activities belong to the journey that the account has now.</summary>
    private bool IsSavedJourneyCurrent => SavedJourney.GeneratedActivities.Count > 0 && _learningJourneyData.AssignedAt <= SavedJourney.DateTime;

    /// <summary>Returns the configuration of an activity, or null if there is none.</summary>
    public static ActivityConfiguration? GetActivityConfiguration(EngineActivityType activityType) =>
        ActivityConfigurations.GetInstance().Collection.GetValueOrDefault(activityType);

    /// <summary>A routine that adds the saved activities, or chooses and saves new ones if there are none for the account's journey.</summary>
    public IEnumerator SetUpActivityPages()
    {
        if (!LearningJourneyDataAvailable || _learningJourneyData.IsEmpty())
            yield break;
        var wasCompleted = SavedJourney.GeneratedActivities.TrueForAll(static activity => activity.IsComplete);
        RemoveUnplayableActivities();
        if (!IsSavedJourneyCurrent)
        {
            yield return CreateNewJourney();
            yield break;
        }

        LoadSavedActivities();
        // Removing the last incomplete activity completes the journey.
        if (!wasCompleted && IsLearningJourneyIsCompleted())
        {
            Save();
            SetAccountLearningJourneyCompleted();
        }
    }

    /// <summary>A routine that adds activities with words or phonics, each of another type, in random order.</summary>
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
                AddNewActivity(config, activity, LearningJourneyPlanner.WordsOf(activity));
        }
    }

    /// <summary>Adds activities that play the first song, rhyme or book of the journey.</summary>
    public void CreateOtherActivities(IEnumerable<EngineActivityType> otherActivities, int numToCreate)
    {
        var wanted = _savedActivities.Count + numToCreate;
        foreach (var config in InRandomOrder(otherActivities))
        {
            if (_savedActivities.Count >= wanted)
                return;
            if (FindSource(config.Type) is { } source)
                AddNewActivity(config, new LearningJourneyActivity(config.Type, source), words: null);
        }
    }

    /// <summary>Adds the pages of saved activities, and marks those that have been completed.</summary>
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

    /// <summary>Adds the page of an activity.</summary>
    /// <param name="config">The activity.</param>
    /// <param name="data">The data with which the activity is started.</param>
    /// <param name="words">The words to list on the page, or null to show the name of the data.</param>
    public LearningJourneyActivityPage CreateActivityPage(ActivityConfiguration config, ActivityData data, List<CurriculumWord>? words)
    {
        var page = AddPage<LearningJourneyActivityPage>();
        page.SetActivityType(config.Type);
        page.OnClick += () =>
        {
            // The activity completes the page in view, so a page that is scrolling past must not start one.
            if (CurrentPage == page)
                RunActivity(config, data);
        };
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
        return Rand.ToRandomizedOrder([.. configurations.Where(static configuration => configuration.IsSupported)]);
    }

    /// <summary>Removes saved activities that can no longer be played. They could never be completed, and would keep the world closed.</summary>
    private static void RemoveUnplayableActivities() => SavedJourney.GeneratedActivities.RemoveAll(
        static activity => ActivityTypeExclusions.Contains(activity.ActivityType) || !LearningJourneyPlanner.CanBePlayed(activity));

    private IEnumerator CreateNewJourney()
    {
        SavedJourney.GeneratedActivities.Clear();
        var forced = WrenfoldApp.Configuration.AllowCheats ? DebugCheatGWActivities.OfType<EngineActivityType>().ToList() : [];
        yield return CreateActivities(forced, forced.Count);
        yield return CreateActivities(GWActivityTypes, MaxGWActivities - forced.Count);
        yield return CreateActivities(ClassroomActivityTypes, MaxClassroomActivities);
        CreateOtherActivities(OtherActivityTypes, MaxOtherActivities);
        Save();
    }

    private CurriculumObject? FindSource(EngineActivityType activityType) => activityType switch
    {
        Songs => _learningJourneyData.Songs.FirstOrDefault(),
        NurseryRhyme => _learningJourneyData.NurseryRhymeNames.FirstOrDefault(),
        Storybook => _learningJourneyData.TopicStorybooks.FirstOrDefault(),
        EngineActivityType.Storybook2 => _learningJourneyData.Storybook2Levels.FirstOrDefault(),
        _ => null,
    };

    private void AddNewActivity(ActivityConfiguration config, LearningJourneyActivity activity, List<CurriculumWord>? words)
    {
        SavedJourney.GeneratedActivities.Add(activity);
        _savedActivities[CreateActivityPage(config, LearningJourneyPlanner.DataOf(config, activity), words)] = activity;
        CreateProgressionDot(config.Type);
    }

    private void LoadSavedActivities()
    {
        foreach (var types in new[] { GWActivityTypes, ClassroomActivityTypes, OtherActivityTypes })
            LoadExistingActivities(SavedJourney.GeneratedActivities.Where(activity => types.Contains(activity.ActivityType)));
    }

    private void Save() => SavedJourney.Save(Pellora.WorldService!.Account!.UserName, _learningJourneyData.AssignedAt);
}
