using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>A footbag that a student kicks from one foot to the other.</summary>
public sealed class Hackysack(Scope scope) : StudentToy(scope)
{
    private const float Height = 0.62f;

    /// <summary>The point where the right foot meets the footbag, relative to the student.</summary>
    private static readonly Vector3 Foot = new(0.12f, 0.2f, 0.3f);

    public override object PrefabKey => Assets.Common.Physicals_.HackySack.HackySack;

    protected override void Pose(StateInfo state)
    {
        LocalPosition = Vector3.Zero;
        if (state.Is(Moves.HackysackEnter.Name))
        {
            // The student drops it in the last third of the animation.
            var fall = Math.Clamp(state.Time * 3 - 2, 0, 1);
            Position = Vector3.Lerp(Position, Student.Transform.PointToWorld(Foot), fall * fall);
        }
        else if (state.Is(Moves.Hackysack.Name))
        {
            var flight = state.Time * 2 % 1;
            var arc = 4 * flight * (1 - flight);
            Position = Student.Transform.PointToWorld(
                new Vector3(Foot.X * MathF.Cos(state.Time * MathF.Tau), Foot.Y + Height * arc, Foot.Z + 0.12f * arc));
            Rotation = Rotations.FromEuler(state.Time * 720, 0, 30);
        }
    }
}
