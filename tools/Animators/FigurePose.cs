using System;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Calculates the transforms of all joints of a rig in a pose. Legs reach for their feet by inverse kinematics, and props stay in the hands.</summary>
public sealed class FigurePose
{
    private static readonly BentLimb Leg = new(maxReach: 0.9995f, foldedMargin: 0.0001f);

    private readonly Rig _rig;
    private readonly Vector3[] _positions;
    private readonly Quaternion[] _rotations;

    public FigurePose(Rig rig)
    {
        _rig = rig;
        _positions = new Vector3[rig.Joints.Count];
        _rotations = new Quaternion[rig.Joints.Count];
        LocalRotations = new Quaternion[rig.Joints.Count];
        LocalPositions = new Vector3[rig.Joints.Count];
    }

    /// <summary>The rotation of each joint relative to its parent.</summary>
    public Quaternion[] LocalRotations { get; }

    /// <summary>The position of each joint relative to its parent.</summary>
    public Vector3[] LocalPositions { get; }

    /// <summary>Moves all joints into a pose.</summary>
    /// <param name="valueOf">Returns the three numbers of a part of the pose, such as "armL" or "hips.at".</param>
    public void Apply(Func<string, Vector3> valueOf)
    {
        for (var i = 0; i < _rig.Joints.Count; i++)
        {
            var joint = _rig.Joints[i];
            SetLocal(i, _rig.RestBelowParent(i) + valueOf(joint.Name + KeyPose.At), Rotations.FromEuler(valueOf(joint.Name)));
        }

        foreach (var leg in _rig.Legs)
            PlaceLeg(leg, valueOf);
        foreach (var (follower, leader) in _rig.Followers)
            PlaceFollower(follower, leader, valueOf);
    }

    private void SetLocal(int joint, Vector3 position, Quaternion rotation)
    {
        LocalPositions[joint] = position;
        LocalRotations[joint] = rotation;
        var parent = _rig.Joints[joint].Parent;
        _positions[joint] = parent < 0 ? position : _positions[parent] + Vector3.Transform(position, _rotations[parent]);
        _rotations[joint] = parent < 0 ? rotation : _rotations[parent] * rotation;
    }

    private void SetInModel(int joint, Vector3 position, Quaternion rotation)
    {
        var parent = _rig.Joints[joint].Parent;
        var toParent = parent < 0 ? Quaternion.Identity : Quaternion.Conjugate(_rotations[parent]);
        var parentPosition = parent < 0 ? Vector3.Zero : _positions[parent];
        SetLocal(joint, Vector3.Transform(position - parentPosition, toParent), toParent * rotation);
    }

    /// <summary>Places a foot relative to the topmost joint, so that it stays on the ground while the hips move, and bends the leg to reach it.</summary>
    private void PlaceLeg(RigLeg leg, Func<string, Vector3> valueOf)
    {
        var joints = _rig.Joints;
        var foot = joints[leg.Foot];
        var footRotation = _rotations[leg.Body] * Rotations.FromEuler(valueOf(foot.Name));
        var goal = _positions[leg.Body] + Vector3.Transform(foot.Rest + valueOf(foot.Name + KeyPose.At) - joints[leg.Body].Rest, _rotations[leg.Body]);
        var thigh = joints[leg.Knee].Rest - joints[leg.Hip].Rest;
        var shin = foot.Rest - joints[leg.Knee].Rest;
        var hip = _positions[leg.Hip];
        var toes = Vector3.Transform(Vector3.UnitZ, footRotation);
        var (toKnee, toAnkle, front) = Leg.Reach(goal - hip, thigh.Length(), shin.Length(), bend: toes);
        SetInModel(leg.Hip, hip, BoneRotation(thigh, toKnee, front));
        SetInModel(leg.Knee, hip + toKnee, BoneRotation(shin, toAnkle - toKnee, front));
        SetInModel(leg.Foot, hip + toAnkle, footRotation);
    }

    private void PlaceFollower(int follower, int leader, Func<string, Vector3> valueOf)
    {
        var name = _rig.Joints[follower].Name;
        var offset = _rig.Joints[follower].Rest - _rig.Joints[leader].Rest + valueOf(name + KeyPose.At);
        var rotation = Rotations.FromEuler(valueOf(name));
        SetInModel(follower, _positions[leader] + Vector3.Transform(offset, _rotations[leader]), _rotations[leader] * rotation);
        var free = valueOf(name + KeyPose.Free);
        if (free == Vector3.Zero)
            return;
        var position = Vector3.Lerp(LocalPositions[follower], _rig.RestBelowParent(follower) + valueOf(name + KeyPose.At), free.X);
        SetLocal(follower, position, Quaternion.Slerp(LocalRotations[follower], rotation, MathF.Max(free.X, free.Y)));
    }

    /// <summary>The rotation that turns a bone of a leg from its rest direction into another one, with its front towards the knee's direction.</summary>
    private static Quaternion BoneRotation(Vector3 rest, Vector3 direction, Vector3 front) =>
        Rotations.Looking(direction, front) * Quaternion.Conjugate(Rotations.Looking(rest, Vector3.UnitZ));
}
