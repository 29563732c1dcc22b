/*
 * Tests the report that sums up the words a child has practised and offers more play time. The
 * tests enter the world, register answers with AdaptiveLearning and then overlay a report, or let
 * the play time run out so that the game opens one itself. They check the words in the two panels
 * and what lies behind the parental gate.
 */
using System;
using System.Linq;
using Client;
using Client.EntrySequence;
using Client.ParentDashboard;
using Client.Screens;
using Client.Screens.Common;
using Client.Screens.MiniReport;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Parents;

public sealed class MiniReportTests : ParentTestBase
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(7, 6)]
    public void MiniReportNamesUpToSixWordsOfEachKind(int practised, int named)
    {
        StartAndEnter(Product.WrenfoldWorld);
        // The index decides whether a word is also heard: words 0, 2 and 4 are only read, words 1,
        // 3 and 5 are both. Six named words thus have 6 + 3 = 9 pictures.
        foreach (var (index, word) in FirstWords.Take(practised).Index())
            Answer(word, 1, index % 2);
        ScreenManager.Overlay(MiniReportScreen.Create(timeExpired: false));
        var progress = Find("ProgressPanel");
        ShotAfter($"mini-report-{practised}", seconds: 1);

        Assert.Equal(FirstWords.Take(named).Select(static word => word.Text), TextsBelow(progress));
        // Every word has a picture for reading, and every second one also has a picture for listening.
        Assert.Equal(named + named / 2, progress.GetBelow<UiImage>().Count(static image => image.PreserveAspect));
        var practice = Find("ContinueToImprovePanel");
        // This panel is filled up to six words even if nothing has been answered yet.
        Assert.Equal(6, TextsBelow(practice).Length);
        Assert.Equal(6, practice.GetBelow<UiImage>().Count(static image => image.PreserveAspect));
    }

    [Fact]
    public void MiniReportWithoutNewWordsSaysSo()
    {
        StartAndEnter(Product.WrenfoldWorld);
        ScreenManager.Overlay(MiniReportScreen.Create(timeExpired: false));
        Find("ProgressPanel");
        Assert.True(Shows("No new words yet"));
        Assert.True(Shows("in the last 5 minutes"));
    }

    [Fact]
    public void MiniReportAnnouncesNoWordsToPractiseIfAllAreLearnt()
    {
        StartAndEnter(Product.WrenfoldWorld);
        // Built directly with two empty lists, because Create would fill up the words to practise.
        ScreenManager.Overlay(new MiniReportScreen([], [], timeExpired: false));
        ShotAfter("mini-report-all-learnt", seconds: 1);
        Assert.True(Shows("No new words yet"));
        Assert.False(Shows("Keep playing to learn these words"));
    }

    [Fact]
    public void MiniReportCountsAWordAsProgressFromItsFirstRightAnswerOn()
    {
        StartAndEnter(Product.WrenfoldWorld);
        // Not one of the words that fill up the list.
        var word = FirstWords.Last();
        // A wrong answer alone puts the word among those to practise, not into the progress.
        AdaptiveLearning.GetInstance().RegisterResult(word.ID, TrackedLearningCategory.ListenUnderstandWord, success: false);
        var report = ScreenManager.Overlay(MiniReportScreen.Create(timeExpired: false));
        Assert.Empty(TextsBelow(Find("ProgressPanel")));
        Assert.Contains(word.Text, TextsBelow(Find("ContinueToImprovePanel")));
        Tap("ContinueLearningButton");
        // The first report must be gone, or the panels found below could still be its own.
        Until(() => report.IsDeleted);

        Answer(word, read: 0, heard: 1);
        ScreenManager.Overlay(MiniReportScreen.Create(timeExpired: false));
        Assert.Equal([word.Text], TextsBelow(Find("ProgressPanel")));
        Assert.DoesNotContain(word.Text, TextsBelow(Find("ContinueToImprovePanel")));
    }

    [Fact]
    public void MiniReportLetsOnlyAParentExtendThePlayTime()
    {
        StartAndEnter(Product.WrenfoldWorld);
        EndPlayTimeAndOpenReport();
        Tap("ParentDashboardButton");
        ShotAfter("gate", seconds: 0.5f);
        Tap("CloseButton");
        // Closing the gate leads back to the report and not on to the dashboard.
        Assert.IsType<MiniReportScreen>(ScreenManager.Current);

        Tap("ContinueLearningButton");
        // The result is off by one, so the gate stays and has to be answered again below.
        AnswerParentalGate(mistake: 1, withReturn: true);
        Shot("gate-time");
        Assert.Empty(All("CloseButton"));
        AnswerParentalGate(withReturn: true);
        // A parent can still decline after the gate. The report then remains and GrantPlayTime
        // starts over from it.
        Tap("CancelButton");
        TapText("OK");
        GrantPlayTime();

        Until(static () => GameManager.IsRecordingPlaytime);
        // NextButton in GrantPlayTime has moved the choice to 30 minutes. It applies to the
        // running session and is also kept as the setting.
        Assert.Equal(TimeSpan.FromMinutes(30), GameManager.PlayDuration);
        Assert.Equal(30, FreePlaySettings.FreePlayDuration);
        Assert.IsType<GameWorldRuntime>(ScreenManager.Current);
    }

    [Fact]
    public void MiniReportLeadsAParentToTheDashboard()
    {
        StartAndEnter(Product.WrenfoldWorld);
        EndPlayTimeAndOpenReport();
        Tap("ParentDashboardButton");
        AnswerParentalGate();
        // The dashboard is reached through a restart, so the loading has to be seen before going
        // on to the welcome screen.
        Until(static () => WrenfoldApp.State == ApplicationState.Loading);
        GoOnToWelcome();
        Until(ScreenManager.CurrentIs<GenericScreen<ParentDashboardScreen>>);
        Tap("BackButton");
        Until(ScreenManager.CurrentIs<GenericScreen<WelcomeScreen>>);
    }

    private void EndPlayTimeAndOpenReport()
    {
        // Moves the end of the play time to the present moment. The message about it is then
        // confirmed, which opens the report.
        GameManager.EndTime = Clock.Now;
        TapText("OK");
    }
}
