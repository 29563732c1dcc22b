using System;
using System.Numerics;
using GameEngine;

namespace Client.UIs;

/// <summary>Makes an object slowly grow and shrink, to attract attention to it.</summary>
public sealed class Breathing : ScriptComponent
{
    private float _seconds;

    /// <summary>The fraction by which the object grows and shrinks.</summary>
    public float Depth { get; set; } = 0.08f;

    public float SecondsPerBreath { get; set; } = 0.9f;

    protected override void EachFrame()
    {
        _seconds = (_seconds + Clock.Delta) % SecondsPerBreath;
        Transform.LocalScale = new Vector3(1 + Depth * MathF.Sin(_seconds / SecondsPerBreath * MathF.Tau));
    }
}
