using System;
using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Cinecameras;

/// <summary>What a shot does by itself: it shakes, pulses or plays an animation.</summary>
public sealed partial class Cinecamera
{
    /// <summary>The name of the tweens that shake and pulse.</summary>
    private const string MotionName = "Camera motion";

    /// <summary>How many degrees a pulse zooms in.</summary>
    private const float PulseDepth = 0.75f;

    /// <summary>In seconds, each way.</summary>
    private const float PulseTime = 0.05f;

    /// <summary>The shake or the pulse that runs.</summary>
    private Coroutine? _screenShakeCoro;
    private Coroutine? _cameraAnimationCoro;

    /// <summary>In metres.</summary>
    [EditorField]
    public static float ShakeAmount { get; set; } = 0.01f;

    [EditorField]
    public static int ShakeCount { get; set; } = 10;

    /// <summary>In seconds, there and back.</summary>
    [EditorField]
    public static float TimePerShake { get; set; } = 0.005f;

    [EditorField]
    public static Glidex.EaseType ShakeEaseType { get; set; } = Glidex.EaseType.easeInOutBounce;

    /// <summary>Shakes the picture; what is null is as usual.</summary>
    public Coroutine ScreenShake(float? shakeAmount = null, int? shakeCount = null, float? timePerShake = null, bool vibrateDevice = false)
    {
        ClearMoveTweens();
        if (vibrateDevice)
            VibrateDevice();
        _screenShakeCoro = NewCoroutine(() => Shake(shakeAmount ?? ShakeAmount, shakeCount ?? ShakeCount, timePerShake ?? TimePerShake));
        _screenShakeCoro.Deleted += _ => Glidex.StopByName(SceneObject, MotionName);
        return _screenShakeCoro;
    }

    /// <summary>Zooms in and out again, like a heartbeat.</summary>
    public Coroutine ScreenPulse()
    {
        ClearMoveTweens();
        var fieldOfView = FieldOfView;
        _screenShakeCoro = NewCoroutine(() => Pulse(fieldOfView));
        _screenShakeCoro.Deleted += _ =>
        {
            Glidex.StopByName(SceneObject, MotionName);
            ResetScreenPulse(fieldOfView);
        };
        return _screenShakeCoro;
    }

    public bool ScreenIsShaking() => _screenShakeCoro is { IsDeleted: false };

    public void VibrateDevice()
    {
        if (!Application.IsEditor)
            Application.Vibrate();
    }

    public void ResetScreenPulse(float fovDefault) => FieldOfView = fovDefault;

    /// <summary>Ends a shake or a pulse.</summary>
    public void ClearMoveTweens() => _screenShakeCoro?.Delete();

    /// <summary>Lets an animation move the camera. Nothing else places it until the animation has played to its end.</summary>
    public Coroutine PlayAnimation(AnimatorAsset controller, Animation animation)
    {
        _cameraAnimationCoro?.Delete();
        return _cameraAnimationCoro = NewCoroutine(() => Animate(controller, animation));
    }

    /// <summary>Plays a camera animation. The last two arguments are not used.</summary>
    public Coroutine PlayAnimation(AnimatorAsset controller, Animation animation, bool revert, Scope replacementScope) =>
        PlayAnimation(controller, animation);

    /// <param name="preserveLocation">Whether the camera stays where the animation has left it.</param>
    public void StopAnimations(bool preserveLocation)
    {
        _cameraAnimationCoro?.Delete();
        if (!Animator.Exists())
            return;
        var position = Position;
        var rotation = Rotation;
        var fieldOfView = FieldOfView;
        Animator.Enabled = false;
        Animator.Controller = null;
        if (preserveLocation)
        {
            Position = position;
            Rotation = rotation;
            FieldOfView = fieldOfView;
        }
    }

    public void RemoveAnimator()
    {
        StopAnimations(preserveLocation: true);
        if (Animator.Exists())
            Animator.Destroy();
        Animator = null;
    }

    // The tweens run after the camera has been placed, so they win.
    private IEnumerator Shake(float amount, int count, float time)
    {
        var origin = Position;
        for (var i = 0; i < count; i++)
        {
            var (x, y) = MathF.SinCos(Rand.NextFloat(MathF.Tau));
            var aside = Vector3.Transform(new Vector3(x, y, 0), Rotation);
            yield return MoveTo(origin + amount * aside, time * 0.5f);
            yield return MoveTo(origin, time * 0.5f);
        }
    }

    private GlidexTransient MoveTo(Vector3 position, float time) => Glidex.MoveTo(SceneObject, Glidex.Hash(
        "name", MotionName,
        "position", position,
        "time", time,
        "easetype", ShakeEaseType,
        "islocal", false));

    private IEnumerator Pulse(float fieldOfView)
    {
        yield return Zoom(fieldOfView, fieldOfView - PulseDepth, Glidex.EaseType.easeOutQuad);
        yield return Zoom(fieldOfView - PulseDepth, fieldOfView, Glidex.EaseType.easeInOutQuad);
    }

    private GlidexTransient Zoom(float from, float to, Glidex.EaseType easeType) => Glidex.ValueTo(SceneObject, Glidex.Hash(
        "name", MotionName,
        "from", from,
        "to", to,
        "time", PulseTime,
        "easetype", easeType,
        "onupdate", (Action<object?>)(value => FieldOfView = (float)value!)));

    private IEnumerator Animate(AnimatorAsset controller, Animation animation)
    {
        var animator = Animator = SceneObject.Get<Animator>() ?? SceneObject.Add<Animator>();
        animator.Enabled = true;
        animator.Speed = 1;
        animator.Controller = controller;
        AnimationUtility.Play(animator, animation);
        do
            yield return null;
        while (animator.Exists() && IsOnItsWay(animator, animation));
    }

    private static bool IsOnItsWay(Animator animator, Animation animation) =>
        AnimationUtility.CurrentStateIs(animator, animation) ? animator.State().Time < 1 : AnimationUtility.NextStateIs(animator, animation);
}
