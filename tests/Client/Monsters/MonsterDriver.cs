using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Monster;
using Client.Activities.Monster.Inputs.Swipe;
using Client.Activities.Monster.Inputs.Swipe.UI;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using EngineClient;
using GameEngine;
using Tech.Flow;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using State = Client.Activities.Monster.MonsterActivity.ActivityState;

namespace Tests.Monsters;

/// <summary>Starts monster games and plays them with the pointer.</summary>
internal sealed class MonsterDriver(EndToEndTestBase test)
{
    private readonly RecordingTracker _tracker = new();

    public static ActivitySequence? Current => ActivityManager.Instance!.Current;

    public static MonsterActivity Game => (MonsterActivity)Current!.MainLoop;

    public static SwipeInput Swipes => (SwipeInput)Game.ActiveEncounter!.Input!;

    /// <summary>The results that a game begun by <see cref="Start"/> has registered.</summary>
    public List<(DocumentID Word, bool Success)> Results => _tracker.Results;

    /// <summary>The numbers of the lines that the tutor has spoken.</summary>
    public string TutorLines => test.Tutor.LinesOf("Monster");

    public static SwipeAnswer FindAnswer(bool correct) => Swipes.SwipeAnswers.First(answer => Game.ActiveEncounter!.Question.IsCorrect(answer) == correct);

    public static Vector2 PlaceOf(SwipeAnswer answer) => PointerDriver.PlaceOf(answer.Hint.HintContainerTransform.Position);

    public static Vector2 PlaceOfMonster() => PointerDriver.PlaceOf(Game.ActiveEncounter!.Monster.Position);

    /// <summary>Starts a game with any words and categories, without a launcher.</summary>
    public MonsterActivity Start(AreaNames stage, LearningCategory question, LearningCategory answer, params string[] words)
    {
        var data = new MonsterActivityData([], TrackedLearningCategory.ListenUnderstandWord) { QuestionCategory = question, AnswerCategory = answer };
        data.CurriculumWords = [.. (words.Length > 0 ? words : ["cat", "dog", "pig", "fish", "duck"]).Select(ActivityQuickStart.GetWord)];
        var configuration = new MonsterActivityConfiguration();
        var executor = configuration.CreateActivityVariationExecutor();
        var choosing = new Coroutine(() => executor.SetCustomArea(stage));
        test.Until(() => choosing.IsDeleted);
        new ActivitySequence(configuration, data, executor, _tracker).StartWhenReady();
        test.Until(static () => Current!.IsMainLoopRunning);
        return Game;
    }

    /// <summary>Waits until the answers have arrived in front of the player and the tutor has finished speaking.</summary>
    public void UntilAnswersOffered()
    {
        test.Until(static () => Game is { MonsterActivityState: State.QuestionAsked, ActiveEncounter.Input: SwipeInput { SwipeAnswers.Count: > 0 } });
        test.Wait(0.5f);
        test.Until(static () => !Current!.IsSuspended);
        test.Frames(2);
    }

    /// <summary>Flicks an answer towards the monster.</summary>
    public void Flick(SwipeAnswer answer) => test.Pointer.Drag(PlaceOf(answer), PlaceOfMonster(), steps: 5);

    /// <summary>Flicks the right or a wrong answer, and waits until the monster has reacted.</summary>
    public void Answer(bool correct)
    {
        UntilAnswersOffered();
        Flick(FindAnswer(correct));
        UntilJudged();
    }

    public void UntilJudged()
    {
        test.Until(static () => Game.MonsterActivityState != State.QuestionAsked, 15);
        test.Frames(3);
    }

    /// <summary>Presses on an answer and drags it to a place, without releasing it.</summary>
    public void Hold(SwipeAnswer answer, Vector2 place)
    {
        InputFeed.Move(PlaceOf(answer));
        InputFeed.Press();
        test.Frames(3);
        InputFeed.Move(place);
        test.Wait(1);
    }

    public void Release()
    {
        InputFeed.Release();
        test.Frames(3);
    }
}
