using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Turns a row of key poses into a clip: soft parts trail behind, feet stay on the ground, and few keys are left.</summary>
public sealed class ClipBaker
{
    private const int FramesPerSecond = 30;
    private const int StepsPerFrame = 4;
    private const float Bounce = 0.55f;
    private const float UsualSway = 0.07f;
    private const float DroopPerMetre = 240;

    private readonly Rig _rig;
    private readonly float _seconds;
    private readonly bool _loops;
    private readonly int _frames;
    private readonly Dictionary<string, MotionPath> _paths = [];

    private ClipBaker(Rig rig, IReadOnlyList<(float Time, KeyPose Pose, MotionEase Ease)> keys, float seconds, bool loops)
    {
        _rig = rig;
        _seconds = seconds;
        _loops = loops;
        _frames = Math.Max((int)MathF.Round(seconds * FramesPerSecond), 2);
        foreach (var part in keys.SelectMany(static key => key.Pose.Parts).Distinct())
            _paths[part] = new MotionPath([.. keys.Select(key => new MotionKey(key.Time, new Vector4(key.Pose[part], 0), key.Ease))], loops ? seconds : 0);
    }

    /// <summary>The values of all joints that the poses move.</summary>
    public static List<KeyedValues> Bake(Rig rig, IReadOnlyList<(float Time, KeyPose Pose, MotionEase Ease)> keys, float seconds, bool loops) =>
        new ClipBaker(rig, keys, seconds, loops).Run();

    private List<KeyedValues> Run()
    {
        var parts = _paths.ToDictionary(static path => path.Key, path => Frames(path.Key, path.Value));
        foreach (var (joint, leader) in _rig.Sway)
            AddSway(parts, joint, leader);
        var figure = new FigurePose(_rig);
        var rotations = new Vector4[_rig.Joints.Count][];
        var positions = new Vector4[_rig.Joints.Count][];
        var scales = new Vector4[_rig.Joints.Count][];
        for (var i = 0; i < _rig.Joints.Count; i++)
        {
            rotations[i] = new Vector4[_frames + 1];
            positions[i] = new Vector4[_frames + 1];
            scales[i] = new Vector4[_frames + 1];
        }
        for (var frame = 0; frame <= _frames; frame++)
        {
            figure.Take(part => parts.TryGetValue(part, out var values) ? values[frame] : KeyPose.DefaultOf(part));
            for (var i = 0; i < _rig.Joints.Count; i++)
            {
                var turn = figure.LocalRotations[i];
                rotations[i][frame] = new Vector4(turn.X, turn.Y, turn.Z, turn.W);
                positions[i][frame] = new Vector4(figure.LocalPositions[i], 0);
                scales[i][frame] = new Vector4(parts.TryGetValue(_rig.Joints[i].Name + ".scale", out var values) ? values[frame] : Vector3.One, 0);
            }
        }

        return [.. KeyReducer.Reduce(Moving(AnimatedValue.Rotation, rotations, _ => Vector4.UnitW), _seconds, _loops),
            .. KeyReducer.Reduce(Moving(AnimatedValue.Position, positions, joint => new Vector4(_rig.RestBelowParent(joint), 0)), _seconds, _loops),
            .. KeyReducer.Reduce(Moving(AnimatedValue.Scale, scales, _ => new Vector4(1, 1, 1, 0)), _seconds, _loops)];
    }

    private List<(AnimatedValue, Vector4[])> Moving(string property, Vector4[][] values, Func<int, Vector4> rest)
    {
        var moving = new List<(AnimatedValue, Vector4[])>();
        for (var i = 0; i < values.Length; i++)
        {
            if (Array.Exists(values[i], value => (value - rest(i)).LengthSquared() > 1e-8f))
                moving.Add((new AnimatedValue(_rig.Joints[i].Path, property), values[i]));
        }

        return moving;
    }

    private Vector3[] Frames(string part, MotionPath path)
    {
        var frames = new Vector3[_frames + 1];
        for (var i = 0; i <= _frames; i++)
            frames[i] = AsVector3(path.At(TimeOf(i)));
        return _rig.Softness.TryGetValue(part, out var seconds) ? Trailing(path, seconds) : frames;
    }

    /// <summary>Lets a joint hang behind the turns of another one, and behind the whole body as it rises and falls.</summary>
    private void AddSway(Dictionary<string, Vector3[]> parts, string joint, string leader)
    {
        var seconds = _rig.Softness.GetValueOrDefault(joint, UsualSway);
        var sway = parts.GetValueOrDefault(joint) ?? new Vector3[_frames + 1];
        if (_paths.TryGetValue(leader, out var path))
            Add(Trailing(path, seconds), parts[leader], static lag => lag);
        foreach (var height in new[] { "body.at", "hips.at" })
        {
            if (_paths.TryGetValue(height, out var rise))
                Add(Trailing(rise, seconds), parts[height], static lag => new Vector3(lag.Y * DroopPerMetre, 0, 0));
        }

        parts[joint] = sway;

        void Add(Vector3[] late, Vector3[] now, Func<Vector3, Vector3> turn)
        {
            for (var i = 0; i <= _frames; i++)
                sway[i] += turn(late[i] - now[i]);
        }
    }

    // A damped spring that hangs on the pose: it comes late, swings a little too far and settles.
    private Vector3[] Trailing(MotionPath path, float seconds)
    {
        var frames = new Vector3[_frames + 1];
        var pull = 1 / (seconds * seconds);
        var brake = 2 * Bounce / seconds;
        var step = _seconds / (_frames * StepsPerFrame);
        var place = AsVector3(path.At(0));
        var speed = Vector3.Zero;
        // A loop has been running for ever.
        for (var lap = _loops ? -2 : 0; lap <= 0; lap++)
        {
            for (var i = 0; i <= _frames * StepsPerFrame; i++)
            {
                if (i % StepsPerFrame == 0)
                    frames[i / StepsPerFrame] = place;
                if (i == _frames * StepsPerFrame)
                    break;
                speed += (pull * (AsVector3(path.At(i * step)) - place) - brake * speed) * step;
                place += speed * step;
            }
        }

        if (_loops)
            frames[_frames] = frames[0];
        return frames;
    }

    private float TimeOf(int frame) => _loops && frame == _frames ? 0 : _seconds * frame / _frames;

    private static Vector3 AsVector3(Vector4 value) => new(value.X, value.Y, value.Z);
}
