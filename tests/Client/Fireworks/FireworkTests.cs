/*
 * Plays the firework activity from start to end as a child would, by tapping rockets and waiting
 * for the game's states. Launch enters through the observatory's launcher and gives a full show,
 * while StartWith starts a sequence directly with a single chosen word. Choose then answers one
 * gap, and PlayUntilTwoGaps goes on until a sentence with two gaps is waiting. Show and Game look
 * up the running activity at each use, so they work only between the start of its main loop and
 * its end. The tests compare the tutor's lines, the registered results, the flags and the state of
 * the area afterwards.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Firework;
using Client.Activities.Firework.Physicals;
using Client.Areas;
using Client.CurriculumObjects;
using Client.Entities.ActivityLauncher;
using Client.Localisation;
using Client.Screens.Common;
using Client.Stories;
using Client.TeacherPlatform;
using EngineClient;
using GameEngine;
using GameWorld.Core;
using GameWorld.Learning.Core;
using GameWorld.Progression.Core;
using Tech.FMOD;
using Tech.Localisation;
using Tests.Support;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Client.Activities.Firework.FireworkActivity;
using static Tests.Support.GameState;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController.StudentFireworkAnimControllerAnimations;

namespace Tests.Fireworks;

public sealed class FireworkTests : EndToEndTestBase
{
    /// <summary>
    /// The rounds of a show started by Launch. StartWith passes one word and so gets a single
    /// round.
    /// </summary>
    private const int Rounds = 4;
    /// <summary>
    /// Launch and StartWith set this flag to the opposite of isFirst, since the tutor explains the
    /// game only while it is unset.
    /// </summary>
    private const InGameFlags Introduced = InGameFlags.FireworkActivity_PlayerHasCompleted_MonkeyIntroducesFireworks;
    private const InGameFlags Struggling = InGameFlags.FireworkActivity_PlayerIsStillStruggling;

    /// <summary>
    /// Throws if no activity is running or if it is of another kind. Tests that need the show after
    /// its end keep it in a local variable.
    /// </summary>
    private static FireworkActivity Show => (FireworkActivity)ActivityManager.Instance!.Current!.MainLoop;

    private static FireworkGame Game => Show.Game;

    /// <summary>
    /// The area's own bat is inactive during a show and must be active again afterwards.
    /// </summary>
    private static bool BatIsAtHome => Here.NPCManager.NPCs[ActorNames.Bat].Actor.IsActive;

    /// <summary>
    /// The numbers of the tutor's firework lines in the order heard, separated by spaces, such as
    /// "1 2 3 4 5 8".
    /// </summary>
    private string TutorLines => Tutor.LinesOf("Firework");

    [Fact]
    public void FirstFireworkShowIsExplainedAndCountsOneAnswerForEachLaterRound()
    {
        Launch(isFirst: true);
        // The show is kept because its result and words are checked after the activity has ended,
        // when Show would throw.
        var show = Show;
        var results = new List<(string, bool)>();
        // Subscribed before the first answer, so that no result is missed.
        AdaptiveLearning.GetInstance().ResultRegistered += (word, _, right) => results.Add((word.ToString()!, right));
        Until(() => TutorLines == "1");
        ShotAfter("firework-tutor", seconds: 1);
        Until(() => show.FireworkActivityState == ActivityState.QuestionAsked);
        ShotAfter("firework-question", seconds: 1);
        Until(() => Game.RocketManager.TutorialTapThisRocketOnly != null);
        ShotAfter("firework-guided", seconds: 1);
        // While the tutor points at one rocket, a tap on another must select nothing.
        Tap(PlaceOf(RocketWith(right: false).Board));
        Assert.Empty(Game.RocketManager.SelectedRockets);
        Choose(right: true);

        Until(() => Game.CurrentRound == 2 && show.FireworkActivityState == ActivityState.QuestionAsked);
        ShotAfter("firework-writing", seconds: 2.3f);
        Until(static () => Game.State == FireworkGame.GameState.WaitingForClozes);
        ShotAfter("firework-choice", seconds: 0.5f);
        // The only wrong answer of this show falls in round 2. The retry below is correct, but the
        // round still counts as wrong.
        Choose(right: false);
        ShotAfter("firework-astray", seconds: 1.3f);
        Until(() => Tutor.Heard.Contains("failExplosion"));
        ShotAfter("firework-dud", seconds: 0.4f);
        Until(() => show.FireworkActivityState == ActivityState.WrongAnswerRetry);
        ShotAfter("firework-groan", seconds: 0.8f);
        Choose(right: true);
        ShotAfter("firework-flight", seconds: 1.1f);
        Until(static () => Game.IsRoundCompleted);
        ShotAfter("firework-burst", seconds: 0.6f);
        Until(() => show.FireworkActivityState == ActivityState.RightAnswerCompleted);
        ShotAfter("firework-cheer", seconds: 0.7f);
        Choose(right: true);
        Choose(right: true);
        Until(() => show.Completed && show.Game.Hud.RocketCount == 0);
        ShotAfter("firework-wow", seconds: 1.9f);
        // The child walks back among the observatory's own things, which the stage would overlap.
        Until(() => show.Game.Stage.IsDeleted, 60);
        // The stage is deleted before the activity ends, so the activity must still be running
        // here.
        Assert.NotNull(ActivityManager.Instance!.Current);
        Until(static () => ActivityManager.Instance!.Current == null, 120);
        ShotAfter("firework-after", seconds: 1);

        // There is one result for each round although round 2 was answered twice. Rounds are
        // counted from 0 here, so round != 1 is false for the second round alone, whose first
        // answer was wrong.
        Assert.Equal(show.CurriculumWords.Take(Rounds).Select(static (word, round) => (word.ID.ToString()!, round != 1)), results);
        // Three of four rounds were right at the first attempt.
        Assert.Equal(new ActivityMainLoop.ActivityResult(Rounds - 1, Rounds), show.Result);
        Assert.Equal("1 2 3 4 5 8", TutorLines);
        Assert.Equal(1, Flags.GetValue(Introduced, 0));
        Assert.True(BatIsAtHome);
    }

    [Fact]
    public void FireworkTutorGuidesTheChildThroughBothGaps()
    {
        StartWithTwoGaps(TrackedLearningCategory.ListenUnderstandWord, isFirst: true);
        FMODEvent? word = null;
        // Keeps the latest sound that has programmer sounds. Other sounds leave the variable as it
        // is, so after a tap it holds the rocket's spoken word.
        FMODEvent.EventAdded += sound => word = sound.HasProgrammerSounds ? sound : word;
        for (var gap = 0; gap < 2; gap++)
        {
            Until(static () => Game.RocketManager.TutorialTapThisRocketOnly != null);
            ShotAfter($"firework-gap-{gap}", seconds: 0.1f);
            var shown = Game.RocketManager.TutorialTapThisRocketOnly!;
            Tap(PlaceOf(shown.Board));
            Assert.True(shown.Selected);
            Until(() => TutorLines.EndsWith($"{gap + 5}"));
            Assert.True(word!.IsDeleted, "The tutor interrupts the rocket's word.");
        }

        Until(static () => Show.FireworkActivityState == ActivityState.RightAnswerCompleted);
        ShotAfter("firework-two-gaps", seconds: 0.1f);
        Until(static () => !Show.ActivitySequence.IsSuspended && Game.DidRegisterResult);
        Assert.Equal("1 2 3 4 5 6 8", TutorLines);
    }

    [Theory]
    [InlineData(TrackedLearningCategory.ListenUnderstandWord, true)]
    [InlineData(TrackedLearningCategory.ReadUnderstandWord, false)]
    public void FireworkRocketSaysItsWordOnlyWhenTappedByAListeningChild(TrackedLearningCategory category, bool isHeard)
    {
        const string RecordedWordEvent = "voProgrammerSound";
        StartWithTwoGaps(category, isFirst: false);
        Until(static () => Game.State == FireworkGame.GameState.WaitingForClozes);
        // Forgets what was heard during the question, so that only sounds from the waiting time
        // and the tap count.
        Tutor.Heard.Clear();
        // A long wait without a tap shows that the rockets do not say their words unasked.
        Wait(12);
        Assert.DoesNotContain(RecordedWordEvent, Tutor.Heard);
        Tap(PlaceOf(RocketWith(right: true).Board));
        Wait(0.5f);
        Assert.Equal(isHeard, Tutor.Heard.Contains(RecordedWordEvent));
    }

    [Theory]
    [InlineData(TeachingCulture.EnglishUk, "WhatColourIsIt")]
    [InlineData(TeachingCulture.EnglishUs, "WhatColorIsIt")]
    public void FireworkQuestionIsSpokenInTheEnglishThatIsTaught(TeachingCulture culture, string recording)
    {
        var heard = new List<FMODEvent>();
        FMODEvent.EventAdded += heard.Add;
        Tutor.EnterHub();
        var isReady = false;
        // The handler is attached before the culture changes, so the event cannot pass unnoticed.
        // The show starts only after the content has loaded, since its word and question come from
        // it.
        CollectionManager.OnTeachingCultureContentLoaded += () => isReady = true;
        LocalisationManager.SetTeachingCulture(culture, refresh: true, setByUser: false, setDevicePrefs: false);
        Until(() => isReady);
        StartWith(ActivityQuickStart.GetWord("red")!, TrackedLearningCategory.ListenUnderstandWord, isFirst: false);
        MouthWatch.AssertSpeaks(this, Game.Bat.SceneObject);
        Until(static () => Show.FireworkActivityState == ActivityState.QuestionAsked);
        // The recording is known by the name of its audio clip, because the event itself is the
        // same for all recorded words.
        var voices = heard.Where(static sound => sound.HasProgrammerSounds).Select(static sound => ((AudioClip)sound.ProgrammerSoundsData[0].Data).Name);
        Assert.Contains(recording, voices);
    }

    [Fact]
    public void FireworkShowCanBeQuitDuringTheCelebration()
    {
        Launch(isFirst: false);
        for (var round = 0; round < Rounds; round++)
            Choose(right: true);
        // Waits for the animation itself, so that the quit falls in the middle of the celebration.
        Until(static () => Child.Controller.IsPlayingAnimation(Moves.WowLookUp));

        ActivityManager.Instance!.Current!.Quit();
        Until(static () => ActivityManager.Instance!.Current == null);
        Wait(2);
        // The celebration's animation controller must be removed by the quit, or the child would
        // keep it after the show.
        Assert.False(Child.Controller.HasPushedController);
    }

    [Fact]
    public void FireworkTutorOffersHelpAfterRepeatedMistakes()
    {
        Launch(isFirst: false);
        Choose(right: false);
        Choose(right: false);
        Until(() => TutorLines == "9");
        ShotAfter("firework-encouraged", seconds: 1);
        Choose(right: false);
        Until(static () => Game.State == FireworkGame.GameState.WaitingForClozes);
        Assert.Equal("9", TutorLines);
        Assert.True(Flags.GetFlag(Struggling, false));

        // Restarts through the pause menu and its confirmation. The struggling flag is still set
        // at this point.
        Tap("InGameDisplay/Button");
        Tap("RestartActivityButton");
        Tap("TickButton");
        Choose(right: true);
        Until(static () => Game.CurrentRound == 2);
        // The lines continue after the 9 from before the restart. The tutor now explains the game
        // although it was launched as already introduced, and by round 2 the struggling flag is
        // cleared.
        Assert.Equal("9 1 2 3 4 5 8", TutorLines);
        Assert.False(Flags.GetFlag(Struggling, false));
    }

    [Fact]
    public void FireworkRocketsReturnToTheirPlacesAfterShakingTwice()
    {
        Launch(isFirst: false);
        Until(static () => Game.State == FireworkGame.GameState.WaitingForClozes);
        var rockets = Game.RocketManager.StandingRockets.ToList();
        // The positions are copied before the first shake and serve as the reference for both
        // comparisons.
        var places = rockets.ConvertAll(static rocket => rocket.Position);
        Game.RocketManager.ShakeRockets();
        Wait(0.2f);
        Assert.NotEqual(places, rockets.ConvertAll(static rocket => rocket.Position));
        // The second shake begins 0.2 seconds after the first, while the rockets are displaced. If
        // it took those positions as their places, the rockets would come to rest beside the
        // original ones and the last comparison would fail.
        Game.RocketManager.ShakeRockets();
        Wait(1.5f);
        Assert.Equal(places, rockets.ConvertAll(static rocket => rocket.Position));
    }

    [Fact]
    public void FireworkShowRestoresTheObservatoryAfterAQuit()
    {
        Launch(isFirst: false);
        // The bat must be away first, or its return after the quit would prove nothing.
        Assert.False(BatIsAtHome);
        Choose(right: true);
        Tap("InGameDisplay/Button");
        Tap("QuitActivityButton");
        Until(static () => ActivityManager.Instance!.Current == null);
        Wait(3);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        Assert.True(BatIsAtHome);
        Assert.False(Sees("FireworkRocket"));
        Assert.False(Sees("FireworkGameHud"));
        World.AssertPlayerCanWalk(new Vector3(0.3f, 0, -1.5f));
    }

    [Fact]
    public void FireworkRocketGoesOutWhenItIsTappedAgain()
    {
        PlayUntilTwoGaps();
        var rocket = RocketWith(right: false);
        Tap(PlaceOf(rocket.Board));
        Until(() => rocket.LightedUp);
        ShotAfter("firework-lit", seconds: 0.5f);
        Tap(PlaceOf(rocket.Board));
        // Checked without waiting: the second tap puts the rocket out and deselects it at once.
        Assert.False(rocket.LightedUp);
        Assert.Empty(Game.RocketManager.SelectedRockets);
    }

    [Fact]
    public void FireworkRocketTappedWhileThePlayerLightsAnotherIsLitNext()
    {
        PlayUntilTwoGaps();
        var answers = Game.RocketManager.MakeCorrectRocketList(Game.SentenceData.MakeCorrectAnswers());
        // Both taps come before the player has lit anything. Both rockets are selected
        // immediately, but they are lit one after the other in the order of the taps.
        answers.ForEach(rocket => Tap(PlaceOf(rocket.Board)));
        Assert.Equal(answers, Game.RocketManager.SelectedRockets);
        Assert.False(answers[0].LightedUp);
        Until(() => answers[0].LightedUp, 1);
        Assert.False(answers[1].LightedUp);
        Until(() => answers[1].LightedUp, 1);
    }

    [Fact]
    public void FireworkSentenceKeepsACorrectWordWhenTheOtherOneIsWrong()
    {
        PlayUntilTwoGaps();
        // The answers are taken before any tap, because MakeCorrectAnswers leaves out a gap once
        // its correct word has been kept.
        var answers = Game.SentenceData.MakeCorrectAnswers();
        var first = Game.RocketManager.MakeCorrectRocketList(answers)[0];
        var firstGap = Game.SentenceData.ClozeIndexes[0];
        Tap(PlaceOf(first.Board));
        // Fills the second gap with a wrong word, which completes the sentence and launches the
        // rockets.
        Choose(right: false);
        Until(static () => Game.State == FireworkGame.GameState.WaitingForClozes);
        // Only the second answer is still wanted, and the block in the first gap still shows its
        // word. The comparison ignores case, so a capital in the sentence does not matter.
        Assert.Equal([answers[1]], Game.SentenceData.MakeCorrectAnswers());
        Assert.Equal(answers[0], Game.WordBlock3DManager.WordBlockAt(firstGap).Text, ignoreCase: true);
        Choose(right: true);
        Until(static () => Show.FireworkActivityState == ActivityState.RightAnswerCompleted);
        ShotAfter("firework-later-level", seconds: 0.1f);
        Until(static () => Game.DidRegisterResult);
        ShotAfter("firework-later-level-crowd", seconds: 0.9f);
    }

    /// <summary>Returns the first word of the world's levels whose sentence has two gaps.</summary>
    private static CurriculumWord FindWordWithTwoGaps() =>
        GameWorldProgression.GetInstance().Progression.Levels.SelectMany(static level => level.AllCurriculumWords).First(HasTwoGaps);

    /// <summary>The level with the largest share of words whose sentence has two gaps.</summary>
    private static ProgressionLevel FindLevelWithTwoGaps() => GameWorldProgression.GetInstance().Progression.Levels
        .MaxBy(static level => (float)level.AllCurriculumWords.Count(HasTwoGaps) / level.AllCurriculumWords.Count)!;

    /// <summary>
    /// Looks only at the first sentence found for the word. A word without a sentence fails the
    /// list pattern and gives false.
    /// </summary>
    private static bool HasTwoGaps(CurriculumWord word) =>
        StructureCollection.FindByInputWord(CollectionManager.StructureCollection, word.ID) is [var sentence, ..]
        && CollectionManager.ClozeStructureCollection.Any(cloze => cloze.Structure == sentence && cloze.ClozeIndices.Count == 2);

    /// <summary>
    /// Asks for the correct answers anew at each call, so a word whose gap is already filled
    /// correctly no longer counts as right. Throws if no standing rocket fits.
    /// </summary>
    private static Rocket RocketWith(bool right) =>
        Game.RocketManager.StandingRockets.First(rocket => Game.SentenceData.MakeCorrectAnswers().Contains(rocket.Text) == right);

    /// <param name="isFirst">Whether the tutor explains the game.</param>
    /// <param name="isAtTwoGaps">Whether the child has reached a level whose sentences have two gaps.</param>
    private void Launch(bool isFirst, bool isAtTwoGaps = false)
    {
        Tutor.EnterHub();
        if (isAtTwoGaps)
            GameWorldProgression.GetInstance().Progression.SetToLevel(FindLevelWithTwoGaps().ID);

        // Set before the launch, so that the show finds it when it starts.
        Flags.Set(Introduced, !isFirst);
        World.GoTo(AreaNames.Observatory);
        World.Launch(World.FindLauncher(static launcher => launcher.ActivityConfig is FireworkActivityConfiguration), new Vector3(0.5f, 0, -2));
        // Show and Game can be used once the main loop runs, so callers may rely on them after
        // this wait.
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });
    }

    /// <summary>Starts a show of one round, whose sentence has two gaps, without a launcher.</summary>
    private void StartWithTwoGaps(TrackedLearningCategory category, bool isFirst)
    {
        Tutor.EnterHub();
        StartWith(FindWordWithTwoGaps(), category, isFirst);
    }

    /// <summary>
    /// Builds the activity data by hand with a single word, which makes the sentence predictable.
    /// As in Launch, the flag is set before the start and the main loop is running on return.
    /// </summary>
    private void StartWith(CurriculumWord word, TrackedLearningCategory category, bool isFirst)
    {
        Flags.Set(Introduced, !isFirst);
        World.GoTo(AreaNames.Observatory);
        var data = new FireworkActivityData(category, []) { CurriculumWords = [word] };
        new ActivitySequence(new FireworkActivityConfiguration(), data).StartWhenReady();
        Until(static () => ActivityManager.Instance!.Current is { IsMainLoopRunning: true });
    }

    /// <summary>Plays until a round whose sentence has two gaps waits for the child.</summary>
    private void PlayUntilTwoGaps()
    {
        Launch(isFirst: false, isAtTwoGaps: true);
        Until(static () => Game.State == FireworkGame.GameState.WaitingForClozes);
        // Rounds with one gap are answered correctly until one with two gaps comes. This relies on
        // the chosen level offering such a sentence before the show's last round is over.
        while (Game.SentenceData.ClozeIndexes.Length < 2)
        {
            // The round is remembered before the answer, so that the wait cannot end on the old
            // round, which was waiting for gaps as well.
            var round = Game.CurrentRound;
            Choose(right: true);
            Until(() => Game.CurrentRound > round && Game.State == FireworkGame.GameState.WaitingForClozes);
        }
    }

    /// <summary>Taps a rocket with a correct or a wrong word, and waits until the rockets are launched.</summary>
    private void Choose(bool right)
    {
        // The state alone is not enough, because the tutor can block all rockets while the game
        // already waits for an answer.
        Until(static () => Game is { State: FireworkGame.GameState.WaitingForClozes, RocketManager.TutorialTapNoRockets: false });
        Tap(PlaceOf(RocketWith(right).Board));
        // One tap launches the rockets only if it fills the last open gap. With two gaps, the
        // caller must tap a rocket for the other gap first.
        Until(static () => Game.State == FireworkGame.GameState.LaunchingRockets, 15);
    }
}
