using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>A yo-yo: it runs down its string and up again, and in a trick it flies right round the hand.</summary>
public sealed class Yoyo(Scope scope) : StudentToy(scope)
{
    private const float Length = 0.36f;

    /// <summary>Keeps it out of the ground.</summary>
    private const float Radius = 0.08f;

    private Transform _disc = null!;
    private LineRenderer _string = null!;

    public override object PrefabKey => Assets.Common.Physicals_.Yoyo.Yoyo;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _disc = SceneObject.Find("Disc")!.Transform;
        _string = SceneObject.Get<LineRenderer>()!;
        _string.Points = new Vector3[2];
    }

    protected override void Pose(StateInfo state)
    {
        var share = state.Time % 1;
        var holder = Student.Transform;
        var away = Vector3.Zero;
        if (state.Is(Moves.YoyoLoop.Name))
        {
            away = -Vector3.UnitY * MathF.Sin(share * MathF.PI);
        }
        else if (state.Is(Moves.YoyoTrick.Name))
        {
            var (sin, cos) = MathF.SinCos(share * 2 * MathF.Tau);
            away = (holder.Forward * sin - Vector3.UnitY * cos + holder.Right * 0.3f) * Math.Min(1, 3 * MathF.Sin(share * MathF.PI));
        }

        var place = Position + away * Length;
        _disc.Position = place with { Y = Math.Max(place.Y, holder.Position.Y + Radius) };
        _disc.Rotation = holder.Rotation * Rotations.FromEuler(0, 50, 0) * Rotations.FromEuler(state.Time * 1440, 0, 0);
        _string.Points[0] = Position;
        _string.Points[1] = _disc.Position;
    }
}
