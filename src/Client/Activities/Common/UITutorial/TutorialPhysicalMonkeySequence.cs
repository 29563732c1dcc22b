/*
 * Runs a tutorial step whose tutor is a world object, not part of the canvas. The inherited main
 * routine calls Await, which returns at once, then Begin, which hides the common UI and places the
 * tutor; subclasses supply his position, entrance and exit. Speech goes through MonkeySpeaks,
 * which hands each line to Play. End does nothing, because Cleanup removes the tutor and restores
 * the UI.
 */
using System.Collections;
using System.Collections.Generic;
using Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens.Common;
using Client.Screens.Fitting;
using Tech.Engine;

namespace Client.Activities.Common.UITutorial;

/// <summary>A step in which the tutor stands in the world and speaks from there.</summary>
public abstract class TutorialPhysicalMonkeySequence(UITutorialSpots tutorial) : TutorialSequence(tutorial)
{
    /// <summary>
    /// Null until Begin has run, so Cleanup leaves the UI alone if the step is killed while still
    /// waiting.
    /// </summary>
    private CommonUI.DisplayMode? _displayMode;

    public Monkey PhysicalMonkey { get; } = new(tutorial.Scope);

    protected abstract RuntimeObject MonkeyInitialPosition { get; }

    /// <summary>
    /// The tutorial calls this when the step's coroutine is deleted, so it also runs after
    /// KillSequence, which skips End.
    /// </summary>
    public override void Cleanup()
    {
        PhysicalMonkey.Delete();
        // The common UI would cover the fitting room.
        if (_displayMode is { } mode && !ScreenManager.Owns<FittingScreen>())
            CommonUI.SetVisible(mode);
    }

    protected override IEnumerator Await()
    {
        yield break;
    }

    protected override IEnumerator Begin()
    {
        // Must be read before the UI is hidden; otherwise Cleanup would restore HIDDEN.
        _displayMode = CommonUI.CurrentDisplayMode;
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        PhysicalMonkey.Instantiate(MonkeyInitialPosition);
        PhysicalMonkey.ActorController.SetAsStatic();
        yield break;
    }

    protected override IEnumerator End()
    {
        yield break;
    }

    protected abstract IEnumerator MonkeyEnters();

    protected abstract IEnumerator MonkeyExits();

    /// <summary>Not used at present.</summary>
    protected IEnumerator PlayMonkeyTutorials(List<MonkeyScriptData> scriptData, int[] ids, bool monkeyExits = true)
    {
        yield return MonkeyEnters();
        yield return MonkeySpeaks(scriptData, ids);
        if (monkeyExits)
            yield return MonkeyExits();
    }

    protected IEnumerator MonkeySpeaks(List<MonkeyScriptData> scriptData, params int[] ids)
    {
        for (var i = 0; i < ids.Length; i++)
        {
            // Pauses fall only between lines: three ids give two pauses, one id gives none.
            if (i > 0)
                yield return TutorVoice.PauseMilliseconds;
            yield return Play(scriptData.Line(ids[i]));
        }
    }

    protected IEnumerator Play(MonkeyScriptData line)
    {
        PhysicalMonkey.PlayAnimation(new Animation(line.Animation), crossfadeDuration: Actor.UsualCrossfadeSeconds);
        var animator = PhysicalMonkey.ActorController.Animator;
        if (TutorVoice.Say(line, Tutorial.Scope) is { } voice)
        {
            animator.SpeakWhile(voice);
            yield return voice;
        }
        else
        {
            // Without a voice there is nothing to wait for, so the length of the animation sets
            // the duration of the line.
            yield return AnimationUtility.GetAnimationLength(animator, line.Animation);
        }

        PhysicalMonkey.PlayAnimation(MonkeyControllerAnimations.BedroomIdle, crossfadeDuration: Actor.UsualCrossfadeSeconds);
    }
}
