using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Inverse kinematics for an arm. An arm that is too short stretches, as the arms of toys do.</summary>
/// <param name="shoulder">The joint at which the arm begins.</param>
/// <param name="elbow">The joint at which it bends.</param>
/// <param name="hand">The joint that reaches the goal.</param>
public sealed class ArmReach(RigJoint shoulder, RigJoint elbow, RigJoint hand)
{
    private const float MaxStretch = 1.75f;

    /// <summary>The share of its length that an arm uses before it stretches.</summary>
    private const float ReachBeforeStretch = 0.98f;

    private static readonly BentLimb Arm = new(maxReach: 0.999f, foldedMargin: 0.01f);

    /// <summary>The direction of the right elbow: down, outwards and a little back.</summary>
    private static readonly Vector3 ElbowDirection = new(0.6f, -1, -0.25f);

    private readonly Vector3 _upperArm = elbow.Rest - shoulder.Rest;
    private readonly Vector3 _forearm = hand.Rest - elbow.Rest;

    /// <summary>The values of a pose that bring the hand to a goal, given in the space of the model's root.</summary>
    public IEnumerable<(string Part, Vector3 Value)> To(Vector3 goal)
    {
        var line = goal - shoulder.Rest;
        var upperLength = _upperArm.Length();
        var lowerLength = _forearm.Length();
        var stretch = Math.Clamp(line.Length() / ((upperLength + lowerLength) * ReachBeforeStretch), 1, MaxStretch);
        var side = MathF.Sign(_upperArm.X);
        var bend = ElbowDirection with { X = side * ElbowDirection.X };
        var (toElbow, toHand, _) = Arm.Reach(line, upperLength * stretch, lowerLength * stretch, bend);

        var shoulderAngles = AnglesTowards(toElbow, side);
        var toShoulderSpace = Quaternion.Conjugate(Rotations.FromEuler(shoulderAngles));
        yield return (shoulder.Name, shoulderAngles);
        yield return (elbow.Name, AnglesTowards(Vector3.Transform(toHand - toElbow, toShoulderSpace), side));
        yield return (elbow.Name + KeyPose.At, _upperArm * (stretch - 1));
        yield return (hand.Name + KeyPose.At, _forearm * (stretch - 1));
    }

    /// <summary>The yaw and roll in degrees that turn an outstretched arm in a direction, without twisting it.</summary>
    private static Vector3 AnglesTowards(Vector3 direction, int side)
    {
        direction = Vector3.Normalize(direction) * side;
        return new Vector3(0, MathF.Atan2(-direction.Z, direction.X), MathF.Asin(Math.Clamp(direction.Y, -1, 1))) * (180 / MathF.PI);
    }
}
