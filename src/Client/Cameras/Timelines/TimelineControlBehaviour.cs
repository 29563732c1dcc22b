/*
 * Runs a tap prompt inside a timeline clip. Depending on PromptLocation, Prompt is called when the
 * clip starts, when it ends or in each of its frames, and it may pause the timeline or send it
 * back to the clip's start. A tap leads to OnPromptComplete, which first cancels the prompt and
 * then resumes, ends or moves the timeline. CancelPrompt also runs on a timeout, on a jump out of
 * the clip, and when the graph starts or the playable is removed. OnBehaviourEnd decides whether
 * the clip repeats, using the loop count and the prompt state.
 */
using System.Collections;
using System.Linq;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TimelineExtensions;

/// <summary>Shows the button of a <see cref="TimelineControlClip"/>, and controls the timeline before and after it is tapped. Not used at present.</summary>
public sealed class TimelineControlBehaviour : ImprovedTimelineBehaviour
{
    private int _loopCount;
    private int _promptCount;
    private bool _isPrompting;
    /// <summary>
    /// Stays true after the tap, unlike _isPrompting. When the clip loops under an End prompt and
    /// the player has tapped, the next end finds this set, clears it and lets the timeline go on
    /// instead of prompting again.
    /// </summary>
    private bool _hasBeenPrompted;
    private float _idleSeconds;

    public UiButton? PromptButton { get; set; }

    public PromptAction ActionAfterPrompt { get; set; }

    public PromptIdle IdleDuringPrompt { get; set; }

    public PromptLocation PromptLocation { get; set; }

    /// <inheritdoc cref="TimelineControlClip.MaxTriggerCount"/>
    public int MaxTriggerCount { get; set; }

    /// <inheritdoc cref="TimelineControlClip.TriggerPromptAfterLoopCount"/>
    public int TriggerPromptAfterLoopCount { get; set; }

    public bool ShouldShowFadeDuringSkip { get; set; }

    /// <summary>The duration of the whole fade, in seconds.</summary>
    public float TotalFadeDuration { get; set; } = 0.4f;

    public Color FadeColour { get; set; } = Color.White;

    /// <summary>The seconds that the button is shown while the timeline continues; 0 shows it until the clip ends.</summary>
    public float IdleDuration { get; set; }

    /// <summary>
    /// With TriggerPromptAfterLoopCount at 2, the first two ends raise the count to 1 and 2 and
    /// jump back, and Prompt refuses until then. The third pass can show the button.
    /// </summary>
    private bool MustLoopFirst => _loopCount < TriggerPromptAfterLoopCount;

    public override void GraphStarted(Playable playable)
    {
        CancelPrompt();
        _promptCount = 0;
        _loopCount = 0;
    }

    public override void Removed(Playable playable) => CancelPrompt();

    public override void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
        // Continuing after a pause is not a new entry into the clip. Without this check, the tap
        // that ends a Pause prompt could bring the button straight back.
        if (PromptLocation == PromptLocation.Start && !info.Resumed)
            Prompt(playable);
    }

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        base.ProcessFrame(playable, info, playerData);
        if (_isPrompting && IdleDuringPrompt == PromptIdle.None && IdleDuration > 0)
        {
            _idleSeconds += Transient.DeltaTimeSeconds;
            if (_idleSeconds >= IdleDuration)
                CancelPrompt();
        }

        if (PromptLocation == PromptLocation.Any)
            Prompt(playable);
    }

    public override void OnBehaviourEnd(Playable playable, FrameInfo info)
    {
        // The order matters: required repeats come first, then a prompt that is still open, and
        // only then a new End prompt.
        if (MustLoopFirst)
        {
            _loopCount++;
            Jump(playable, SkipLocation.Start);
        }
        else if (_isPrompting && IdleDuringPrompt == PromptIdle.Loop)
        {
            Jump(playable, SkipLocation.Start);
        }
        else if (_isPrompting && IdleDuringPrompt == PromptIdle.None)
        {
            CancelPrompt();
        }
        else if (PromptLocation == PromptLocation.End && !_hasBeenPrompted)
        {
            Prompt(playable);
        }
        else
        {
            _hasBeenPrompted = false;
        }
    }

    public void Prompt(Playable playable)
    {
        // With a limit of 1, the first call passes at count 0 and raises it to 1, and later calls
        // are refused until GraphStarted resets the count.
        var isUsedUp = MaxTriggerCount != 0 && _promptCount >= MaxTriggerCount;
        if (_isPrompting || MustLoopFirst || isUsedUp)
            return;
        _isPrompting = true;
        _hasBeenPrompted = true;
        _promptCount++;
        _idleSeconds = 0;
        if (IdleDuringPrompt == PromptIdle.Pause)
            playable.GetBasePlayable().IsPaused = true;
        else if (IdleDuringPrompt == PromptIdle.Loop && PromptLocation == PromptLocation.End)
            Jump(playable, SkipLocation.Start);
        if (!PromptButton.Exists())
            return;
        PromptButton.SceneObject.Active = true;
        // Handlers of an earlier prompt are removed first, so that one tap completes the prompt
        // once.
        PromptButton.ClearClicked();
        PromptButton.Clicked += () => OnPromptComplete(playable);
        TimelineSkipBehaviour.PostScrub += CancelIfOutside;
    }

    public void CancelPrompt()
    {
        _isPrompting = false;
        // The event is static and would keep this behaviour reachable, so it is left even if the
        // button no longer exists. Removing a handler that was not added does nothing, so this can
        // be called without an open prompt.
        TimelineSkipBehaviour.PostScrub -= CancelIfOutside;
        if (!PromptButton.Exists())
            return;
        PromptButton.ClearClicked();
        PromptButton.SceneObject.Active = false;
    }

    public void OnPromptComplete(Playable playable)
    {
        CancelPrompt();
        var root = playable.GetBasePlayable();
        if (IdleDuringPrompt == PromptIdle.Pause)
            root.IsPaused = false;
        if (ActionAfterPrompt == PromptAction.EndTimeline)
            root.IsDone = true;
        if (ActionAfterPrompt is not (PromptAction.ScrubToEnd or PromptAction.ScrubToStart))
            return;
        var location = ActionAfterPrompt == PromptAction.ScrubToEnd ? SkipLocation.End : SkipLocation.Start;
        if (ShouldShowFadeDuringSkip)
            _ = new Coroutine(() => JumpBehindFade(playable, location));
        else
            Jump(playable, location);
    }

    private static UiImage CreateFadeImage(Scene scene)
    {
        var canvas = scene.Roots.Select(static root => root.Get<UiCanvas>()).FirstOrDefault(static found => found != null)
            ?? GameCanvas.CreateCanvas(RuntimeInstance.Runtime!, scene);
        var fade = new SceneObject("WhiteFade");
        fade.Transform.SetParent(canvas.Transform, keepWorld: false);
        var rect = fade.Add<UiRect>();
        rect.FillToParent();
        return fade.Add<UiImage>();
    }

    private void Jump(Playable playable, SkipLocation location) => TimelineSkipBehaviour.Skip(location, playable, Clip!);

    private void CancelIfOutside(double time)
    {
        // Both ends count as inside, because a looping jump lands exactly on the start and must
        // keep the button. For a clip from 4 to 6 seconds, a jump to 4 keeps it and a jump to 7
        // cancels it.
        if (IsOwnJump && (time < Clip!.Start || time > Clip.End))
            CancelPrompt();
    }

    private IEnumerator JumpBehindFade(Playable playable, SkipLocation location)
    {
        // At the default 0.4 seconds, the image takes 0.2 to cover the picture and 0.2 to clear,
        // with the jump hidden in between.
        var half = TotalFadeDuration / 2;
        var fade = CreateFadeImage(playable.GetDirector().SceneObject.Scene!);
        fade.Color = FadeColour;
        fade.FadeAlpha(0, 0);
        fade.FadeAlpha(1, half);
        yield return half;
        // The timeline may have been destroyed during the wait.
        if (playable.IsValid)
            Jump(playable, location);
        if (fade.Exists())
            fade.FadeAlpha(0, half);
        yield return half;
        fade.SceneObject.Destroy();
    }
}
