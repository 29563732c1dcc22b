using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>A footbag that a student kicks from one foot to the other.</summary>
public sealed class Hackysack(Scope scope) : StudentToy(scope)
{
    /// <summary>The height of a kick above the foot, in metres.</summary>
    private const float Height = 0.62f;

    /// <summary>The distance by which a kick moves the footbag away from the student, in metres.</summary>
    private const float Reach = 0.12f;

    /// <summary>The rotation in one cycle of the animation, which has two kicks.</summary>
    private const float SpinDegrees = 720;

    private const float TiltDegrees = 30;

    /// <summary>The point where the right foot meets the footbag, relative to the student.</summary>
    private static readonly Vector3 Foot = new(0.12f, 0.2f, 0.3f);

    public override object PrefabKey => Assets.Common.Physicals_.HackySack.HackySack;

    protected override void Pose(StateInfo state)
    {
        LocalPosition = Vector3.Zero;
        if (state.Is(Moves.HackysackEnter.Name))
        {
            // The student drops it in the last third of the animation.
            var fall = Math.Clamp(state.NormalizedTime * 3 - 2, 0, 1);
            Position = Vector3.Lerp(Position, Student.Transform.PointToWorld(Foot), fall * fall);
        }
        else if (state.Is(Moves.Hackysack.Name))
        {
            var flight = state.NormalizedTime * 2 % 1;
            var arc = 4 * flight * (1 - flight);
            Position = Student.Transform.PointToWorld(
                new Vector3(Foot.X * MathF.Cos(state.NormalizedTime * MathF.Tau), Foot.Y + Height * arc, Foot.Z + Reach * arc));
            Rotation = Rotations.FromEuler(state.NormalizedTime * SpinDegrees, 0, TiltDegrees);
        }
    }
}
