using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.MushroomCollector.Abilities;
using Client.Learning;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.MushroomCollector;

// One word, from the question until everybody is back in the middle.
public sealed partial class MushroomActivity
{
    private const int QuestionAloneMs = 1000;
    private const int WhirlBuildsUpMs = 750;
    private const int LeaveBedMs = 3000;

    private int _correctAnswersGiven;

    public event Action<int>? RoundEnded;

    public enum ActivityState
    {
        NotStarted = 0,
        Await = 1,
        QuestionDisplayed = 2,
        AnswerChoicesAppeared = 3,
        PickYourBed = 4,
        GardenBedsRevealed = 5,
        RoundEnded = 6,
    }

    /// <summary>Counted from 0.</summary>
    public int RoundNumber { get; private set; }

    public ActivityState MushroomActivityState { get; private set; }

    /// <summary>The word that is asked for; none before the first round.</summary>
    public CurriculumWord? Target { get; private set; }

    /// <summary>The words on the signs: each round takes the next three, and begins again where the list ends.</summary>
    public List<CurriculumWord> OptionsOf(int round)
    {
        var words = ActivityData.CurriculumWords!;
        return [.. Enumerable.Range(round * PresentOptions.BedCount, PresentOptions.BedCount).Select(place => words[place % words.Count]!)];
    }

    public WordAssets AssetsOf(CurriculumWord word) => AssetLoader.Get<WordAssets>(word)!;

    private IEnumerator PlayRound(int round)
    {
        RoundNumber = round;
        MushroomActivityState = ActivityState.Await;
        yield return Ask(OptionsOf(round));

        MushroomActivityState = ActivityState.GardenBedsRevealed;
        yield return PresentOptions.RevealGardenbeds();
        LearningElementTracker?.RegisterResult(Target!.ID, ActivityData.LearningCategory, PresentOptions.Correct);
        if (PresentOptions.Correct)
            _correctAnswersGiven++;

        Students.ForEach(static student => Ability.Remove(student, typeof(FrozenIce)));
        yield return UntilClassmatesStand();
        yield return GatherInTheMiddle();
        RoundEnded?.Invoke(round);
    }

    private IEnumerator Ask(List<CurriculumWord> options)
    {
        var answer = Rand.NextInt(options.Count);
        MushroomActivityState = ActivityState.QuestionDisplayed;
        PresentOptions.DisplayQuestion(Target = options[answer], answer);
        ActivityManager.FireNextRoundVisible();
        yield return QuestionAloneMs;
        yield return UntilClassmatesStand();

        Collectors.RunToRandomGardenBed(GardenBed.All, answer);
        MushroomActivityState = ActivityState.AnswerChoicesAppeared;
        yield return PresentOptions.ShowAnswerSignsAndWait(options);
    }

    private IEnumerator UntilClassmatesStand()
    {
        while (Collectors.SomeoneIsStillStunning())
            yield return null;
    }

    private IEnumerator GatherInTheMiddle()
    {
        Collectors.ReturnToTeacher();
        MushroomActivityState = ActivityState.RoundEnded;
        _betweenRoundPullMushroom.Appear();
        yield return WhirlBuildsUpMs;

        var students = Students;
        foreach (var student in students)
        {
            student.ActorController.StopMoving();
            student.ActorController.DenialOfMoving = true;
        }

        yield return _betweenRoundPullMushroom.PullStudents(students);
        _betweenRoundPullMushroom.Disappear();
        students.ForEach(static student => student.ActorController.DenialOfMoving = false);

        var patience = NewTimer(LeaveBedMs);
        while (GardenBed.InGardenBed(Child.Position) && !patience.IsDeleted)
            yield return null;
    }
}
