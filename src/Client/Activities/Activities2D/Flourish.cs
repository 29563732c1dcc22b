using System;
using System.Numerics;
using GameEngine;

namespace Client.Activities.Activities2D;

/// <summary>Plays short motions of an object, such as its arrival or its reaction to a touch. Each ends in the object's original scale and rotation.</summary>
public sealed class Flourish : ScriptComponent
{
    private const float Seconds = 0.42f;

    /// <summary>The angle by which an object rocks to each side at first.</summary>
    private const float ShakeDegrees = 14;

    private const float ShakeHalfSwings = 5;

    /// <summary>The amplitude of a bounce, as a share of the object's scale.</summary>
    private const float BounceScale = 0.26f;

    /// <summary>The scale at which an arrival begins. A transform can't be inverted at scale 0.</summary>
    private const float SmallestScale = 0.001f;

    // Set by templates.
    private bool _arrivesByItself = false;
    private float _delay = 0;

    private Motion _motion;
    private float _time;
    private Vector3 _scale;
    private Quaternion _rotation;

    private enum Motion
    {
        None,
        Arrive,
        Bounce,
        Shake,
    }

    /// <summary>Lets an object grow from nothing, slightly beyond its size and back.</summary>
    /// <param name="delay">In seconds.</param>
    public static void Arrive(SceneObject thing, float delay = 0) => On(thing).Play(Motion.Arrive, delay);

    /// <summary>Lets an object grow and shrink briefly, as a positive reaction.</summary>
    public static void Bounce(SceneObject thing) => On(thing).Play(Motion.Bounce, 0);

    /// <summary>Lets an object rock from side to side, for example after a wrong answer.</summary>
    public static void Shake(SceneObject thing) => On(thing).Play(Motion.Shake, 0);

    protected override void SwitchedOn()
    {
        if (_arrivesByItself)
            Play(Motion.Arrive, _delay);
    }

    protected override void SwitchedOff() => Rest();

    protected override void EachFrame()
    {
        if (_motion == Motion.None)
            return;
        _time += Clock.Delta;
        if (_time >= Seconds)
            Rest();
        else
            Show();
    }

    private static Flourish On(SceneObject thing) => thing.Get<Flourish>() ?? thing.Add<Flourish>();

    private void Play(Motion motion, float delay)
    {
        Rest();
        _motion = motion;
        _time = -delay;
        _scale = Transform.LocalScale;
        _rotation = Transform.LocalRotation;
        Show();
    }

    private void Show()
    {
        var share = MathF.Max(0, _time / Seconds);
        var rest = 1 - share;
        if (_motion == Motion.Shake)
            Transform.LocalRotation = _rotation * Rotations.FromEuler(0, 0, ShakeDegrees * rest * MathF.Sin(share * ShakeHalfSwings * MathF.PI));
        else if (_motion == Motion.Bounce)
            Transform.LocalScale = _scale * (1 + BounceScale * rest * MathF.Sin(share * 2 * MathF.PI));
        else
            Transform.LocalScale = _scale * MathF.Max(SmallestScale, Glidex.easeOutBack(0, 1, share));
    }

    private void Rest()
    {
        if (_motion == Motion.Shake)
            Transform.LocalRotation = _rotation;
        else if (_motion != Motion.None)
            Transform.LocalScale = _scale;
        _motion = Motion.None;
    }
}
