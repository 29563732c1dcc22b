using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Turns a sequence of key poses into the animated values of a rig's joints. Soft parts lag behind, and feet stay on the ground.</summary>
public sealed class ClipBaker
{
    private const int FramesPerSecond = 30;

    /// <summary>The steps in which the springs of soft parts are simulated.</summary>
    private const int StepsPerFrame = 4;

    /// <summary>The damping of soft parts; below 1 they swing past the pose.</summary>
    private const float DampingRatio = 0.55f;

    private const float DefaultSwaySeconds = 0.07f;

    /// <summary>The angle by which hanging parts turn when the body rises, in degrees for each metre that they lag behind.</summary>
    private const float DroopPerMetre = 240;

    /// <summary>The squared difference from the rest pose up to which a joint counts as resting.</summary>
    private const float MinSquaredMovement = 1e-8f;

    private readonly Rig _rig;
    private readonly float _seconds;
    private readonly bool _loops;
    private readonly int _frames;
    private readonly Dictionary<string, KeyframeCurve> _curves = [];

    private ClipBaker(Rig rig, IReadOnlyList<(float Time, KeyPose Pose, KeyEasing Easing)> keys, float seconds, bool loops)
    {
        _rig = rig;
        _seconds = seconds;
        _loops = loops;
        _frames = Math.Max((int)MathF.Round(seconds * FramesPerSecond), 2);
        foreach (var part in keys.SelectMany(static key => key.Pose.Parts).Distinct())
        {
            var values = keys.Select(key => new Keyframe(key.Time, new Vector4(key.Pose[part], 0), key.Easing));
            _curves[part] = new KeyframeCurve([.. values], loops ? seconds : 0);
        }
    }

    /// <summary>Calculates the values of all joints that the poses move.</summary>
    public static List<KeyedValues> Bake(Rig rig, IReadOnlyList<(float Time, KeyPose Pose, KeyEasing Easing)> keys, float seconds, bool loops) =>
        new ClipBaker(rig, keys, seconds, loops).Run();

    private List<KeyedValues> Run()
    {
        var parts = _curves.ToDictionary(static curve => curve.Key, curve => Frames(curve.Key, curve.Value));
        foreach (var (joint, leader) in _rig.Sway)
            AddSway(parts, joint, leader);
        var figure = new FigurePose(_rig);
        var rotations = NewFramesOfJoints();
        var positions = NewFramesOfJoints();
        var scales = NewFramesOfJoints();
        for (var frame = 0; frame <= _frames; frame++)
        {
            figure.Apply(part => parts.TryGetValue(part, out var values) ? values[frame] : KeyPose.DefaultOf(part));
            for (var i = 0; i < _rig.Joints.Count; i++)
            {
                rotations[i][frame] = figure.LocalRotations[i].AsVector4();
                positions[i][frame] = new Vector4(figure.LocalPositions[i], 0);
                scales[i][frame] = new Vector4(parts.TryGetValue(_rig.Joints[i].Name + KeyPose.Scale, out var values) ? values[frame] : Vector3.One, 0);
            }
        }

        return
        [
            .. Reduced(AnimatedValue.Rotation, rotations, _ => Vector4.UnitW),
            .. Reduced(AnimatedValue.Position, positions, joint => new Vector4(_rig.RestBelowParent(joint), 0)),
            .. Reduced(AnimatedValue.Scale, scales, _ => new Vector4(1, 1, 1, 0)),
        ];
    }

    private Vector4[][] NewFramesOfJoints() => [.. _rig.Joints.Select(_ => new Vector4[_frames + 1])];

    /// <summary>Leaves out the joints that stay at rest, and the frames that can be interpolated.</summary>
    private IEnumerable<KeyedValues> Reduced(string property, Vector4[][] frames, Func<int, Vector4> restOf)
    {
        var moving = new List<(AnimatedValue, Vector4[])>();
        for (var i = 0; i < frames.Length; i++)
        {
            if (Array.Exists(frames[i], value => (value - restOf(i)).LengthSquared() > MinSquaredMovement))
                moving.Add((new AnimatedValue(_rig.Joints[i].Path, property), frames[i]));
        }

        return KeyReducer.Reduce(moving, _seconds, _loops);
    }

    private Vector3[] Frames(string part, KeyframeCurve curve)
    {
        if (_rig.Softness.TryGetValue(part, out var lagSeconds))
            return SpringFrames(curve, lagSeconds);
        var frames = new Vector3[_frames + 1];
        for (var i = 0; i <= _frames; i++)
            frames[i] = curve.At(TimeOf(i)).AsVector3();
        return frames;
    }

    /// <summary>Lets a joint lag behind when its leader turns, and when the whole body rises or falls.</summary>
    private void AddSway(Dictionary<string, Vector3[]> parts, string joint, string leader)
    {
        var lagSeconds = _rig.Softness.GetValueOrDefault(joint, DefaultSwaySeconds);
        var sway = parts.GetValueOrDefault(joint) ?? new Vector3[_frames + 1];
        if (_curves.TryGetValue(leader, out var turning))
            AddLag(SpringFrames(turning, lagSeconds), parts[leader], static lag => lag);
        foreach (var height in new[] { "body.at", "hips.at" })
        {
            if (_curves.TryGetValue(height, out var rising))
                AddLag(SpringFrames(rising, lagSeconds), parts[height], static lag => new Vector3(lag.Y * DroopPerMetre, 0, 0));
        }

        parts[joint] = sway;

        void AddLag(Vector3[] delayed, Vector3[] current, Func<Vector3, Vector3> anglesOf)
        {
            for (var i = 0; i <= _frames; i++)
                sway[i] += anglesOf(delayed[i] - current[i]);
        }
    }

    /// <summary>Follows a curve with a damped spring, which arrives late, swings a little too far and settles.</summary>
    private Vector3[] SpringFrames(KeyframeCurve curve, float lagSeconds)
    {
        var frames = new Vector3[_frames + 1];
        var stiffness = 1 / (lagSeconds * lagSeconds);
        var damping = 2 * DampingRatio / lagSeconds;
        var step = _seconds / (_frames * StepsPerFrame);
        var value = curve.At(0).AsVector3();
        var speed = Vector3.Zero;
        // The first two rounds of a loop only bring the spring into its regular movement.
        for (var round = _loops ? -2 : 0; round <= 0; round++)
        {
            for (var i = 0; i < _frames * StepsPerFrame; i++)
            {
                if (i % StepsPerFrame == 0)
                    frames[i / StepsPerFrame] = value;
                speed += (stiffness * (curve.At(i * step).AsVector3() - value) - damping * speed) * step;
                value += speed * step;
            }
        }

        frames[_frames] = _loops ? frames[0] : value;
        return frames;
    }

    private float TimeOf(int frame) => _loops && frame == _frames ? 0 : _seconds * frame / _frames;
}
