using System;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Works out where all joints of a rig are: legs reach for their feet, props stay in the hands.</summary>
public sealed class FigurePose
{
    private const float NearlyStraight = 0.9995f;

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

    /// <summary>Takes a pose on.</summary>
    /// <param name="valueOf">The three numbers of a part: "armL", "hips.at".</param>
    public void Take(Func<string, Vector3> valueOf)
    {
        for (var i = 0; i < _rig.Joints.Count; i++)
        {
            var joint = _rig.Joints[i];
            Put(i, _rig.RestBelowParent(i) + valueOf(joint.Name + ".at"), Rotations.FromEuler(valueOf(joint.Name)));
        }

        foreach (var leg in _rig.Legs)
            Stand(leg, valueOf);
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
    private void Stand(RigLeg leg, Func<string, Vector3> valueOf)
    {
        var joints = _rig.Joints;
        var foot = joints[leg.Foot];
        var turn = _turns[leg.Body] * Rotations.FromEuler(valueOf(foot.Name));
        var goal = _places[leg.Body] + Vector3.Transform(foot.Rest + valueOf(foot.Name + ".at") - joints[leg.Body].Rest, _turns[leg.Body]);
        var thigh = joints[leg.Knee].Rest - joints[leg.Hip].Rest;
        var shin = foot.Rest - joints[leg.Knee].Rest;

        var a = thigh.Length();
        var b = shin.Length();
        var hip = _places[leg.Hip];
        var line = goal - hip;
        var along = line.LengthSquared() > 1e-8f ? Vector3.Normalize(line) : Vector3.Normalize(thigh);
        var distance = Math.Clamp(line.Length(), MathF.Abs(a - b) + 1e-4f, (a + b) * NearlyStraight);

        // The knee points where the toes do.
        var toes = Vector3.Transform(Vector3.UnitZ, turn);
        var bend = toes - along * Vector3.Dot(toes, along);
        bend = bend.LengthSquared() > 1e-6f ? Vector3.Normalize(bend) : Vector3.Normalize(Vector3.Cross(along, Vector3.UnitX));
        var share = (a * a - b * b + distance * distance) / (2 * distance);
        var knee = hip + along * share + bend * MathF.Sqrt(MathF.Max(a * a - share * share, 0));
        var ankle = hip + along * distance;
        PutInModel(leg.Hip, hip, Between(thigh, knee - hip, bend));
        PutInModel(leg.Knee, knee, Between(shin, ankle - knee, bend));
        PutInModel(leg.Foot, ankle, turn);
    }

    private void Follow(int follower, int leader, Func<string, Vector3> valueOf)
    {
        var name = _rig.Joints[follower].Name;
        var offset = _rig.Joints[follower].Rest - _rig.Joints[leader].Rest + valueOf(name + ".at");
        var turn = Rotations.FromEuler(valueOf(name));
        PutInModel(follower, _places[leader] + Vector3.Transform(offset, _turns[leader]), _turns[leader] * turn);
        var free = valueOf(name + KeyPose.Free);
        if (free == Vector3.Zero)
            return;
        var position = Vector3.Lerp(LocalPositions[follower], _rig.RestBelowParent(follower) + valueOf(name + ".at"), free.X);
        Put(follower, position, Quaternion.Slerp(LocalRotations[follower], turn, MathF.Max(free.X, free.Y)));
    }

    /// <summary>The turn that brings a bone of a leg from its rest into a line, with its front to where the knee points.</summary>
    private static Quaternion Between(Vector3 rest, Vector3 line, Vector3 front) =>
        Rotations.Looking(line, front) * Quaternion.Conjugate(Rotations.Looking(rest, Vector3.UnitZ));
}
