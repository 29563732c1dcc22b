using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Drawing;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.Drawing.Physicals.Easel;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Learning.Core;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;
using Phase = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Tests.ArtClass;

public sealed class ArtClassTests : EndToEndTestBase
{
    private const InGameFlags Introduced = InGameFlags.DrawingActivity_PlayerHasCompleted_MonkeyIntroducesDrawing;

    private static DrawingActivity Game => (DrawingActivity)ActivityManager.Instance!.Current!.MainLoop;

    /// <summary>The time after which the tutor is reminding a child who hesitates to answer.</summary>
    private static float ReminderSeconds => Client.Activities.Drawing.Tutorials.TapToListen.PeriodTime + 1;

    /// <summary>The numbers of the lines that the tutor has said.</summary>
    private string TutorLines => Tutor.LinesOf("ArtClass");

    [Fact]
    public void ArtClassRecordsTheAnswerToEachOfSixPaintings()
    {
        var game = Launch();
        List<(DocumentID, TrackedLearningCategory, bool)> registered = [];
        AdaptiveLearning.GetInstance().ResultRegistered += (word, category, right) => registered.Add((word, category, right));
        var given = FinishClass(game).ConvertAll(answer => (answer.Word, game.ActivityData.LearningCategory, answer.IsRight));
        Assert.Equal(given, registered);
        Assert.Equal(new ActivityMainLoop.ActivityResult(3, 6), game.Result);
    }

    [Fact]
    public void ArtClassTutorComfortsTheChildAfterTwoMistakesInARow()
    {
        FinishClass(Launch());
        Assert.Equal("7", TutorLines);
    }

    [Fact]
    public void ArtClassCountsTheWonStarsAtItsEnd()
    {
        FinishClass(Launch());
        var counted = Tutor.Heard.Where(static name => name.StartsWith("CountingWon", StringComparison.Ordinal));
        Assert.Equal(["CountingWonStars4", "CountingWonStars5", "CountingWonStars6"], counted);
    }

    [Fact]
    public void ArtClassRestoresTheGardenAtItsEnd()
    {
        var game = Launch();
        FinishClass(game);
        AssertGardenIsAsBefore(game);
    }

    [Theory]
    [InlineData(TrackedLearningCategory.ReadUnderstandWord, false, "1 2 10 5 7")]
    [InlineData(TrackedLearningCategory.ListenUnderstandWord, true, "1 2 3 4 5 6")]
    public void ArtClassTutorExplainsTheFirstPaintingAndOffersToRepeatIt(TrackedLearningCategory category, bool right, string lines)
    {
        StartClass(category);
        var painter = GoToPainting();
        Until(() => painter.Easel.Layout.PlayerThoughtBubbleParent.Active);
        ShotAfter("art-" + category, seconds: ReminderSeconds);
        Assert.Equal(category == TrackedLearningCategory.ReadUnderstandWord, painter.Easel.Layout.SentenceArea.Active);
        Until(static () => !Game.ActivitySequence.IsSuspended);
        Tap(PlaceOf(painter.Bot.Position + Vector3.UnitY * 0.6f));
        Until(() => painter.Bot.IsPlayingAnimation(new Client.Animation("Artclass_Talk")), 1);
        Answer(right);
        Find("CrossButton");
        Until(static () => Sees("TutorialHand/Tapping"), 1);
        ShotAfter("art-offer", seconds: 0.5f);
        Tap("TutorialHand/Tapping");
        Until(static () => !Sees("CrossButton"), 1);

        Assert.Equal(lines, TutorLines);
        Assert.True(Flags.GetFlag(Introduced, false));
        Until(() => painter.Easel.Available.IsDeleted);
        GoToPainting();
    }

    [Fact]
    public void ArtClassTutorIsCutShortByATapWhenHeExplainsAgain()
    {
        StartClass(TrackedLearningCategory.ReadUnderstandWord);
        GoToPainting();
        Until(static () => !Game.ActivitySequence.IsSuspended);
        Answer(right: true);
        Tap("TickButton");
        Until(() => TutorLines == "1 2 10 5 6 1");
        Wait(0.3f);
        Assert.True(Game.ActivitySequence.IsSuspended);
        Tap(new Vector2(300, 300));
        Until(static () => !Game.ActivitySequence.IsSuspended, 0.5f);
    }

    [Fact]
    public void ArtClassHandShowsAHesitatingChildTheAnswerToTheFirstPainting()
    {
        StartClass(TrackedLearningCategory.ListenUnderstandWord);
        var answers = GoToPainting().Easel.Layout;
        Until(() => answers.PlayerThoughtBubbleParent.Active, 30);
        Until(static () => Sees("TutorialHand/Tapping"), 8);
        Tap("TutorialHand/Tapping");
        Until(() => TutorLines == "1 2 3 4 5 6");
    }

    [Fact]
    public void ArtClassHandStaysAwayWhenTheChildAnswersDuringTheReminder()
    {
        StartClass(TrackedLearningCategory.ListenUnderstandWord, isFirst: false);
        GoToPainting();
        Until(() => TutorLines == "9");
        Answer(right: true);
        Until(static () => !Game.ActivitySequence.IsSuspended);
        Wait(0.5f);
        Assert.False(Sees("TutorialHand/Tapping"));
    }

    /// <summary>A tap at the friend counts while the tutor speaks. If there is none, the hand goes on to the answer anyway.</summary>
    [Theory]
    [InlineData(true, 1.5f)]
    [InlineData(false, 11)]
    public void ArtClassHandGoesOnFromTheFriendToTheAnswer(bool followsHand, float seconds)
    {
        StartClass(TrackedLearningCategory.ListenUnderstandWord, isFirst: false);
        var painter = GoToPainting();
        var easel = painter.Easel.Layout;
        Until(() => easel.PlayerThoughtBubbleParent.Active);
        Until(static () => Sees("TutorialHand/Tapping"), 10);
        if (followsHand)
        {
            Until(() => TutorLines.EndsWith('9'), 2);
            Wait(0.5f);
            Tap("TutorialHand/Tapping");
            AssertChildCanThinkAfterTitle(painter);
        }

        Until(() => IsHandAt(painter.PictureMatchesDescription ? easel.CorrectButton : easel.IncorrectButton), seconds);
        Shot("art-hand-after-friend");
        Tap(FindFinger());
        Until(static () => Game.GameState == Phase.AnswerChosen, 1);
        Assert.True(Game.PlayerIsCorrect);
    }

    [Fact]
    public void ArtClassHandWaitsUntilTheChildHasThoughtAboutARepeatedTitle()
    {
        const float AlmostHesitatingSeconds = 6;
        StartClass(TrackedLearningCategory.ListenUnderstandWord, isFirst: false);
        var painter = GoToPainting();
        Until(() => painter.Easel.Layout.PlayerThoughtBubbleParent.Active);
        for (var time = 0; time < 2; time++)
        {
            Tap(PlaceOf(painter.Bot.Position + Vector3.UnitY * 0.6f));
            AssertChildCanThinkAfterTitle(painter);
            Wait(time == 0 ? AlmostHesitatingSeconds - 1 : 0);
        }

        Until(static () => Sees("TutorialHand/Tapping"), 1.5f);
    }

    /// <summary>Neither walking about, nor taps without effect, nor listening again and again may keep the help away.</summary>
    [Fact]
    public void ArtClassHelpsAChildWhoKeepsTapping()
    {
        const float SecondsPerTap = 0.8f;
        StartClass(TrackedLearningCategory.ListenUnderstandWord, isFirst: false);
        Until(static () => Game is { GameState: Phase.BotPaintingBegan, CurrentPainter.Easel.IsShowingPainting: true }, 90);
        var start = Child.Position;
        // The painting stands on the other side and bounces, so nearer taps could touch it.
        var metres = 1f;
        TapUntil(() => TutorLines == "2", seconds: 12, () => PlaceOf(start + Vector3.UnitX * (metres = 3 - metres)));

        var painter = GoToPainting();
        var easel = painter.Easel.Layout;
        Until(static () => Game.GameState == Phase.BotAnnounced);
        TapUntil(() => TutorLines == "2 9", seconds: 15, static () => new Vector2(300, 300));
        Until(static () => Sees("TutorialHand/Tapping"), 5);
        Shot("art-hand-at-friend");
        var palm = PlaceOf(Find("TutorialHand/Tapping/Hand"));
        TapUntil(() => IsHandAt(painter.PictureMatchesDescription ? easel.CorrectButton : easel.IncorrectButton), seconds: 15, () => palm);

        void TapUntil(Func<bool> isHelped, float seconds, Func<Vector2> findPlace)
        {
            for (var waited = 0f; !isHelped(); waited += SecondsPerTap)
            {
                Assert.InRange(waited, 0, seconds);
                Tap(findPlace());
                Wait(SecondsPerTap);
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ArtClassChildReachesATappedPaintingWhateverSheTapsOnTheWay(bool tapsFriend)
    {
        StartClass(TrackedLearningCategory.ListenUnderstandWord, isFirst: false);
        Until(static () => Game is { GameState: Phase.BotPaintingBegan, CurrentPainter.Easel.IsShowingPainting: true }, 90);
        var painter = Game.CurrentPainter!;
        Until(() => !painter.Bot.IgnoreRaycast, 10);
        Shot("art-friend-at-easel");
        var choices = 0;
        painter.Easel.OnPreInteract += _ => choices++;
        TapPainting();
        var away = PlaceOf(Child.Position + Vector3.UnitX * (painter.Easel.InteractionPoint.X > Child.Position.X ? -1.5f : 1.5f));
        for (var tap = 0; !Game.ViewingSequence; tap++)
        {
            Assert.InRange(tap, 0, 15);
            Tap(away);
            TapPainting();
            Wait(0.4f);
        }

        // Each new choice would begin a new walk, and she would never get past a classmate who stands in her way.
        Assert.Equal(1, choices);

        void TapPainting() => Tap(PlaceOf(tapsFriend ? painter.Bot.Position + Vector3.UnitY * 0.6f : painter.Easel.Canvas.Position));
    }

    [Fact]
    public void ArtClassHandReturnsInTheFirstClassWhenTheChildDoesNotReachThePainting()
    {
        StartClass(TrackedLearningCategory.ListenUnderstandWord);
        Until(static () => Sees("TutorialHand/Tapping"), 120);
        Tap("TutorialHand/Tapping/Hand");
        Until(static () => Child.IsMoving, 1);
        Assert.False(Sees("TutorialHand/Tapping"));
        Child.Controller.CurrentJourney!.Delete();
        Until(static () => Sees("TutorialHand/Tapping"), 0.5f);
        Tap("TutorialHand/Tapping/Hand");
        Until(static () => Game.GameState == Phase.CameraZoomIn, 15);
        Assert.False(Sees("TutorialHand/Tapping"));
    }

    [Fact]
    public void ArtClassTutorTellsAHesitatingChildToTapThePainting()
    {
        Launch();
        Until(static () => Game.CurrentPainter?.Easel.IsShowingPainting == true, 90);
        Until(() => TutorLines == "2", 10);
        Shot("art-hesitating");
        Until(static () => Sees("TutorialHand/Tapping"), 5);
        ShotAfter("art-hand", seconds: 0.5f);
        GoToPainting();
        Assert.False(Sees("TutorialHand/Tapping"));
    }

    [Fact]
    public void ArtClassTutorLeavesWhenTheChildTapsThePaintingAsHeComesIn()
    {
        Launch();
        Until(static () => Sees("MonkeyTutorial/Left"), 120);
        Tap(PlaceOf(Game.CurrentPainter!.Easel.Canvas.Position));
        Until(static () => Game.GameState == Phase.CameraZoomIn, 15);
        Until(static () => !Sees("MonkeyTutorial/Left"), 3);
        Assert.Equal("", TutorLines);
        Assert.False(Sees("TutorialHand/Tapping"));
    }

    [Theory]
    [InlineData(Phase.CinemeticBegan)]
    [InlineData(Phase.BotAnnounced)]
    public void ArtClassRestoresTheGardenAfterARestartAndAQuit(Phase moment)
    {
        var game = Launch();
        foreach (var button in new[] { "RestartActivityButton", "QuitActivityButton" })
        {
            Until(static () => Game.GameState == Phase.CinemeticBegan);
            game = Game;
            if (moment == Phase.BotAnnounced)
                GoToPainting();
            Until(() => game.GameState == moment);
            Wait(4);
            Tap("InGameDisplay/Button");
            Tap(button);
            Until(() => game.IsDeleted);
        }

        AssertGardenIsAsBefore(game);
    }

    [Fact]
    public void ArtClassPaintStandsStillWhileTheGameIsPaused()
    {
        var game = Launch();
        GoToPainting();
        Until(() => game.GameState == Phase.BotAnnounced);
        Wait(4);
        Tap("InGameDisplay/Button");
        var splats = game.Painters.ConvertAll(static painter => painter.Easel.Canvas.Layout.PaintSplatIdleParticleSystem);
        var visible = splats.FindAll(static splat => splat.SceneObject.ActiveInScene);
        Assert.NotEmpty(visible);
        Assert.All(visible, static splat => Assert.True(splat.IsPaused));
    }

    private void EnterGarden(bool isFirst)
    {
        Tutor.EnterHub();
        Flags.Set(Introduced, !isFirst);
        World.GoTo(AreaNames.Formal_Garden);
    }

    private ActivityLauncherPhysical FindArtClassLauncher() => World.FindLauncher(static launcher => launcher.ActivityConfig is DrawingActivityConfiguration);

    /// <summary>Starts a class with titles to hear or to read.</summary>
    /// <param name="isFirst">Whether the tutor explains the class.</param>
    private void StartClass(TrackedLearningCategory category, bool isFirst = true, RecordingTracker? tracker = null)
    {
        EnterGarden(isFirst);
        var launcher = FindArtClassLauncher();
        var words = ((DrawingActivityData)launcher.ActivityData!).CurriculumWords!;
        var data = new DrawingActivityData(category, AdaptiveLearning.GetInstance().GetLearningElements(words!, category));
        new ActivitySequence(launcher.ActivityConfig!, data, learningElementTracker: tracker).StartWhenReady();
    }

    /// <summary>Starts a class that needs no explanation, by its launcher.</summary>
    private DrawingActivity Launch()
    {
        EnterGarden(isFirst: false);
        World.Launch(FindArtClassLauncher(), new Vector3(-1, 0, -2));
        return Game;
    }

    /// <summary>Answers three of the six questions wrong, two of them in a row, and waits for the end.</summary>
    /// <returns>The words of the paintings, and whether the answers were right.</returns>
    private List<(DocumentID Word, bool IsRight)> FinishClass(DrawingActivity game)
    {
        var given = new List<(DocumentID, bool)>();
        ShotSeries("art-intro", 8, 1.5f);
        foreach (var right in new[] { true, false, true, false, false, true })
        {
            var painter = GoToPainting();
            // The two mistakes so far did not follow each other, so the tutor has had no reason to comfort the child.
            if (given.Count == 4)
                Assert.Equal("", TutorLines);
            Answer(right);
            given.Add((painter.DisplayedItem.Word.ID, right));
            if (given.Count <= 2)
                ShotSeries("art-verdict" + given.Count, 8, 1.1f);
            Until(() => painter.Easel.Available.IsDeleted);
            AssertCrossIsRedOnlyAfterMistake(painter.Easel.Layout, right);
        }

        Until(() => game.Completed);
        ShotSeries("art-wow", 12, 1.4f);
        Until(static () => ActivityManager.Instance!.Current == null, 120);
        return given;
    }

    private static void AssertCrossIsRedOnlyAfterMistake(EaselLayout easel, bool isRight)
    {
        var tickColour = easel.TeacherCorrectIcon.Get<UiImage>()!.Color;
        Assert.Equal(isRight, easel.TeacherIncorrectIcon.Get<UiImage>()!.Color == tickColour);
        Assert.Equal(isRight, easel.IncorrectButton.Get<UiImage>()!.Color == tickColour);
    }

    private DrawingActivity.PainterData GoToPainting()
    {
        Until(static () => Game is { GameState: Phase.BotPaintingBegan, CurrentPainter.Easel.IsShowingPainting: true }, 90);
        var painter = Game.CurrentPainter!;
        ShotAfter("art-splash", seconds: 0.3f);
        ShotAfter("art-class", seconds: 2);
        Tap(PlaceOf(painter.Easel.Canvas.Position));
        Until(static () => Game.ViewingSequence, 15);
        return painter;
    }

    /// <summary>Waits while the friend repeats the title, and checks that the hand does not show the answer immediately afterwards.</summary>
    private void AssertChildCanThinkAfterTitle(DrawingActivity.PainterData painter)
    {
        Until(() => !painter.Bot.CanRepeatTitle, 0.5f);
        Until(() => painter.Bot.CanRepeatTitle || Sees("TutorialHand/Tapping"), 5);
        Wait(1);
        Assert.False(Sees("TutorialHand/Tapping"));
    }

    private void Answer(bool right)
    {
        var painter = Game.CurrentPainter!;
        var easel = painter.Easel.Layout;
        Until(() => easel.PlayerThoughtBubbleParent.Active);
        ShotAfter("art-question" + Game.Painters.IndexOf(painter), seconds: 1);
        var answer = right == painter.PictureMatchesDescription ? easel.CorrectButton : easel.IncorrectButton;
        Tap(PlaceOf(answer.Transform.Position));
        Until(static () => Game.GameState == Phase.AnswerChosen, 5);
        Assert.DoesNotContain(answer.Get<UiImage>()!.Color, new[] { easel.TeacherCorrectIcon, easel.TeacherIncorrectIcon }.Select(ColourOf));

        static Color ColourOf(SceneObject sign) => sign.Get<UiImage>()!.Color;
    }

    /// <summary>Finds a place on the finger of the hand, where children tap rather than at its tip.</summary>
    private Vector2 FindFinger()
    {
        const float PixelsFromTip = 12;
        var tip = PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject);
        var palm = PlaceOf(Find("TutorialHand/Tapping/Hand"));
        return tip + Vector2.Normalize(palm - tip) * PixelsFromTip;
    }

    private bool IsHandAt(UiButton button)
    {
        const float RadiusPixels = 60;
        return Sees("TutorialHand/Tapping")
            && Vector2.Distance(PlaceOf(Find("TutorialHand/Tapping").Transform.Parent!.SceneObject), PlaceOf(button.Transform.Position)) < RadiusPixels;
    }

    private void AssertGardenIsAsBefore(DrawingActivity game)
    {
        ShotAfter("art-after", seconds: 4);
        Assert.False(Sees("DrawingHUD"));
        Assert.False(Sees("ThoughtBubbles"));
        Assert.True(((Formal_Garden)Here).ArtChest.SceneObject.GetBelow<Animator>()[0].State().Is("Idle"));
        Assert.False(Child.Controller.HasPushedController);
        Assert.True(game.Stork.IsActive);
        Assert.All(game.Stork.Colliders!, static collider => Assert.True(collider.Enabled));
        Assert.InRange(Vector3.Distance(game.Stork.Position, game.Stork.DefaultTransform.Position), 0, 0.01f);
        Until(static () => Mode == CommonUI.DisplayMode.Main);
        World.AssertPlayerCanWalk(new Vector3(0, 0, -1.5f));
    }
}
