using System;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Works out where all joints of a rig are: legs reach for their feet, props stay in the hands.</summary>
public sealed class FigurePose
{
    private const float NearlyStraight = 0.9995f;
    private const float LongestStretch = 1.5f;

    private readonly Rig _rig;
    private readonly Vector3[] _places;
    private readonly Quaternion[] _turns;

    public FigurePose(Rig rig)
    {
        _rig = rig;
        _places = new Vector3[rig.Joints.Count];
        _turns = new Quaternion[rig.Joints.Count];
        LocalRotations = new Quaternion[rig.Joints.Count];
        LocalPositions = new Vector3[rig.Joints.Count];
    }

    /// <summary>Below the parent, for each joint.</summary>
    public Quaternion[] LocalRotations { get; }

    public Vector3[] LocalPositions { get; }

    /// <summary>Where a joint is, in metres from the model's root.</summary>
    public Vector3 PlaceOf(int joint) => _places[joint];

    /// <summary>Takes a pose on.</summary>
    /// <param name="valueOf">The three numbers of a part: "armL", "hips.at".</param>
    public void Take(Func<string, Vector3> valueOf)
    {
        for (var i = 0; i < _rig.Joints.Count; i++)
        {
            var joint = _rig.Joints[i];
            var rest = joint.Parent < 0 ? joint.Rest : joint.Rest - _rig.Joints[joint.Parent].Rest;
            Put(i, rest + valueOf(joint.Name + ".at"), Rotations.FromEuler(valueOf(joint.Name)));
        }

        foreach (var limb in _rig.Limbs)
        {
            if (limb.IsArm)
                ReachWithArm(limb, valueOf);
            else
                StandOnLeg(limb, valueOf);
        }

        foreach (var (follower, leader) in _rig.Followers)
            Follow(follower, leader, valueOf);
    }

    private void Put(int joint, Vector3 position, Quaternion rotation)
    {
        LocalPositions[joint] = position;
        LocalRotations[joint] = rotation;
        var parent = _rig.Joints[joint].Parent;
        _places[joint] = parent < 0 ? position : _places[parent] + Vector3.Transform(position, _turns[parent]);
        _turns[joint] = parent < 0 ? rotation : _turns[parent] * rotation;
    }

    private void PutInModel(int joint, Vector3 place, Quaternion turn)
    {
        var parent = _rig.Joints[joint].Parent;
        var back = parent < 0 ? Quaternion.Identity : Quaternion.Conjugate(_turns[parent]);
        var from = parent < 0 ? Vector3.Zero : _places[parent];
        Put(joint, Vector3.Transform(place - from, back), back * turn);
    }

    // Feet are put relative to the body as a whole, so that they stay on the ground while the hips move.
    private void StandOnLeg(RigLimb leg, Func<string, Vector3> valueOf)
    {
        var foot = _rig.Joints[leg.End];
        var turn = TurnOf(leg.Frame) * Rotations.FromEuler(valueOf(foot.Name));
        Reach(leg, InModel(leg.Frame, foot.Rest + valueOf(foot.Name + ".at")), Vector3.Transform(Vector3.UnitZ, turn), 1);
        PutInModel(leg.End, _places[leg.End], turn);
    }

    // Hands go to a place that moves with the shoulders. Short arms stretch a little: nobody minds, and the gesture reads.
    private void ReachWithArm(RigLimb arm, Func<string, Vector3> valueOf)
    {
        var hand = _rig.Joints[arm.End];
        var goal = valueOf(hand.Name + ".to");
        if (goal == Vector3.Zero)
            return;
        var bend = Vector3.Transform(arm.Bend + valueOf(_rig.Joints[arm.Middle].Name + ".out"), TurnOf(arm.Frame));
        Reach(arm, InModel(arm.Frame, goal), bend, LongestStretch);
        Put(arm.End, LocalPositions[arm.End], Rotations.FromEuler(valueOf(hand.Name)));
    }

    private void Reach(RigLimb limb, Vector3 goal, Vector3 front, float stretch)
    {
        var joints = _rig.Joints;
        var upper = joints[limb.Middle].Rest - joints[limb.Root].Rest;
        var lower = joints[limb.End].Rest - joints[limb.Middle].Rest;
        var root = _places[limb.Root];
        var line = goal - root;
        var along = line.LengthSquared() > 1e-8f ? Vector3.Normalize(line) : Vector3.Normalize(upper);
        var reach = (upper.Length() + lower.Length()) * NearlyStraight;
        var longer = Math.Clamp(line.Length() / reach, 1, stretch);
        var (a, b) = (upper.Length() * longer, lower.Length() * longer);
        var distance = Math.Clamp(line.Length(), MathF.Abs(a - b) + 1e-4f, reach * longer);

        var bend = front - along * Vector3.Dot(front, along);
        bend = bend.LengthSquared() > 1e-6f ? Vector3.Normalize(bend) : Vector3.Normalize(Vector3.Cross(along, Vector3.UnitX));
        var share = (a * a - b * b + distance * distance) / (2 * distance);
        var middle = root + along * share + bend * MathF.Sqrt(MathF.Max(a * a - share * share, 0));
        var end = root + along * distance;
        PutInModel(limb.Root, root, Between(upper, middle - root, bend));
        PutInModel(limb.Middle, middle, Between(lower, end - middle, bend));
        PutInModel(limb.End, end, _turns[limb.Middle]);
    }

    private Quaternion TurnOf(int joint) => joint < 0 ? Quaternion.Identity : _turns[joint];

    /// <summary>Where a place of the rest pose is now that its joint has moved.</summary>
    private Vector3 InModel(int joint, Vector3 place) =>
        joint < 0 ? place : _places[joint] + Vector3.Transform(place - _rig.Joints[joint].Rest, _turns[joint]);

    private void Follow(int follower, int leader, Func<string, Vector3> valueOf)
    {
        var name = _rig.Joints[follower].Name;
        var offset = _rig.Joints[follower].Rest - _rig.Joints[leader].Rest + valueOf(name + ".at");
        PutInModel(follower, _places[leader] + Vector3.Transform(offset, _turns[leader]), _turns[leader] * Rotations.FromEuler(valueOf(name)));
    }

    /// <summary>The turn that brings a bone from its rest into a line, so that it is twisted as little as its bend allows.</summary>
    private static Quaternion Between(Vector3 rest, Vector3 line, Vector3 bend)
    {
        var front = MathF.Abs(rest.X) > MathF.Abs(rest.Y) ? -Vector3.UnitZ : Vector3.UnitZ;
        var atRest = Rotations.Looking(Vector3.Normalize(rest), front);
        return Rotations.Looking(Vector3.Normalize(line), bend) * Quaternion.Conjugate(atRest);
    }
}
