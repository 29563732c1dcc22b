using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>A yo-yo with its string. The yo-yo's own animator has a state for each yo-yo animation of a student, with the same name.</summary>
public sealed class Yoyo(Scope scope) : StudentToy(scope)
{
    /// <summary>The radius of the disc, which keeps it above the ground, in metres.</summary>
    private const float Radius = 0.085f;

    private Transform _disc = null!;
    private LineRenderer _string = null!;

    public override object PrefabKey => Assets.Common.Physicals_.Yoyo.Yoyo;

    public Animator Animator { get; private set; } = null!;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Animator = SceneObject.Get<Animator>()!;
        _disc = SceneObject.Require("Disc").Transform;
        _string = SceneObject.Get<LineRenderer>()!;
        _string.Points = new Vector3[2];
    }

    protected override void Pose(StateInfo state)
    {
        // The yo-yo hangs vertically, however the hand is rotated.
        Rotation = Student.Rotation;
        var disc = _disc.Position;
        _disc.Position = disc with { Y = Math.Max(disc.Y, Student.Position.Y + Radius) };
        _string.Points[0] = Position;
        _string.Points[1] = _disc.Position;
    }
}
