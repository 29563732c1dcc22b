using System;
using System.Collections;
using Client.Account;
using Client.Activities;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.EntrySequence;
using Client.Localisation;
using Client.Screens;
using Client.Screens.Common;
using Client.Screens.GenderSelect;
using Client.Screens.MiniReport;
using Client.Sequences.ActivityLauncher;
using Client.Sequences.RewardCoinsOrItem;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client;

/// <summary>Measures the play time that the parents allow, and ends play when it is over, without interrupting what the child is doing.</summary>
public static class GameManager
{
    private static readonly TimeSpan DefaultDuration = TimeSpan.FromMinutes(FreePlaySettings.DefaultFreePlayDuration);
    private static Coroutine? _quitting;

    public static GameMode Mode { get; private set; }

    public static DateTime StartTime { get; private set; }

    public static TimeSpan PlayDuration { get; private set; } = DefaultDuration;

    /// <summary>Receives the extra minutes that a parent grants, or 0 for each refusal. Null until the play time is over. Not used at present.</summary>
    public static Future<int>? TimeExtensionResult { get; private set; }

    /// <summary>The time at which play ends. The debug menu can change it.</summary>
    public static DateTime EndTime { get; set; }

    public static Service? Stepper { get; private set; }

    public static bool IsRecordingPlaytime => Transient.IsNotNullAndNotDeleted(Stepper);

    /// <param name="customDuration">The play time, or null for the one that the parents have set.</param>
    public static void StartGameMode(GameMode mode, TimeSpan? customDuration = null)
    {
        Mode = mode;
        PlayDuration = customDuration ?? TimeSpan.FromMinutes(FreePlaySettings.FreePlayDuration);
        ResetTimer();
        StartUpdatingTimer();
    }

    public static void SetMode(GameMode mode) => Mode = mode;

    /// <summary>Restarts the play time, with the same duration.</summary>
    public static void ResetTimer()
    {
        StartTime = Clock.Now;
        EndTime = StartTime + PlayDuration;
    }

    /// <summary>Returns to the state at program start, and cancels an end of play that is in progress.</summary>
    public static void Reset()
    {
        StartTime = Clock.Now;
        EndTime = StartTime;
        PlayDuration = DefaultDuration;
        Mode = GameMode.FreePlay;
        TimeExtensionResult = null;
        StopUpdatingTimer();
        _quitting?.Delete();
        _quitting = null;
    }

    /// <summary>Not used at present.</summary>
    public static int GetTotalPlaytimeInMinutes() => (int)(Clock.Now - StartTime).TotalMinutes;

    /// <summary>
    /// Returns whether the play time has just run out, and if so prepares <see cref="TimeExtensionResult"/>. It is false again once the end of play has
    /// begun, at most a frame later.
    /// </summary>
    public static bool TimerFinished()
    {
        if (!IsRecordingPlaytime || !Pellora.Initialized || Clock.Now <= EndTime)
            return false;
        if (Transient.IsNullOrDeleted(TimeExtensionResult))
            TimeExtensionResult = new Future<int>();
        return true;
    }

    /// <summary>Returns whether the program is still starting or restarting, despite the name.</summary>
    public static bool ApplicationIsRunning() => WrenfoldApp.State != ApplicationState.Running;

    public static bool PlayerIsAboutToSwitchAreas() => GameWorldRuntime.Player.Controller.IsAboutToSwitchArea;

    public static bool PlayerIsInDialogue() => DialogueManager.Instance is { DialogueInProgress: true };

    public static bool PlayerIsInActivity() => ActivityManager.Instance?.Current != null;

    /// <summary>Returns whether the top screen is one that the end of play waits for. The question for parents belongs to the mini report.</summary>
    public static bool PlayerIsInNonTimeoutScreen() => ScreenManager.Current
        is IntroSequence or GenderSelectScreen or TransitionScreen or MiniReportScreen or GenericScreen<ParentAuthenticationScreen>;

    private static void StartUpdatingTimer()
    {
        Stepper = new Service();
        Stepper.Tick += Update;
        Stepper.Deleted += static _ => Stepper = null;
    }

    private static void StopUpdatingTimer() => Stepper?.Delete();

    private static void Update()
    {
        if (TimerFinished())
            _quitting = new Coroutine(Quit);
    }

    private static IEnumerator Quit()
    {
        StopUpdatingTimer();
        var hold = new Transient("End of play");
        yield return WaitUntilQuittingIsPossible(hold);
        yield return EndPlayTimeSequence();
        hold.Delete();
    }

    /// <summary>Waits until the message interrupts nothing, and keeps the player idle from then on.</summary>
    /// <param name="hold">Its end lets the player go on.</param>
    private static IEnumerator WaitUntilQuittingIsPossible(Transient hold)
    {
        // Each frame checks everything again, because the child can accept another game while the coins of the last one are thrown, for example.
        while (ApplicationIsRunning() || PlayerIsAboutToSwitchAreas() || PlayerIsInDialogue() || PlayerIsInActivity()
            || RewardCoinsOrItemSequence.IsRunning || PlayerIsInNonTimeoutScreen() || IsLauncherCutscenePlaying())
            yield return null;

        // In the next frame, the child could already accept a game. It would lie over the message, which could then not be closed.
        StopPlayerAndCloseQuestion(hold);
        while (IsLauncherCutscenePlaying())
            yield return null;
    }

    /// <summary>Ends what the player is about to do, and ignores further taps on the world until a transient ends.</summary>
    private static void StopPlayerAndCloseQuestion(Transient hold)
    {
        var player = GameWorldRuntime.Player.Controller;
        player.InteractBlockers.Add(hold);
        player.StopMoving();
        player.CancelCurrentInteraction();
        YesNoPrompt.Current?.Delete();
    }

    /// <summary>Returns whether a launcher's cutscene leads to its question, or plays the ending after which an accepted activity begins.</summary>
    private static bool IsLauncherCutscenePlaying() => ActivityLauncherSequence.Current != null && YesNoPrompt.Current == null;

    private static IEnumerator EndPlayTimeSequence()
    {
        while (true)
        {
            yield return ShowPlayTimeOverPopup();
            CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
            var report = DisplayMiniReportScreen();
            yield return report;
            if (report.Value == MiniReportScreen.MiniReportScreenResult.ToParentDashboard)
            {
                new RestartApplication().Perform(logout: false);
                yield break;
            }

            var minutes = ParentAuthenticationScreen.AuthenticateAndGetTime();
            yield return minutes;
            TimeExtensionResult?.SetValue(minutes.Value);
            CommonUI.SetVisible(CommonUI.DisplayMode.Main);
            if (minutes.Value == 0)
                continue;
            StartGameMode(Mode, TimeSpan.FromMinutes(minutes.Value));
            yield break;
        }
    }

    private static Transient ShowPlayTimeOverPopup() =>
        GenericPopup.Show("", Strings.HomePlay.PlayTimeOver, forcedDesign: null, forceOnTop: true);

    private static Future<MiniReportScreen.MiniReportScreenResult> DisplayMiniReportScreen()
    {
        var result = new Future<MiniReportScreen.MiniReportScreenResult>();
        var report = ScreenManager.Overlay(MiniReportScreen.Create(timeExpired: true));
        CommonUI.BlockMainControlsDuring(report);
        report.Deleted += _ => result.SetValue(report.Result);
        return result;
    }
}
