using System;
using System.Numerics;
using GameEngine;

namespace Client.Activities.Activities2D;

/// <summary>Moves, rocks and scales an idle object slightly around its original position, rotation and size.</summary>
public sealed class Sway : ScriptComponent
{
    /// <summary>The phase between objects with successive ids, in radians. It is near the golden angle, which spreads the phases evenly.</summary>
    private const float PhaseStep = 2.4f;

    // Set by templates. The breath is a share of the size, and the seconds are the length of a cycle.
    private Vector2 _drift = Vector2.Zero;
    private float _degrees = 0;
    private float _breath = 0;
    private float _seconds = 3;

    private Vector3 _moved;
    private Quaternion _rotation;
    private Vector3 _scale;
    private float _phase;

    protected override void Begin()
    {
        _rotation = Transform.LocalRotation;
        _scale = Transform.LocalScale;

        // Different phases keep several objects from moving in step.
        _phase = Id * PhaseStep % MathF.Tau;
    }

    protected override void EachFrame()
    {
        _phase = (_phase + Clock.Delta / _seconds * MathF.Tau) % MathF.Tau;
        var (sin, cos) = MathF.SinCos(_phase);
        var moved = new Vector3(_drift * sin, 0);
        if (moved != _moved)
            Transform.LocalPosition += moved - _moved;
        _moved = moved;
        if (_degrees != 0)
            Transform.LocalRotation = _rotation * Rotations.FromEuler(0, 0, _degrees * cos);
        if (_breath != 0)
            Transform.LocalScale = _scale * (1 + _breath * sin);
    }
}
