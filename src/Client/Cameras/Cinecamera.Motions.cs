using System;
using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Cinecameras;

// Shakes, pulses and animations.
public sealed partial class Cinecamera
{
    /// <summary>The name of the tweens for shakes and pulses.</summary>
    private const string MotionName = "Camera motion";

    /// <summary>The change of the field of view in a pulse, in degrees.</summary>
    private const float PulseDepth = 0.75f;

    /// <summary>The duration of each half of a pulse, in seconds.</summary>
    private const float PulseTime = 0.05f;

    /// <summary>The current shake or pulse.</summary>
    private Coroutine? _screenShakeCoro;

    private Coroutine? _cameraAnimationCoro;

    /// <summary>The distance of a shake from the camera's position, in metres.</summary>
    [EditorField]
    public static float ShakeAmount { get; set; } = 0.01f;

    [EditorField]
    public static int ShakeCount { get; set; } = 10;

    /// <summary>The duration of one shake there and back, in seconds.</summary>
    [EditorField]
    public static float TimePerShake { get; set; } = 0.005f;

    [EditorField]
    public static Glidex.EaseType ShakeEaseType { get; set; } = Glidex.EaseType.easeInOutBounce;

    /// <summary>Shakes the camera. Arguments that are null have their default values.</summary>
    public Coroutine ScreenShake(float? shakeAmount = null, int? shakeCount = null, float? timePerShake = null, bool vibrateDevice = false)
    {
        ClearMoveTweens();
        if (vibrateDevice)
            VibrateDevice();
        _screenShakeCoro = NewCoroutine(() => Shake(shakeAmount ?? ShakeAmount, shakeCount ?? ShakeCount, timePerShake ?? TimePerShake));
        _screenShakeCoro.Deleted += _ => Glidex.StopByName(SceneObject, MotionName);
        return _screenShakeCoro;
    }

    /// <summary>Zooms in and out again briefly.</summary>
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

    /// <summary>Not used at present.</summary>
    public bool ScreenIsShaking() => _screenShakeCoro is { IsDeleted: false };

    public void VibrateDevice()
    {
        if (!Application.IsEditor)
            Application.Vibrate();
    }

    public void ResetScreenPulse(float fovDefault) => FieldOfView = fovDefault;

    /// <summary>Ends the current shake or pulse.</summary>
    public void ClearMoveTweens() => _screenShakeCoro?.Delete();

    /// <summary>Plays an animation that moves the camera. Controllers do not move it until the animation has ended.</summary>
    public Coroutine PlayAnimation(AnimatorAsset controller, Animation animation)
    {
        _cameraAnimationCoro?.Delete();
        _cameraAnimationCoro = NewCoroutine(() => Animate(controller, animation));
        return _cameraAnimationCoro;
    }

    /// <summary>Plays a camera animation. The last two arguments are not used.</summary>
    public Coroutine PlayAnimation(AnimatorAsset controller, Animation animation, bool revert, Scope replacementScope) =>
        PlayAnimation(controller, animation);

    /// <summary>Stops the current animation. The camera stays where the animation has moved it.</summary>
    /// <param name="preserveLocation">Not used.</param>
    public void StopAnimations(bool preserveLocation)
    {
        _cameraAnimationCoro?.Delete();
        if (!Animator.Exists())
            return;
        Animator.Enabled = false;
        Animator.Controller = null;
    }

    public void RemoveAnimator()
    {
        StopAnimations(preserveLocation: true);
        if (Animator.Exists())
            Animator.Destroy();
        Animator = null;
    }

    private static bool IsPlayingOrStarting(Animator animator, Animation animation) =>
        AnimationUtility.CurrentStateIs(animator, animation) ? animator.State().NormalizedTime < 1 : AnimationUtility.NextStateIs(animator, animation);

    // Tweens run after the camera's controller, so they override the position that it has set.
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
        var animator = SceneObject.Get<Animator>() ?? SceneObject.Add<Animator>();
        Animator = animator;
        animator.Enabled = true;
        animator.Speed = 1;
        animator.Controller = controller;
        AnimationUtility.Play(animator, animation);
        do
            yield return null;
        while (animator.Exists() && IsPlayingOrStarting(animator, animation));
    }
}
