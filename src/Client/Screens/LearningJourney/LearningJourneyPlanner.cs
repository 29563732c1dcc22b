using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using static Client.Learning.EngineActivityType;
using EngineActivityType = Client.Learning.EngineActivityType;

namespace Client.Screens.LearningJourney;

/// <summary>Chooses the steps of a journey by chance: games of the world, games of the classroom, and a song at the end.</summary>
public sealed class LearningJourneyPlanner(LearningJourneyActivityData content)
{
    public const int MaxGWActivities = 2;
    public const int MaxClassroomActivities = 3;

    private static readonly EngineActivityType[] OtherActivityTypes = [Songs, NurseryRhyme];

    /// <summary>These need a teacher, or other content than a journey has.</summary>
    private static readonly EngineActivityType[] Exclusions =
    [
        ByeByeSong, MindfulBreathing, EngineActivityType.GrowthMindset, Storybook, Storybook2, SortIt, LanguageCheck, BalloonPop, LetterMatch,
        ShapeMatch, CountingSheep, LetsCount, CountThemAll, LanguageRevision, PhonicsRevision, NumberMatchUps, SoundSort,
    ];

    private readonly List<CurriculumWord> _words = [.. content.CurriculumWords];
    private readonly LearningJourneyProgressionSave _save = LearningJourneyProgressionSave.Instance;

    /// <summary>There once <see cref="Plan"/> has ended. They are the save's own.</summary>
    public List<LearningJourneyActivity> Steps => content.IsEmpty() ? [] : _save.GeneratedActivities;

    public static ActivityConfiguration ConfigurationOf(LearningJourneyActivity step) => ActivityConfigurations.GetInstance().Get(step.ActivityType);

    public static ActivityData DataOf(LearningJourneyActivity step) => step.Words is { Count: > 0 }
        ? ConfigurationOf(step).CreateActivityData(
            step.LearningCategory, AdaptiveLearning.GetInstance().GetLearningElements(step.Words!, step.LearningCategory))
        : ConfigurationOf(step).CreateActivityData(step.CurriculumObject!);

    /// <summary>A routine that keeps the saved steps if they are of this journey, and else chooses and saves new ones.</summary>
    public IEnumerator Plan()
    {
        if (content.IsEmpty())
            yield break;
        // A step that can't be played any more would bar the way for good.
        Steps.RemoveAll(static step => !CanBePlayed(step));
        if (Steps.Count > 0 && content.AssignedAt <= _save.DateTime)
            yield break;
        Steps.Clear();
        var forced = WrenfoldApp.Configuration.AllowCheats ? LearningJourneyScreen.DebugCheatGWActivities.OfType<EngineActivityType>().ToList() : [];
        yield return AddGames(forced, forced.Count);
        yield return AddGames(LearningJourneyScreen.GWActivityTypes, MaxGWActivities - forced.Count);
        var classroomTypes = Enum.GetValues<EngineActivityType>().Except([.. LearningJourneyScreen.GWActivityTypes, .. OtherActivityTypes, .. Exclusions]);
        yield return AddGames(classroomTypes, MaxClassroomActivities);
        Steps.AddRange(InAnyOrder(OtherActivityTypes).Select(SongFor).Where(CanBePlayed).Take(1));
        Save();
    }

    public void Save() => _save.Save(Pellora.WorldService!.Account!.UserName, content.AssignedAt);

    private static bool HasWhatItTakes(ActivityConfiguration? kind) => kind != null && (!kind.RequiresMicrophone || Microphone.Devices.Any());

    private static bool CanBePlayed(LearningJourneyActivity step) =>
        HasWhatItTakes(ActivityConfigurations.GetInstance().Collection.GetValueOrDefault(step.ActivityType))
        && (step.Words is { Count: > 0 } words ? !words.Contains(null) : step.CurriculumObject != null);

    private static List<ActivityConfiguration> InAnyOrder(IEnumerable<EngineActivityType> kinds)
    {
        var configurations = kinds.Select(ActivityConfigurations.GetInstance().Collection.GetValueOrDefault).OfType<ActivityConfiguration>();
        return Rand.ToRandomizedOrder([.. configurations.Where(HasWhatItTakes)]);
    }

    private LearningJourneyActivity SongFor(ActivityConfiguration kind) => new()
    {
        ActivityType = kind.Type,
        CurriculumObject = content.Sources.Find(source => kind.Type == Songs ? source is CurriculumSong : source is CurriculumNurseryRhyme),
    };

    private IEnumerator AddGames(IEnumerable<EngineActivityType> kinds, int count)
    {
        var wanted = Steps.Count + count;
        foreach (var kind in InAnyOrder(kinds).TakeWhile(_ => Steps.Count < wanted))
        {
            var requirements = kind.CreateActivityRequirements() ?? [];
            if (requirements.OfType<RequiresCurriculumObject>().FirstOrDefault() is not { } source)
                yield return AddWordGame(kind.Type, requirements);
            else if (source.CurriculumObject == typeof(CurriculumPhonicsWordList)
                && content.Sources.FindAll(static list => list is CurriculumPhonicsWordList) is [_, ..] lists)
                Steps.Add(new LearningJourneyActivity { ActivityType = kind.Type, CurriculumObject = Rand.RandomItem(lists) });
        }
    }

    private IEnumerator AddWordGame(EngineActivityType kind, List<ActivityRequirement> requirements)
    {
        var possible = _words.ConvertAll(static word => word.ID);
        var taken = _words.Take(requirements.OfType<RequireMinimumElements>().FirstOrDefault()?.Number ?? 0).ToList();
        // The next game begins with other words.
        _words.RemoveRange(0, taken.Count);
        _words.AddRange(taken);
        var selection = ActivityLauncherManager.SelectLearningContent(requirements, AdaptiveLearning.GetInstance().GetLearningElements(taken), possible,
        [
            ActivityLauncherManager.GetExtraLearningElementsFromGivenPossibleWordIDs,
            ActivityLauncherManager.GetExtraLearningElementsFromNonMasteredWordsInPreviousLevels,
        ]);
        yield return selection;
        if (selection.Value is (var category, { Count: > 0 } elements))
        {
            Steps.Add(new LearningJourneyActivity
            {
                ActivityType = kind,
                LearningCategory = category,
                Words = [.. elements.Select(static element => (CurriculumWord)element.CurriculumObject).Distinct()],
            });
        }
    }
}
