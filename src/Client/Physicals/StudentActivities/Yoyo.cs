using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>A yo-yo on its string. Its animator has a state of the same name for each yo-yo move of a child.</summary>
public sealed class Yoyo(Scope scope) : StudentToy(scope)
{
    /// <summary>Keeps it out of the ground, in metres.</summary>
    private const float Radius = 0.08f;

    private Transform _disc = null!;
    private LineRenderer _string = null!;

    public override object PrefabKey => Assets.Common.Physicals_.Yoyo.Yoyo;

    public Animator Animator { get; private set; } = null!;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Animator = SceneObject.Get<Animator>()!;
        _disc = SceneObject.Find("Disc")!.Transform;
        _string = SceneObject.Get<LineRenderer>()!;
        _string.Points = new Vector3[2];
    }

    protected override void Pose(StateInfo state)
    {
        // It hangs straight down, however the hand turns.
        Rotation = Student.Rotation;
        var disc = _disc.Position;
        _disc.Position = disc with { Y = Math.Max(disc.Y, Student.Position.Y + Radius) };
        _string.Points[0] = Position;
        _string.Points[1] = _disc.Position;
    }
}
