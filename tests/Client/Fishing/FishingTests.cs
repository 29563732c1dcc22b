/*
 * Plays the fishing game from end to end: catching right, wrong and special fish, hearing the
 * tutor, restarting, quitting and declining. Launch goes through the launcher's prompt as a player
 * would, while StartWithoutTutorial marks the game as explained and starts the sequence directly
 * with a tracker that the test can inspect. Catch then waits for the fishing state, picks a fish
 * by whether the current pelican wants it, and lets Hook tap its picture. OpenPrompt stores the
 * start position that UntilBackIn compares with, so that check belongs after Launch, not after
 * StartWithoutTutorial.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Fishing;
using Client.Activities.Fishing.Physicals;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Screens.Common;
using Client.UIs;
using Client.UIs.DebugMenu;
using EngineClient;
using GameEngine;
using GameWorld.Learning.Core;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;
using OtterMoves = Client.Animations.World.Physicals.Actors.Otter.OtterController.OtterControllerAnimations;
using State = Client.Activities.Fishing.FishingActivity.ActivityState;

namespace Tests.Fishing;

public sealed class FishingTests : EndToEndTestBase
{
    /// <summary>
    /// Set in advance by StartWithoutTutorial to skip the tutor's introduction; a first game that
    /// is played to its end must leave it at 1.
    /// </summary>
    private const InGameFlags Explained = InGameFlags.FishingActivity_PlayerHasCompleted_MonkeyIntroducesFishingListenUnderstandWord;
    /// <summary>
    /// Becomes 1 after two wrong fish in a round. A restarted game that finds it set explains
    /// itself again and puts it back to 0.
    /// </summary>
    private const InGameFlags Struggling = InGameFlags.FishingActivity_PlayerIsStillStruggling;

    /// <summary>
    /// Where the player stood before the prompt opened, written by OpenPrompt alone. Leaving or
    /// declining a game must bring the player back to within 0.3 of it.
    /// </summary>
    private Vector3 _startPosition;

    /// <summary>
    /// xUnit makes a new instance for each test case, so each one enters the hub afresh.
    /// </summary>
    public FishingTests() => Tutor.EnterHub();

    private static ActivitySequence? Current => ActivityManager.Instance!.Current;

    /// <summary>
    /// Looked up on each read, so after a restart it gives the new game and not the one before. It
    /// throws when no activity is current.
    /// </summary>
    private static FishingActivity Game => (FishingActivity)Current!.MainLoop;

    private string TutorLines => Tutor.LinesOf("Fishing");

    [Fact]
    public void FirstFishingGameIsExplainedAndCelebrated()
    {
        var game = Launch(AreaNames.FishingHole, AreaNames.FishingHole_World, TrackedLearningCategory.ListenUnderstandWord);
        Assert.Same(AdaptiveLearning.GetInstance(), game.LearningElementTracker);
        List<(DocumentID Word, bool IsRight)> recorded = [];
        // Subscribed before the first catch, so that the result of round 0 is recorded too.
        AdaptiveLearning.GetInstance().ResultRegistered += (word, _, isRight) => recorded.Add((word, isRight));
        ShotAfter("fishing-arrival", seconds: 4);
        ShotAfter("fishing-casting", seconds: 3.6f);
        Until(() => TutorLines == "1 2");
        ShotAfter("fishing-tutor", seconds: 1);
        Until(() => game.FishingControl.Bait.Tutorial?.BaitThisFishOnly != null);
        ShotAfter("fishing-hand", seconds: 1);
        // While the tutor points at one fish, the bait refuses the others, so a wrong fish cannot
        // be caught here.
        Assert.False(game.FishingControl.Bait.Accepts(FindFish(right: false)));
        Catch(right: true);
        ShotAfter("fishing-flight", seconds: 1);
        ShotAfter("fishing-fed", seconds: 0.7f);
        // Round 0 was won by the catch above, so this plays rounds 1 to 5. Round 2 gets a wrong
        // fish before the right one, which makes seven catches in six rounds.
        for (var round = 1; round < 6; round++)
        {
            Until(() => game.GameRound == round);
            if (round == 2)
                Catch(right: false);
            Catch(right: true);
        }

        Until(() => game.Completed);
        Assert.Equal(0, Find("Rod/Seat").Transform.LocalScale.X, 0.01f);
        ShotAfter("fishing-otter-cheers", seconds: 2.6f);
        Until(static () => Game.FishingOtter.Actor.IsPlayingAnimation(OtterMoves.DiveIn));
        ShotAfter("fishing-otter-dives", seconds: 0.7f);
        Until(() => Tutor.Heard.Contains("fishwow"));
        ShotAfter("fishing-wow", seconds: 0.8f);
        // The list is taken once, so both counts below speak of the same moment: three fish leap
        // to the right and two to the left.
        var leapingFish = PartsOf<FishBase>(game);
        Assert.Equal(3, leapingFish.Count(static fish => fish.Direction.X > 0));
        Assert.Equal(2, leapingFish.Count(static fish => fish.Direction.X < 0));
        // The big leap runs in slow motion; the last assertion of this test checks that the clock
        // is back at normal speed.
        Until(static () => Clock.Scale <= 0.5f);
        ShotAfter("fishing-wow-big", seconds: 0.4f);
        UntilBackIn(AreaNames.FishingHole);
        // Five of six: round 2 does not count as right, although its right fish was caught in the
        // end.
        Assert.Equal(new ActivityMainLoop.ActivityResult(5, 6), game.Result);
        // One result for each round, in the order of the words. In round 2 the wrong fish gives
        // false, and the right fish that follows adds no second entry.
        Assert.Equal(game.PelicanManager.CurriculumWords.Take(6).Select((word, round) => (word.ID, round != 2)), recorded);
        Assert.Equal("1 2 3 4", TutorLines);
        Assert.Equal(1, Flags.GetValue(Explained, 0));
        Assert.Equal(1f, Clock.Scale);
    }

    /// <param name="frame">Taps last two frames each, so only one of two neighbouring values lets a press arrive when the pelican has spoken.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void FishingTutorShowsTheFirstFishAlsoToAChildWhoTapsItAllTheTime(int frame)
    {
        var game = Launch(AreaNames.FishingHole, AreaNames.FishingHole_World, TrackedLearningCategory.ListenUnderstandWord);
        Until(() => TutorLines == "1 2");
        var fish = FindFish(right: true);
        // The fish has to lie still on the bait, or the taps at this one place would soon miss it.
        fish.StopAllMotions();
        fish.Position = game.FishingControl.Bait.Position;
        InputFeed.Move(PlaceOf(fish.Position));
        Until(() =>
        {
            // From 0 the first poll presses and the second releases; from 1 it is the other way
            // round. The two cases therefore press on opposite frames.
            if (frame++ % 2 == 0)
                InputFeed.Press();
            else
                InputFeed.Release();
            return TutorLines == "1 2 3";
        });
        // The loop can end on a press, and a finger still held down would disturb what follows.
        InputFeed.Release();
        // Must be the very fish that was tapped: the early taps may neither catch it nor make the
        // tutor choose another.
        Until(() => game.FishingControl.Bait.Tutorial?.BaitThisFishOnly == fish, seconds: 20);
    }

    [Fact]
    public void AutomaticPlayerCatchesTheFishThatTheTutorShowsBehindThePictureOfAnother()
    {
        Launch(AreaNames.FishingHole, AreaNames.FishingHole_World, TrackedLearningCategory.ListenUnderstandWord);
        new SceneObject("Debug menu").Add<DebugMenuController>();
        Until(static () => Game.FishingControl.Bait.Tutorial?.BaitThisFishOnly != null);
        // Both fish share x = 0 but differ in height and depth, so that the wrong one's picture
        // covers the fish that the tutor shows.
        FindFish(right: true).Position = new Vector3(0, -1.74f, -5.1f);
        FindFish(right: false).Position = new Vector3(0, -1.25f, -5.95f);
        // The automatic player is asked to act again on each poll, until the first round is won or
        // 20 seconds have passed.
        Until(
            static () =>
            {
                Automation.Instance!.DoCurrentActivity();
                return Game.GameRound == 1;
            },
            seconds: 20);
    }

    [Fact]
    public void FishingRecordsEveryWrongFishAndTheTutorHelpsAfterTwo()
    {
        var tracker = new RecordingTracker();
        StartWithoutTutorial(tracker);
        Catch(right: false);
        ShotAfter("fishing-rejected", seconds: 1.9f);
        Catch(right: false);
        // The introduction was skipped, so the line of help is the only one heard.
        Until(() => TutorLines == "5");
        Catch(right: true);
        Until(static () => Game is { GameRound: 1, FishingActivityState: State.DoFishing });
        var word = Game.PelicanManager.CurriculumWords[0].ID;
        // Both wrong fish count, against the same word, since the round goes on until it is
        // solved. The right fish in third place adds nothing.
        Assert.Equal([(word, false), (word, false)], tracker.Results);
        Assert.Equal(1, Flags.GetValue(Struggling, 0));
    }

    [Fact]
    public void FishingTutorOffersToExplainAgainAfterAHardGame()
    {
        StartWithoutTutorial(new RecordingTracker());
        Catch(right: true);
        // The score has to reach 1 first; otherwise the 0 expected after the restart would prove
        // nothing.
        Until(static () => Game.Hud.Score == 1);
        // Stands in for a game with many mistakes. It must be set before the restart, because the
        // new game reads it when it begins.
        Flags.Set(Struggling, true);

        Tap("InGameDisplay/Button");
        Tap("RestartActivityButton");
        Tap("TickButton");
        Until(() => TutorLines == "1");
        Assert.Equal(0, Game.Hud.Score);
        Assert.Equal(0, Flags.GetValue(Struggling, 0));
    }

    [Fact]
    public void FishingSpecialFishIsCaughtWithoutAnAnswer()
    {
        var tracker = new RecordingTracker();
        StartWithoutTutorial(tracker);
        Game.FishManager.SpawnSpecialFish();
        var specialFish = Game.FishManager.SpecialFishList[0];
        Until(() => Math.Abs(specialFish.Position.X) < 2);
        Shot("fishing-special");
        // Hook needs a fish with a picture, so the special fish is brought to the bait and tapped
        // itself.
        CatchAtTheBait(specialFish);
        Until(() => specialFish.IsDeleted, 5);
        // The special fish disappears without ending the round or giving the tracker a result.
        Assert.Equal(0, Game.GameRound);
        Assert.Empty(tracker.Results);
    }

    [Fact]
    public void FishingPelicanRepeatsItsWordWhenTappedButNotBehindTheMenu()
    {
        const string RecordedWordEvent = "voProgrammerSound";
        StartWithoutTutorial(new RecordingTracker());
        Tap("InGameDisplay/Button");
        // Forgets the words spoken before the menu opened, so that a word heard from here on would
        // come from the tap behind it.
        Tutor.Heard.Clear();
        TapPelican();
        Assert.DoesNotContain(RecordedWordEvent, Tutor.Heard);
        Tap("CloseMenuButton");
        // The pelican also repeats its word by itself, but not so soon after the last time.
        Until(() => Tutor.Heard.Contains(RecordedWordEvent));
        // The pelican has just repeated its word by itself. Clearing the list half a second later
        // means that the word found next comes from the tap.
        Wait(0.5f);
        Tutor.Heard.Clear();
        TapPelican();
        Assert.Contains(RecordedWordEvent, Tutor.Heard);
        MouthWatch.AssertSpeaks(this, Game.PelicanManager.CurrentPelican!.SceneObject);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void FishingTapOnAPictureMeansItsFishAlsoAmongOthers(int tapped)
    {
        StartWithoutTutorial(new RecordingTracker());
        // The positions below need at least three fish that are not on their way out.
        var fish = Game.FishManager.GetAllFish().OfType<GenericFish>().Where(static fish => !fish.IsLeaving).ToList();
        fish.ForEach(static fish => fish.StopAllMotions());
        // The three fish nearly share x, at 0 and 0.1, and differ in height and depth, so their
        // pictures overlap. The tap goes to the picture's own position and must find its owner.
        fish[0].Position = new Vector3(0, -0.6f, -5.3f);
        fish[1].Position = new Vector3(0.1f, -1.25f, -5.95f);
        fish[2].Position = new Vector3(0.1f, -1.74f, -5.1f);
        ShotAfter("fishing-overlap", seconds: 0.5f);
        Tap(PlaceOf(fish[tapped].Bubble!.Position));
        Assert.Same(fish[tapped], Game.FishingControl.Bait.FishOnHit);
    }

    [Fact]
    public void FishingTapBelowTheMiddleOfAPictureDoesNotMeanTheNextFishBelow()
    {
        StartWithoutTutorial(new RecordingTracker());
        var fish = Game.FishManager.GetAllFish().OfType<GenericFish>().Where(static fish => !fish.IsLeaving).ToList();
        fish.ForEach(static fish => fish.StopAllMotions());
        // Fish 1 is 0.4 below fish 0 at the same depth, and fish 2 is moved 2 to the side. A tap
        // 0.15 below the middle of the upper picture must still mean fish 0.
        fish[0].Position = new Vector3(0, -0.8f, -5.3f);
        fish[1].Position = new Vector3(0, -1.2f, -5.3f);
        fish[2].Position = new Vector3(2, -1.2f, -5.3f);
        Wait(0.5f);
        Tap(PlaceOf(fish[0].Bubble!.PointAt.Transform.Position - new Vector3(0, 0.15f, 0)));
        Assert.Same(fish[0], Game.FishingControl.Bait.FishOnHit);
    }

    [Fact]
    public void FishingPelicanStartsItsWordAgainInsteadOfAddingASecondVoice()
    {
        StartWithoutTutorial(new RecordingTracker());
        var pelican = Game.PelicanManager.CurrentPelican!;
        var first = pelican.PlaySound(mandatory: true);
        var second = pelican.PlaySound(mandatory: true);
        // The second call ends the first sound and returns a new one, so one voice is left.
        Assert.True(first.IsDeleted);
        Assert.False(second.IsDeleted);
    }

    [Fact]
    public void FishingLineSagsUntilItIsTightened()
    {
        StartWithoutTutorial(new RecordingTracker());
        var line = Game.FindMaster<FishRodString>()!;
        var renderer = line.SceneObject.Get<LineRenderer>()!;
        Assert.Equal(100, renderer.Points.Length);
        // With ends at heights 2 and 1 and the middle at 1.2, the sag is 1.5 - 1.2 = 0.3, which
        // lies in this range.
        Assert.InRange(Sag(), 0.1f, 1);
        line.BecomeStraight();
        // It is straight after 20 frames of 1/30 s.
        Wait(19 / 30f);
        Assert.InRange(Sag(), 0.001f, 0.1f);
        // Makes 21 frames in all, one past the twentieth. One frame before it the line must still
        // sag by at least 0.001; now it must be level to within that much.
        Wait(2 / 30f);
        Assert.InRange(Sag(), -0.001f, 0.001f);

        // The distance of the middle of the line below the straight line between its ends.
        float Sag() => (renderer.Points[1].Y + renderer.Points[99].Y) / 2 - renderer.Points[50].Y;
    }

    [Theory]
    [InlineData(AreaNames.World, AreaNames.FishingHole_Beach)]
    [InlineData(AreaNames.World, AreaNames.FishingHole_Cave)]
    [InlineData(AreaNames.FishingHole, AreaNames.FishingHole_IceLake)]
    [InlineData(AreaNames.FishingHole, AreaNames.FishingHole_World)]
    public void FishingCanBeStartedAndQuitInEveryFishingArea(AreaNames from, AreaNames hole)
    {
        var game = Launch(from, hole, TrackedLearningCategory.ReadUnderstandWord);
        Catch(right: true);
        Until(() => game is { GameRound: 1, FishingActivityState: State.DoFishing });
        ShotAfter($"fishing-{hole}", seconds: 3.5f);
        Assert.Equal(hole, Here.AreaName);
        Assert.Equal(1, game.Hud.Score);
        // This game asks by reading, so the pelican's word has to be written on the screen.
        Assert.True(Shows(game.PelicanManager.CurrentPelican!.Data.Word.Text!));
        // Catch returns soon after the fish takes off, so the game is quit in the middle of a
        // round.
        Catch(right: false);
        Tap("InGameDisplay/Button");
        Tap("QuitActivityButton");
        UntilBackIn(from);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        // Objects of the fishing game must not stay behind in the area the player returns to.
        Assert.False(Sees("FishAccumulation"));
        Assert.False(Sees("MouthPosition"));
        World.AssertPlayerCanWalk(new Vector3(-0.8f, 0, 0));
    }

    [Fact]
    public void DecliningAFishingGameReturnsThePlayerToTheShore()
    {
        OpenPrompt(AreaNames.World, AreaNames.FishingHole_Beach, TrackedLearningCategory.ListenUnderstandWord);
        Wait(5);
        Tap("CrossButton");
        Wait(3);
        Assert.Null(Current);
        // Nothing was launched, so the player is compared with the start position directly and not
        // through UntilBackIn.
        Assert.InRange(Vector3.Distance(_startPosition, Child.Position), 0, 0.3f);
        World.AssertPlayerCanWalk(new Vector3(-1.2f, 0, -0.5f));
    }

    [Fact]
    public void FishingShowsOnePictureTwiceRatherThanTwoRightOnes()
    {
        StartWithoutTutorial(new RecordingTracker(), "family", "brother", "baby", "grandma", "grandpa", "friend");
        // Pictures of a brother, a baby or grandparents could also pass for "family". Only
        // "friend" is clearly wrong, so it fills both other places.
        Assert.Equal(["family", "friend", "friend"], Game.FishManager.GetAllFish().Select(static fish => fish.Answer!.Text).Order());
    }

    /// <summary>
    /// Skips fish that are leaving and special fish. It needs a current pelican, and First throws
    /// when no fish fits.
    /// </summary>
    private static GenericFish FindFish(bool right) =>
        Game.FishManager.GetAllFish().OfType<GenericFish>().First(fish => !fish.IsLeaving && Game.PelicanManager.CurrentPelican!.IsCorrect(fish) == right);

    /// <summary>Finds the launcher of a place, and sets which kind of question its game asks.</summary>
    private ActivityLauncherPhysical PrepareLauncher(AreaNames hole, TrackedLearningCategory category)
    {
        var launcher = World.FindLauncher(launcher => launcher.ActivityVariationExecutor?.AreaName == hole);
        var data = (FishingActivityData)launcher.ActivityData;
        data.LearningCategory = category;
        // The question type follows from the category, so it is taken from a fresh data object
        // made for that category. Changing the category alone would leave the launcher's old type
        // in place.
        data.QuestionType = new FishingActivityData([], category).QuestionType;
        return launcher;
    }

    /// <param name="words">The words of the game; none for those that the launcher has chosen.</param>
    private void StartWithoutTutorial(ILearningElementTracker tracker, params string[] words)
    {
        // Must come before the sequence starts, or the introduction would play and hold back the
        // free choice of fish.
        Flags.Set(Explained, true);
        World.GoTo(AreaNames.FishingHole);
        var launcher = PrepareLauncher(AreaNames.FishingHole_World, TrackedLearningCategory.ListenUnderstandWord);
        if (words.Length > 0)
            ((FishingActivityData)launcher.ActivityData).SetWordList([.. words.Select(ActivityQuickStart.GetWord)]);
        // Skips the prompt and hands over the test's own tracker, which is how a test can read the
        // results of the game.
        new ActivitySequence(launcher.ActivityConfig, launcher.ActivityData, launcher.ActivityVariationExecutor, tracker).StartWhenReady();
        Until(static () => Current is { IsMainLoopRunning: true } && Game.FishingActivityState == State.DoFishing);
    }

    private FishingActivity Launch(AreaNames from, AreaNames hole, TrackedLearningCategory category)
    {
        OpenPrompt(from, hole, category);
        Tap("TickButton");
        Until(static () => Current?.IsMainLoopRunning == true, 20);
        return Game;
    }

    private void OpenPrompt(AreaNames from, AreaNames hole, TrackedLearningCategory category)
    {
        if (Here.AreaName != from)
            World.GoTo(from);
        _startPosition = World.OpenPrompt(PrepareLauncher(hole, category), new Vector3(-1.4f, 0, -0.6f));
    }

    private void Catch(bool right)
    {
        Until(static () => Current is { IsSuspended: false, IsMainLoopRunning: true } && Game.FishingActivityState == State.DoFishing);
        // The fish is looked up on each poll, since fish come and go. The camera must be at rest,
        // or the place worked out for the tap would no longer match the picture.
        Until(() => Game.FishingControl.Bait.Accepts(FindFish(right)) && !Game.ActivityCamera!.IsMoving);
        Hook(FindFish(right));
    }

    /// <summary>Taps the picture of a fish as soon as it is in view, even among others, and waits until the fish is hooked.</summary>
    private void Hook(GenericFish fish)
    {
        const float LongestWaitSeconds = 5;
        Until(() => Math.Abs(fish.Position.X) < 3 && !Current!.IsSuspended, LongestWaitSeconds);
        Tap(PlaceOf(fish.Bubble!.Position));
        ShotAfter("fishing-tapped", seconds: 0.2f);
        // Ends when the fish takes off, not when the pelican is fed, so callers that need the next
        // round must wait for it themselves.
        Until(() => fish.ActionState == FishBase.FishActonState.Flying, 3);
        ShotAfter("fishing-hooked", seconds: 0.2f);
    }

    private void TapPelican() => Tap(PlaceOf(Game.PelicanManager.CurrentPelican!.Position + Vector3.UnitY / 2));

    /// <summary>Moves a fish to the bait, taps it, and waits until it is hooked.</summary>
    private void CatchAtTheBait(FishBase fish)
    {
        // Motions stop first, or they could carry the fish away from the bait again.
        fish.StopAllMotions();
        fish.Position = Game.FishingControl.Bait.Position;
        Until(() => fish.IsOnBait, 1);
        Tap(PlaceOf(fish.Position));
        Until(() => fish.ActionState == FishBase.FishActonState.Flying, 1);
    }

    private void UntilBackIn(AreaNames area)
    {
        // The long limit leaves time for the celebration after a finished game; a game that was
        // quit gets here sooner.
        Until(static () => Current == null, seconds: 120);
        Wait(3);
        Assert.Equal(area, Here.AreaName);
        Assert.InRange(Vector3.Distance(_startPosition, Child.Position), 0, 0.3f);
    }
}
