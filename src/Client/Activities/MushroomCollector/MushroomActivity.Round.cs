using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.MushroomCollector.Abilities;
using Client.Learning;
using Client.Physicals;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;

namespace Client.Activities.MushroomCollector;

// Plays a round, from the question until everybody is back in the middle.
public sealed partial class MushroomActivity
{
    private const int QuestionAloneMs = 1000;
    private const int PullAppearsMs = 750;
    private const int LeaveBedMs = 3000;

    private int _correctAnswersGiven;
    private List<CurriculumWord>? _waitingWords;

    /// <summary>Raised at the end of a round, with its index.</summary>
    public event Action<int>? RoundEnded;

    /// <summary>The phases of a game, for which the tutorials wait. PickYourBed is never set.</summary>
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

    /// <summary>The index of the current round, counted from 0.</summary>
    public int RoundNumber { get; private set; }

    public ActivityState MushroomActivityState { get; private set; }

    /// <summary>The word that is asked for; none before the first round.</summary>
    public CurriculumWord? Target { get; private set; }

    /// <summary>Chooses the words on the signs: the next three, and the first ones again after the last. A word that is similar to them waits.</summary>
    /// <remarks>With fewer words than beds, some beds have no sign. The same word on two beds would make a right choice count as wrong.</remarks>
    private List<CurriculumWord> TakeOptions()
    {
        _waitingWords ??= [.. ActivityData.CurriculumWords!.OfType<CurriculumWord>()];
        var options = SimilarWords.TakeDissimilar(_waitingWords, PresentOptions.BedCount);
        _waitingWords.RemoveAll(options.Contains);
        _waitingWords.AddRange(options);
        return options;
    }

    private IEnumerator PlayRound(int round)
    {
        RoundNumber = round;
        MushroomActivityState = ActivityState.Await;
        yield return Ask(TakeOptions());

        MushroomActivityState = ActivityState.GardenBedsRevealed;
        yield return _presentOptions.RevealGardenbeds();
        MushroomsSpawned?.Invoke();
        LearningElementTracker?.RegisterResult(Target!.ID, ActivityData.LearningCategory, PresentOptions.Correct);
        if (PresentOptions.Correct)
            _correctAnswersGiven++;
        foreach (var student in MushroomActivityGameState.Students())
            Ability.Remove(student, typeof(FrozenIce));

        yield return UntilClassmatesStand();
        yield return GatherInTheMiddle();
        RoundEnded?.Invoke(round);
    }

    private IEnumerator Ask(List<CurriculumWord> options)
    {
        var answer = Rand.NextInt(options.Count);
        Target = options[answer];
        MushroomActivityState = ActivityState.QuestionDisplayed;
        _presentOptions.DisplayQuestion(Target, AssetLoader);
        _presentOptions.SetCorrectAnswerIndex(answer);
        ActivityManager.FireNextRoundVisible();
        yield return QuestionAloneMs;
        yield return UntilClassmatesStand();

        Collectors.RunToRandomGardenBed(GardenBed.All, answer);
        MushroomActivityState = ActivityState.AnswerChoicesAppeared;
        yield return _presentOptions.ShowAnswerSignsAndWait(options, AssetLoader);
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
        yield return PullAppearsMs;

        List<Actor> actors = [.. Collectors.Collectors, Child];
        foreach (var actor in actors)
        {
            actor.ActorController.StopMoving();
            if (Settings.ShouldDenyInput)
                actor.ActorController.DenialOfMoving = true;
        }

        yield return _betweenRoundPullMushroom.PullStudents(actors);
        _betweenRoundPullMushroom.Disappear();
        if (Settings.ShouldDenyInput)
            actors.ForEach(static actor => actor.ActorController.DenialOfMoving = false);

        var timeout = NewTimer(LeaveBedMs);
        while (GardenBed.InGardenBed(Child.Position) && !timeout.IsDeleted)
            yield return null;
    }
}
