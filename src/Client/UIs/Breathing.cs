using System;
using System.Numerics;
using GameEngine;

namespace Client.UIs;

/// <summary>Lets a sign swell and shrink gently, so that the eye finds it.</summary>
public sealed class Breathing : ScriptComponent
{
    private float _seconds;

    /// <summary>The share by which it grows.</summary>
    public float Depth { get; set; } = 0.08f;

    public float SecondsPerBreath { get; set; } = 0.9f;

    protected override void EachFrame()
    {
        _seconds = (_seconds + Clock.Delta) % SecondsPerBreath;
        Transform.LocalScale = new Vector3(1 + Depth * MathF.Sin(_seconds / SecondsPerBreath * MathF.Tau));
    }
}
