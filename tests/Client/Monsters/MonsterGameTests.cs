/*
 * Plays monster games in the running client and checks their stages, results, tutor lines and the
 * way back to the world. The constructor enters the hub; a test then starts its game through a
 * launcher, with OpenPrompt and UseLauncher, or directly with MonsterDriver.Start, which also
 * records the results. Play alternates between waiting for the answers and throwing one. Flags
 * live outside the game, so a test sets them before the start or restart that they are to
 * influence. Tests that follow a game to its end finish in UntilBackInTheWorld, which also checks
 * that nothing of the game is left.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.Physicals;
using Client.Screens.Common;
using Client.Sequences.ActivityLauncher;
using Client.Sequences.RewardCoinsOrItem;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Speech;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Monsters.MonsterDriver;
using static Tests.Support.GameState;
using ChildMoves = Client.Animations.World.Physicals.Actors.Player.StudentSpellfightingAnimController.StudentSpellfightingAnimControllerAnimations;
using CreatureMoves = Client.Animations.Activities.Monster.Physicals.BlobAC.BlobACAnimations;
using State = Client.Activities.Monster.MonsterActivity.ActivityState;

namespace Tests.Monsters;

public sealed class MonsterGameTests : EndToEndTestBase
{
    /// <summary>
    /// The game sets this flag when the player has been through the tutor's introduction. Tests set
    /// it beforehand to play without that introduction.
    /// </summary>
    private const InGameFlags Explained = InGameFlags.MonsterActivity_PlayerHasCompleted_MonkeyIntroducesMonsterListenUnderstandWord;
    /// <summary>
    /// Is 1 after a game in which all rounds were lost, and 0 again once the player has accepted
    /// the help offered at the next start.
    /// </summary>
    private const InGameFlags Struggling = InGameFlags.MonsterActivity_PlayerIsStillStruggling;

    /// <summary>The distance from the middle of a monster's pot within which a coin would lie in it.</summary>
    private const float PotRadiusMetres = 0.8f;

    private readonly MonsterDriver _monsters;

    public MonsterGameTests()
    {
        _monsters = new MonsterDriver(this);
        Tutor.EnterHub();
    }

    /// <summary>
    /// Each row gives the way in, the stage, and the prefabs expected there. The last name is only
    /// a prefix: "Snail" stands for "SnailAccumulation".
    /// </summary>
    [Theory]
    [InlineData(AreaNames.World, AreaNames.Monster_Garden, "Beetle", "Blob", "Snail")]
    [InlineData(AreaNames.Kitchen, AreaNames.Monster_Kitchen, "Gremlin", "BlobGreen", "Cake")]
    [InlineData(AreaNames.FishingHole, AreaNames.Monster_Lake, "Toad", "BlobDino", "Dragonfly")]
    [InlineData(AreaNames.Observatory, AreaNames.Monster_Clouds, "Cockatrice", "BlobFlying", "Wing")]
    public void MonsterLauncherLeadsToItsOwnStageAndBackAfterFiveStars(AreaNames from, AreaNames stage, string monster, string creature, string prize)
    {
        Flags.Set(Explained, true);
        var startPosition = UseLauncher(from, stage);
        // Kept in a variable because Game reads Current, which is null by the time the result is
        // checked.
        var game = Game;
        _monsters.UntilAnswersOffered();
        Assert.Equal(stage, Here.AreaName);
        Assert.Equal(monster, game.ActiveEncounter!.Monster.PrefabKey.ToString());
        Assert.Equal(creature, game.CreaturesContainer.Creatures[0].PrefabKey.ToString());
        Assert.Equal(prize + "Accumulation", game.StarAccumulation.PrefabKey.ToString());

        for (var round = 1; round <= 5; round++)
        {
            // Answer waits for the same state, but the picture and the budget check of round 3
            // need the question on show before anything is thrown.
            _monsters.UntilAnswersOffered();
            if (round == 3)
            {
                Shot($"{stage}-question");
                AssertViewIsWithinBudget();
            }

            _monsters.Answer(correct: true);
        }

        // The celebration passes by itself, so it has to be observed before the wait for the
        // world. Five stars bring the Superwow; fewer bring the plain Wow.
        Until(static () => Child.Controller.IsPlayingAnimation(ChildMoves.SpellfightingSuperwow));
        Until(static () => All("MonsterSuperWowMomentEffect").Count > 0, 3);
        ShotAfter($"{stage}-wow", seconds: 1.9f);
        // The saved creatures stand in a ring around the child: nearer than 0.6 they would crowd
        // it, beyond 1.3 they would not seem to belong to it.
        Assert.All(game.CreaturesContainer.Creatures, static saved => Assert.InRange(saved.Position.Distance2D(Child.Position), 0.6f, 1.3f));

        UntilBackInTheWorld();
        Assert.Equal(new ActivityMainLoop.ActivityResult(5, 5), game.Result);
        Assert.Equal(from, Here.AreaName);
        Assert.InRange(Vector3.Distance(startPosition, Child.Position), 0, 0.3f);
        Until(static () => RewardCoinsOrItemSequence.RewardObjects.Count > 0, 10);
        ShotAfter($"{from}-coins", seconds: 4);
        // A coin 0.5 from a launcher would lie in its pot and fail; one at 0.8 or more passes.
        // Distance2D leaves out the height, so a coin hovering over a pot fails too.
        Assert.All(RewardCoinsOrItemSequence.RewardObjects.OfType<CollectableCoin>(), static coin => Assert.All(
            Here.ActivityLauncherManager.Launchers.Where(static launcher => launcher.IsInstatiated),
            launcher => Assert.InRange(launcher.Position.Distance2D(coin.Position), PotRadiusMetres, float.PositiveInfinity)));
    }

    /// <summary>
    /// No game starts here: OpenPrompt stops at the question whether to play, and the cross
    /// declines it. The launcher's sequence must then end by itself and give back the display mode
    /// and the child's place.
    /// </summary>
    [Theory]
    [InlineData(AreaNames.FishingHole, AreaNames.Monster_Lake)]
    [InlineData(AreaNames.Observatory, AreaNames.Monster_Clouds)]
    public void DecliningAMonsterGameReturnsThePlayerFromItsCinematic(AreaNames from, AreaNames stage)
    {
        var startPosition = OpenPrompt(from, stage);
        Tap("CrossButton");
        ShotAfter($"{stage}-refused", seconds: 0.5f);
        Until(static () => ActivityLauncherSequence.Current == null, 10);
        Wait(0.5f);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        Assert.InRange(Vector3.Distance(startPosition, Child.Position), 0, 0.3f);
        // The right position is not enough, since a child off the navigation mesh could not walk
        // on.
        Assert.True(Child.Controller.OnNavMesh);
    }

    [Fact]
    public void MonsterCreaturesKeepTremblingWhenTheyAreFrightenedWhileTheyStop()
    {
        var creatures = _monsters.Start(AreaNames.Monster_Garden, LearningCategory.Speech, LearningCategory.Image).CreaturesContainer;
        _monsters.UntilAnswersOffered();
        // Both calls come in the same frame, so the fright arrives before the stopping animation
        // has run its course.
        foreach (var creature in creatures.Creatures)
        {
            creature.AnimateMovingStop();
            creature.AnimateTerrified();
        }

        Wait(0.8f);
        // Being frightened shows as either of two animations, so both count. A creature without an
        // animator fails as well.
        Assert.All(creatures.Creatures, static creature => Assert.True(
            creature.SceneObject.Get<Animator>() is { } animator && (animator.Shows(CreatureMoves.Scared) || animator.Shows(CreatureMoves.LookAround))));
    }

    /// <summary>A press pulls the answer towards the pointer. It must never pull it away from the monster, or the release would throw nothing.</summary>
    [Fact]
    public void MonsterAnswerCanBeThrownByATapAnywhereOnItsPicture()
    {
        const float RadiusMetres = 0.42f;
        Flags.Set(Explained, true);
        _monsters.Start(AreaNames.Monster_Garden, LearningCategory.Speech, LearningCategory.Image);
        _monsters.UntilAnswersOffered();
        // These are directions in the picture's own plane. Turned by its rotation below, they give
        // its right, left, upper and lower edge whichever way it faces.
        Vector3[] edges = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY];
        // Loops over a copy, so that a change to the game's list during the presses cannot break
        // the loop.
        foreach (var answer in MonsterDriver.Swipes.SwipeAnswers.ToArray())
        {
            foreach (var edge in edges)
            {
                // Read anew for each edge, because the previous press has moved the answer.
                var bubble = answer.Hint.HintContainerTransform;
                InputFeed.Move(PlaceOf(bubble.Position + Vector3.Transform(edge, bubble.Rotation) * RadiusMetres));
                InputFeed.Press();
                // The pointer rests while the answer starts to follow it, as in a tap. The answer
                // must already be closer to its aim by then, for a tap gives it no more time.
                Frames(3);
                Assert.True(answer.IsCloserToAim, $"{answer.CurriculumWord} at {edge}");
                // Take it back instead of throwing it.
                InputFeed.Move(PlaceOf(answer.Position) with { Y = 1 });
                Wait(0.2f);
                _monsters.Release();
                Wait(0.12f);
            }
        }
    }

    /// <summary>
    /// Takes one word through a cancelled drag, a miss and a hit. The drag must cost nothing,
    /// whereas the miss decides the result for the word.
    /// </summary>
    [Fact]
    public void MonsterGameCountsOnlyTheFirstAttemptAndAllowsCancelledDrags()
    {
        var game = _monsters.Start(AreaNames.Monster_Garden, LearningCategory.Reading, LearningCategory.Image);
        Until(() => game.MonsterActivityState == State.Started);
        ShotAfter("creatures-appear", seconds: 1.6f);
        _monsters.UntilAnswersOffered();
        var word = game.ActiveEncounter!.CurriculumWord;
        Assert.True(Shows(word.Text!));

        var wrong = FindAnswer(correct: false);
        var rest = wrong.Position;
        // The edge of the window is no target, so letting go there throws nothing and the answer
        // returns to the place noted above.
        _monsters.Hold(wrong, MonsterDriver.PlaceOf(wrong) with { Y = 10 });
        _monsters.Release();
        Wait(0.3f);
        Assert.InRange(Vector3.Distance(rest, wrong.Position), 0, 0.001f);

        _monsters.Flick(wrong);
        ShotAfter("dodge", seconds: 0.9f);
        _monsters.UntilJudged();
        _monsters.UntilAnswersOffered();
        // A miss does not end the round: the monster moves from stop 1 to stop 2 and the same
        // question is offered again.
        Assert.Equal(2, game.CurrentMonsterStopPoint);

        _monsters.Hold(FindAnswer(correct: true), PlaceOfMonster());
        Shot("drag");
        _monsters.Release();
        ShotAfter("hit", seconds: 0.85f);
        ShotAfter("puff", seconds: 1.05f);
        Until(() => game.MonsterActivityState == State.RoundEnded, 10);

        // There is one entry although two answers were thrown, and it is a failure although the
        // second one hit. The round therefore earns no star, but since the monster was beaten in
        // time, all five creatures remain.
        Assert.Equal([(word.ID, false)], _monsters.Results);
        Assert.Equal(0, game.StarAccumulation.StarCount);
        Assert.Equal(5, game.CreaturesContainer.Creatures.Count);
    }

    [Fact]
    public void MonsterGameLosesACreatureInEachLostRoundAndOffersHelpAfterwards()
    {
        Flags.Set(Explained, true);
        var game = _monsters.Start(AreaNames.Monster_Kitchen, LearningCategory.Speech, LearningCategory.Image);
        _monsters.UntilAnswersOffered();
        var creatures = game.CreaturesContainer.Creatures;
        var front = creatures[0].Position;
        // Three misses lose a round: two bring the monster to its last stop, and the third lets it
        // take a creature. The variable counts the creatures left after the round, from 4 in the
        // first to 0 in the fifth.
        for (var left = 4; left >= 0; left--)
        {
            _monsters.Answer(correct: false);
            _monsters.Answer(correct: false);
            _monsters.UntilAnswersOffered();
            // Whichever creature is first by now must stand where the first one stood at the
            // beginning, so the group has to close up after a loss.
            Assert.InRange(creatures[0].Position.Distance2D(front), 0, 0.01f);
            Shot($"last-stop-{left}");
            _monsters.Answer(correct: false);
            Until(() => game.MonsterActivityState == State.CreatureKidnapped);
            ShotAfter($"kidnap-{left}", seconds: 1);
            Assert.Equal(left, creatures.Count);
        }

        Until(() => game.Completed);
        UntilBackInTheWorld();
        Assert.Equal(new ActivityMainLoop.ActivityResult(0, 5), game.Result);
        // Fifteen wrong answers were thrown, but each round registers only its first attempt,
        // which makes five.
        Assert.Equal(5, _monsters.Results.Count(static result => !result.Success));
        Assert.StartsWith("5 5", _monsters.TutorLines);
        Assert.Equal(1, Flags.GetValue(Struggling, 0));

        _monsters.Start(AreaNames.Monster_Kitchen, LearningCategory.Speech, LearningCategory.Image);
        Tap("TickButton");
        Until(() => _monsters.TutorLines.EndsWith('9'));
        Assert.Equal(0, Flags.GetValue(Struggling, 0));
    }

    /// <summary>
    /// Explained is left unset, so the tutor leads through the first round. Throws that come too
    /// early or are wrong must neither use up an answer nor count as an attempt.
    /// </summary>
    [Fact]
    public void FirstMonsterGameAcceptsOnlyTheRightPicture()
    {
        _monsters.Start(AreaNames.Monster_Garden, LearningCategory.Speech, LearningCategory.Image);
        Until(() => _monsters.TutorLines == "9 10");
        ShotAfter("tutor-monster", seconds: 1);
        Until(() => _monsters.TutorLines == "9 10 11");
        ShotAfter("tutor-picture", seconds: 1);
        // Thrown while the tutor is still explaining: even the right answer is not accepted yet,
        // and all three stay on offer.
        _monsters.Flick(FindAnswer(correct: true));
        Assert.Equal(3, Swipes.SwipeAnswers.Count);

        _monsters.UntilAnswersOffered();
        ShotAfter("tutor-hand", seconds: 0.5f);
        _monsters.Flick(FindAnswer(correct: false));
        Assert.Equal(3, Swipes.SwipeAnswers.Count);

        _monsters.Answer(correct: true);
        Until(static () => Flags.GetValue(Explained, 0) == 1);
        Assert.Equal("9 10 11 4", _monsters.TutorLines);
        _monsters.Answer(correct: false);
        // The wrong picture thrown during the introduction is missing here. The first result is
        // the right answer after it, the second the miss of the ordinary round that follows.
        Assert.Equal([true, false], _monsters.Results.Select(static result => result.Success));
    }

    [Fact]
    public void FirstMonsterSpellingGameContinuesAfterAWrongLetter()
    {
        var game = _monsters.Start(AreaNames.Monster_Lake, LearningCategory.Speech, LearningCategory.Phonic, "frog");
        _monsters.UntilAnswersOffered();
        ShotAfter("spelling-hand", seconds: 0.5f);
        var question = game.ActiveEncounter!.Question;
        ThrowNextPhonic();
        ShotAfter("spelling-first-letter", seconds: 0.6f);
        // Noted after the first letter is in place, to show below that a wrong letter changes
        // nothing in the offer.
        var offered = Offered();

        _monsters.Answer(correct: false);
        _monsters.UntilAnswersOffered();
        Assert.Equal(offered, Offered());
        // After the mistake, the letter that comes next is the only one that can be grabbed.
        Assert.Equal([FindAnswer(correct: true)], Swipes.SpecificGrabableAnswers);
        while (!question.Complete)
            ThrowNextPhonic();

        ShotAfter("spelling-complete", seconds: 1);
        Until(() => game.Completed);
        Assert.True(question.MistakesWereMade);
        Assert.Equal("12 13 14 14 4", _monsters.TutorLines);
        // The word was completed, but the one mistake costs its star, leaving 0 of 5.
        Assert.Equal(new ActivityMainLoop.ActivityResult(0, 5), game.Result);

        // Joins index and symbol, so that two answers with the same letter stay distinct, and
        // sorts them, so that their places on the screen do not matter.
        static List<string> Offered() => [.. Swipes.SwipeAnswers.Select(static answer => answer.Index + answer.PhonemeAnswer!.Symbol).Order()];

        void ThrowNextPhonic()
        {
            // Read before the throw, so that the wait below can tell that this very letter was
            // counted: from 1 it ends at 2. Without that wait, the next call could pick its answer
            // while the question still expects this letter.
            var progress = question.Progress;
            _monsters.UntilAnswersOffered();
            _monsters.Flick(FindAnswer(correct: true));
            Until(() => question.Progress == progress + 1, 5);
        }
    }

    [Theory]
    [InlineData(LearningCategory.Speech, "1 2 3 4")]
    [InlineData(LearningCategory.Image, "6 7 8 4")]
    public void MonsterSpeechAnswerCanBeRepeatedOrAcceptedByAnAdult(LearningCategory question, string tutorLines)
    {
        // With nothing to hear, the first round can be settled only by the buttons.
        TutorDriver.SayIntoMicrophone(null);
        var game = _monsters.Start(AreaNames.Monster_Clouds, question, LearningCategory.Speech, "cat", "elephant");
        Until(static () => Recognition.Listening);
        ShotAfter($"voice-{question}", seconds: 0.5f);
        Tap("SpeechRecordQuestion/TryAgain");
        Until(static () => Recognition.Listening);
        // Asking for another try is not a miss, so the monster is still at its first stop.
        Assert.Equal(1, game.CurrentMonsterStopPoint);
        Find("SpeechRecordQuestion/DidWell");
        ShotAfter("voice-grown-up", seconds: 1);
        Tap("SpeechRecordQuestion/DidWell");
        Until(() => game.MonsterActivityState == State.RoundEnded);
        Assert.Equal(tutorLines, _monsters.TutorLines);

        TutorDriver.SayIntoMicrophone("cat");
        Tap("SpeechRecordQuestion/TryAgain");
        TutorDriver.SayIntoMicrophone("elephant");
        Until(() => game.Completed);
        // Both words earn a star, but the first was accepted by button instead of by voice, and
        // that marks the whole result with DidSomeCheat.
        Assert.Equal(new ActivityMainLoop.ActivityResult(2, 5, DidSomeCheat: true), game.Result);
    }

    [Fact]
    public void MonsterGameOffersNoAnswerThatIsSimilarToAnother()
    {
        _monsters.Start(AreaNames.Monster_Garden, LearningCategory.Speech, LearningCategory.Image, "bird", "hen", "duck", "penguin", "cow");
        _monsters.UntilAnswersOffered();
        // Hen, duck and penguin are birds too and could pass for right answers to "bird". They are
        // left out even though only two answers remain instead of the usual three.
        Assert.Equal(["bird", "cow"], Swipes.SwipeAnswers.Select(static answer => answer.CurriculumWord!.Text).Order());
    }

    [Fact]
    public void MonsterGameShowsTextAnswersAndEndsAfterAShortWordList()
    {
        var game = _monsters.Start(AreaNames.Monster_Kitchen, LearningCategory.Image, LearningCategory.Reading, "elephant", "cat");
        // A learning element that is not a word gives null, which the game must skip.
        game.ActivityData.CurriculumWords!.Insert(1, null);
        _monsters.UntilAnswersOffered();
        Shot("text-answers");
        Assert.Equal(["cat", "elephant"], Swipes.SwipeAnswers.Select(static answer => answer.Hint.Text).Order());

        // Two right answers use up the list, so the game ends after two rounds with 2 stars of 5
        // and the smaller celebration. Quitting then cuts that celebration short.
        _monsters.Answer(correct: true);
        _monsters.Answer(correct: true);
        Until(static () => Child.Controller.IsPlayingAnimation(ChildMoves.SpellfightingWow));
        Assert.Equal(new ActivityMainLoop.ActivityResult(2, 5), game.Result);

        Current!.Quit();
        UntilBackInTheWorld();
    }

    /// <summary>
    /// Each row interrupts the game at another moment, first by pause and restart, then by
    /// quitting. Objects counted before the start and after the return must show no growth.
    /// </summary>
    [Theory]
    [InlineData("start")]
    [InlineData("drag")]
    [InlineData("flight")]
    [InlineData("defeat")]
    [InlineData("kidnap")]
    [InlineData("tutor")]
    public void MonsterGameLeavesNothingBehindAfterPauseRestartAndQuit(string moment)
    {
        // Only the "tutor" row needs the introduction. In the others it would hold up the moment
        // that PlayUntil waits for.
        Flags.Set(Explained, moment != "tutor");
        var before = Census.Take();
        _monsters.Start(AreaNames.Monster_Garden, LearningCategory.Speech, LearningCategory.Image);
        var sequence = Current!;
        PlayUntil(moment);
        // In the "tutor" row the introduction has already suspended the sequence.
        if (!sequence.IsSuspended)
            sequence.Suspend();

        Wait(2);
        // The sequence stays the same through a restart but gets a new main loop, so comparing
        // with the old one shows when the second run has begun.
        var first = Game;
        // Cleared so that the second run cannot open with the offer of help that a struggling
        // player gets.
        Flags.Set(Struggling, false);
        sequence.Restart();
        // PlayUntil("drag") leaves the pointer pressed, and it must be up before the second run is
        // played.
        _monsters.Release();
        Until(() => Game != first && Game.IsRunning);
        // The second run has offered no answers yet, so a bubble found here would be left from the
        // first.
        Assert.Empty(All<Renderer>().FindAll(static renderer => renderer.Name == "Bubble"));

        PlayUntil(moment);
        sequence.Quit();
        _monsters.Release();
        UntilBackInTheWorld();
        // The hub was empty before, and its crowd has come with the player's return.
        Students.ExitArea();
        Wait(0.5f);
        Assert.Empty(Census.Take().GrowthSince(before));
    }

    [Fact]
    public void MonsterGameCanBePausedRestartedAndQuitFromItsMenu()
    {
        Flags.Set(Explained, true);
        UseLauncher(AreaNames.World, AreaNames.Monster_Garden);
        var sequence = Current!;
        PlayUntil("flight");
        Tap("InGameDisplay/Button");
        ShotAfter("menu", seconds: 1);
        Assert.True(sequence.IsSuspended);
        // The answer is in the air. If the menu did not stop the game, the throw would be judged
        // within the 5 seconds and the state would change.
        var flying = Game.MonsterActivityState;
        Wait(5);
        Assert.Equal(flying, Game.MonsterActivityState);

        var first = Game;
        Tap("RestartActivityButton");
        Until(() => Game != first && Game.IsRunning);
        PlayUntil("kidnap");
        Tap("InGameDisplay/Button");
        Tap("QuitActivityButton");
        UntilBackInTheWorld();
        Assert.Equal(AreaNames.World, Here.AreaName);
    }

    /// <summary>
    /// Brings a running game to a named moment and returns in the midst of it. After "drag" the
    /// pointer is still pressed, so the caller has to release it. An unknown name throws.
    /// </summary>
    private void PlayUntil(string moment)
    {
        switch (moment)
        {
            case "start":
                break;
            case "tutor":
                // Suspended while the question stands is the mark of the introduction, since the
                // tutor halts the game to speak.
                Until(static () => Current!.IsSuspended && Game.MonsterActivityState == State.QuestionAsked);
                break;
            case "drag":
                _monsters.UntilAnswersOffered();
                _monsters.Hold(FindAnswer(correct: true), PlaceOfMonster());
                break;
            case "flight" or "defeat":
                _monsters.UntilAnswersOffered();
                _monsters.Flick(FindAnswer(correct: true));
                // With no wait the answer is still on its way; after 1.5 seconds it has hit and
                // the monster is being defeated.
                Wait(moment == "flight" ? 0 : 1.5f);
                break;
            case "kidnap":
                // The third miss lets the monster take a creature.
                for (var miss = 0; miss < 3; miss++)
                    _monsters.Answer(correct: false);

                Until(static () => Game.MonsterActivityState == State.CreatureKidnapped);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(moment), moment, null);
        }
    }

    /// <returns>The player's position before the game.</returns>
    private Vector3 UseLauncher(AreaNames from, AreaNames stage)
    {
        var startPosition = OpenPrompt(from, stage);
        Tap("TickButton");
        ShotAfter($"{stage}-leaves", seconds: 1.2f);
        // Current is null until the game's sequence has begun, and comparing with true treats that
        // as not yet running.
        Until(static () => Current?.IsMainLoopRunning == true, 20);
        return startPosition;
    }

    /// <summary>Taps the launcher of a stage, and waits until it asks whether to play.</summary>
    /// <returns>The player's position before the game.</returns>
    private Vector3 OpenPrompt(AreaNames from, AreaNames stage)
    {
        // Skips the journey if the player is already there, as after entering the hub.
        if (Here.AreaName != from)
            World.GoTo(from);
        return World.OpenPrompt(World.FindLauncher(launcher => launcher.ActivityVariationExecutor?.AreaName == stage), new Vector3(1.4f, 0, -0.6f));
    }

    /// <summary>
    /// Call this only when the game is over or has been told to quit, because a game still in play
    /// never meets the first condition. The later checks look for what a game could leave behind: a
    /// controller pushed onto the child, a living main loop or celebration, and star icons on the
    /// screen.
    /// </summary>
    private void UntilBackInTheWorld()
    {
        // GoOnUntil presses buttons that are called "Button", one of which opens the pause menu of a running game.
        Until(static () => Current is null or { IsQuiting: true } or { Completed: true });
        Wait(0.5f);
        GoOnUntil(static () => Current == null);
        Wait(3);
        Assert.False(Child.Controller.HasPushedController);
        Assert.True(Child.Running);
        Assert.DoesNotContain(Scope.LivingScopes, static scope => scope is ActivityMainLoop or ActivityWowMoment);
        Assert.DoesNotContain(All<UiGraphic>(), static graphic => graphic.Name.StartsWith("StarIcon", StringComparison.Ordinal));
    }
}
