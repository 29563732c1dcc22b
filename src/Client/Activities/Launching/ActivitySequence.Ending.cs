using System.Collections;
using Client.Account;
using Client.Activities;
using Client.Areas.Transitions;
using Client.Physicals;
using Client.Sequences.GrowthMindset;
using Client.Sequences.RewardCoinsOrItem;
using Client.Sequences.RewardSticker;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Entities.ActivityLauncher;

// The end of an activity, with its rewards or because somebody quits.
public sealed partial class ActivitySequence
{
    private Transition? _exitTransition;

    /// <summary>Whether somebody has ended the activity early.</summary>
    public bool IsQuiting { get; private set; }

    /// <summary>Whether the activity is leaving the screen, or has left it.</summary>
    public bool IsExiting => _phase >= Phase.Exiting;

    /// <summary>The second part of the activity's own exit transition, which uncovers the screen; null if it has not begun. Not used at present.</summary>
    public Transient? ExitingTransitionFinish { get; private set; }

    /// <summary>Whether a completed activity earns coins, which only free play in the world does.</summary>
    public static bool ShouldRunRewardSequence() => BaseGame.Instance != null && WrenfoldApp.IsWorld && GameManager.Mode == GameMode.FreePlay;

    /// <summary>Ends the activity at any time, also before it has started. Once it has ended, it is no longer the activity manager's current one.</summary>
    public void Quit()
    {
        GlobalScope.Instance!.NewCoroutine(QuitAndWait);
        ActivityManager.FireActivityMainLoopRunFinished(this);
    }

    public IEnumerator QuitAndWait()
    {
        if (IsQuiting || IsExiting)
            yield break;
        IsQuiting = true;
        Report(InteractiveWorldObserver.Action.QuitActivity);
        if (StartExitTransition() is { } covering)
            yield return covering;
        if (!IsExiting)
            yield return HasStarted ? QuitRun() : QuitBeforeStart();
    }

    /// <summary>Leaves the activity and removes its screen.</summary>
    public void Finish()
    {
        if (!IsExiting)
            _ = new Coroutine(FinishActivity); // It has no owner, because it outlives the sequence.
    }

    private IEnumerator QuitBeforeStart()
    {
        SetReady();
        if (!MainLoop.IsDeleted)
        {
            yield return MainLoop.Loading;
            yield return MainLoop.Cleanup();
        }

        // The enter transition ends when the activity runs. An activity that never runs has to end it here.
        yield return EnteringTransitionStart;
        _enterTransition?.Finish();
        Finish();
        yield return this;
    }

    private IEnumerator QuitRun()
    {
        StopRun();
        KillWowMoment();
        KillTutorial();
        yield return this;
    }

    private IEnumerator EndRun()
    {
        _phase = Phase.Celebrating;
        KillTutorial();
        _backgroundMusic?.Delete();
        _backgroundMusic = null;
        if (!IsTeacherPlatformActivity)
        {
            // Quitting during the celebration finishes its current step and skips the others.
            var steps = Celebrate();
            while (!IsQuiting && steps.MoveNext())
                yield return steps.Current;
        }

        Finish();
    }

    private IEnumerator Celebrate()
    {
        MainLoop.DeleteAllPhysicals(excludeSpecificPhysicals: true);
        yield return WowMoment.RunWowSequence();
        yield return WowMoment.Cleanup();
        yield return RewardStickerSequence.TryRun(this);
        if (ActivitySequenceConfig.GrowthMindsetSequenceEnabled && MainLoop.DisplayGMSequenceOnExit)
            yield return GrowthMindsetSequence.TryRun(EffortTracker?.OverallEffort ?? false);
        yield return StartExitTransition();
        ActivityManager.FireActivityMainLoopRunFinished(this);
        yield return WalkPlayerBack();
    }

    private IEnumerator WalkPlayerBack()
    {
        if (_player == null)
            yield break;
        _player.PlayAnimation(ActorAnimations.Default, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        if (MainLoop.PlayerReturnToOriginalPositionOnComplete && _player.Controller.OnNavMesh)
            yield return _player.Controller.WalkToWorldPointUninterruptible(PlayerOriginalPosition);
    }

    /// <returns>A transient that ends when the screen is covered, or null if no transition is needed or one has already started.</returns>
    private Transient? StartExitTransition()
    {
        if (_exitTransition != null)
            return null;
        _exitTransition = _externalExitTransition ?? MainLoop.CreateExitTransition(GlobalScope.Instance!);
        return _exitTransition?.Start();
    }

    private IEnumerator FinishActivity()
    {
        _phase = Phase.Exiting;
        if (MainLoop.Completed)
        {
            Report(InteractiveWorldObserver.Action.CompleteActivity);
            Tutorial?.Complete();
        }

        yield return MainLoop.ExitActivity();
        LeaveScreen();
        if (HasStarted)
            ActivityManager.FireActivityFinished(this);
        ClearCurrentActivity();
        if (_externalExitTransition == null)
            ExitingTransitionFinish = _exitTransition?.Finish(true);
        if (MainLoop.Completed && ShouldRunRewardSequence())
            RewardCoinsOrItemSequence.TryRun(MainLoop.Result);
    }

    /// <summary>Removes the activity: returns the player and the camera to the world, and deletes this sequence with its assets.</summary>
    private void LeaveScreen()
    {
        if (MainLoop.DestroyActivityCameraAtFinish)
            MainLoop.DestroyActivityCamera();
        _phase = Phase.Gone;
        _player?.SetPlayerOutlineActive(true);
        if (MainLoop.PlayerReturnToOriginalPositionOnComplete)
            _player?.Controller.Warp(PlayerOriginalPosition, _player.Rotation);
        if (ScreenManager.Owns(this))
            ScreenManager.Remove(this);
        Delete();
        // The camera must follow the player, who has just been moved, before the transition uncovers the screen.
        GameCamera.Cinecamera?.StepIfRunning();
        ContentPack.ReleaseUnused();
    }

    // An event handler may have started the next activity already.
    private void ClearCurrentActivity()
    {
        if (ActivityManager.Instance?.Current == this)
            ActivityManager.Instance.Current = null;
    }
}
