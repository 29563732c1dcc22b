using System;
using System.Collections;
using Client.Activities.CustomAreas;
using Client.Layouts.Activities.Common.UITutorial.MonkeyTutorial;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;
using Moves = Client.Animations.World.Physicals.Actors.Monkey.MonkeyController.MonkeyControllerAnimations;
using ParameterValue = Client.Activities.Common.UITutorial.MonkeyScriptData.ParameterValue;

namespace Client.Activities.Common.UITutorial;

/// <summary>The tutor as an overlay in front of an activity: he comes in from the left or from below, speaks, and leaves.</summary>
public sealed class MonkeyTutorial(Scope scope) : Physical(scope)
{
    private MonkeyTutorialLayout _layout = null!;
    private MonkeyPos _place;
    private bool _isOnStage;

    public enum MonkeyPos
    {
        Left,
        Bottom,
    }

    /// <summary>The voice event of the line that is being spoken, or was spoken last.</summary>
    public FMODEvent? CurrentFMODEvent { get; private set; }

    public Animator MonkeyAnimator => ByPlace(_layout.LeftMonkeyAnimator, _layout.BottomMonkeyAnimator);

    public override object PrefabKey => Assets.Activities.Common.UITutorial.MonkeyTutorial;

    public override bool CanvasObject => true;

    /// <summary>Sets a parameter of a voice event to its current value in the game, if it has one.</summary>
    public static void SetFMODEventParam(FMODEvent voice, Pair<FMODEventParameter, ParameterValue> pair)
    {
        var activity = ActivityManager.Instance?.Current?.MainLoop;
        var value = pair.B switch
        {
            ParameterValue.ActivityNPCGender => activity?.StudentNPC?.VoiceGender,
            ParameterValue.PlayerGender => GameWorldRuntime.PlayerOrNull?.VoiceGender,
            ParameterValue.ActivityVariation => (activity as ICustomAreaActivity)?.SelectedAreaDetail.FMODVariantParam,
            _ => null,
        };
        if (value is { } number)
            voice.SetFloat(pair.A, number);
    }

    public void SetMonkeyPos(MonkeyPos pos)
    {
        _place = pos;
        _layout.Left.Active = _isOnStage && pos == MonkeyPos.Left;
        _layout.Bottom.Active = _isOnStage && pos == MonkeyPos.Bottom;
    }

    /// <summary>Moves the tutor to the place for which an animation was made.</summary>
    public void SetMonkeyPos(Animation animation) =>
        SetMonkeyPos(animation.Name.Contains(nameof(MonkeyPos.Bottom), StringComparison.Ordinal) ? MonkeyPos.Bottom : MonkeyPos.Left);

    public IEnumerator Enter()
    {
        SetOnStage(true);
        // A cross-fade from his idle pose would show him in his place before he comes in.
        AnimationUtility.Play(MonkeyAnimator, ByPlace(Moves.OverlayLeftEnter, Moves.OverlayBottomEnter));
        yield return AnimationUtility.GetCurrentClipLengthSeconds(MonkeyAnimator);
        Rest();
    }

    public IEnumerator Play(MonkeyScriptData line)
    {
        var move = new Animation(line.Animation);
        SetMonkeyPos(move);
        var lengthMs = Act(move);
        if (TutorVoice.Say(line, Scope) is { } voice)
        {
            CurrentFMODEvent = SetDependant(voice);
            MonkeyAnimator.SpeakWhile(voice);
            yield return voice;
        }
        else
        {
            yield return lengthMs;
        }

        Rest();
    }

    public IEnumerator Exit()
    {
        yield return Act(ByPlace(Moves.OverlayLeftExit, Moves.OverlayBottomExit));
        SetOnStage(false);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new MonkeyTutorialLayout(SceneObject);
        var isBoy = GameWorldRuntime.PlayerOrNull is { } player ? player.Data.Gender == Gender.Boy : Rand.NextBool(0.5f);
        _layout.LeftMonkeyBoyMesh.Active = isBoy;
        _layout.LeftMonkeyGirlMesh.Active = !isBoy;
        _layout.BottomMonkeyBoyMesh.Active = isBoy;
        _layout.BottomMonkeyGirlMesh.Active = !isBoy;
        SetMonkeyPos(MonkeyPos.Left);
    }

    private T ByPlace<T>(T left, T bottom) => _place == MonkeyPos.Left ? left : bottom;

    private void SetOnStage(bool isOnStage)
    {
        _isOnStage = isOnStage;
        SetMonkeyPos(_place);
    }

    private void Rest() => Act(ByPlace(Moves.OverlayLeftIdlePause, Moves.OverlayBottomIdle));

    /// <returns>The length of the move in milliseconds.</returns>
    private int Act(Animation move) => MonkeyAnimator.PlayTimed(move, AnimationUtility.UsualCrossfadeShare);
}
