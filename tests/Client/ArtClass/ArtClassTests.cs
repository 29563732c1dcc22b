using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Drawing;
using Client.Areas;
using Client.Entities.ActivityLauncher;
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

    /// <summary>The time after which the tutor is reminding a child who has not answered.</summary>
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
    [InlineData(TrackedLearningCategory.ListenUnderstandWord, true, "1 2 3 4 9 5 6")]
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
        ShotAfter("art-offer", seconds: 0.5f);
        Tap("CrossButton");

        Assert.Equal(lines, TutorLines);
        Assert.True(Flags.GetFlag(Introduced, false));
        Until(() => painter.Easel.Available.IsDeleted);
        GoToPainting();
    }

    [Fact]
    public void MouthsOfTheClassmateAndTheStorkFollowTheirVoices()
    {
        StartClass(TrackedLearningCategory.ListenUnderstandWord, isFirst: false);
        var painter = GoToPainting();
        MouthWatch.AssertSpeaks(this, painter.Bot.SceneObject);
        Answer(right: true);
        MouthWatch.AssertSpeaks(this, Game.Stork.SceneObject);
    }

    [Fact]
    public void ArtClassTutorGoesOnAfterAnAnswerDuringHisReminder()
    {
        StartClass(TrackedLearningCategory.ListenUnderstandWord);
        GoToPainting();
        Until(() => TutorLines == "1 2 3 4 9");
        Answer(right: true);
        Until(() => TutorLines == "1 2 3 4 9 5 6");
    }

    [Fact]
    public void ArtClassReminderWaitsAnewAfterEachTapOnTheClassmate()
    {
        StartClass(TrackedLearningCategory.ListenUnderstandWord, isFirst: false);
        var painter = GoToPainting();
        Until(static () => Game.GameState == Phase.BotAnnounced);
        for (var tap = 0; tap < 2; tap++)
        {
            Wait(ReminderSeconds - 3);
            Tap(PlaceOf(painter.Bot.Position + Vector3.UnitY * 0.6f));
        }

        Wait(ReminderSeconds - 3);
        Assert.Equal("", TutorLines);
        Until(() => TutorLines == "9", 5);
        Answer(right: true);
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
    private void StartClass(TrackedLearningCategory category, bool isFirst = true)
    {
        EnterGarden(isFirst);
        var launcher = FindArtClassLauncher();
        var words = ((DrawingActivityData)launcher.ActivityData!).CurriculumWords!;
        var data = new DrawingActivityData(category, AdaptiveLearning.GetInstance().GetLearningElements(words!, category));
        new ActivitySequence(launcher.ActivityConfig!, data).StartWhenReady();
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
        }

        Until(() => game.Completed);
        ShotSeries("art-wow", 12, 1.4f);
        Until(static () => ActivityManager.Instance!.Current == null, 120);
        return given;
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

    private void Answer(bool right)
    {
        var painter = Game.CurrentPainter!;
        var easel = painter.Easel.Layout;
        Until(() => easel.PlayerThoughtBubbleParent.Active);
        ShotAfter("art-question" + Game.Painters.IndexOf(painter), seconds: 1);
        var answer = right == painter.PictureMatchesDescription ? easel.CorrectButton : easel.IncorrectButton;
        Tap(PlaceOf(answer.Transform.Position));
        Until(static () => Game.GameState == Phase.AnswerChosen, 5);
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
