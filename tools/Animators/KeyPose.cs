using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>What a figure's joints do at one moment: for each joint that is not at rest three numbers.</summary>
/// <remarks>"armL" turns a joint by degrees, "hips.at" moves it by metres, "body.scale" stretches it.</remarks>
public sealed class KeyPose
{
    /// <summary>The ending of the part that frees a following joint from its leader: [1, 0, 0] entirely, [0, 1, 0] only in its rotation.</summary>
    public const string Free = ".free";

    public static readonly KeyPose Rest = new([]);

    private readonly Dictionary<string, Vector3> _values;

    private KeyPose(Dictionary<string, Vector3> values) => _values = values;

    public IEnumerable<string> Parts => _values.Keys;

    public Vector3 this[string part] => _values.TryGetValue(part, out var value) ? value : DefaultOf(part);

    public static Vector3 DefaultOf(string part) => part.EndsWith(".scale", StringComparison.Ordinal) ? Vector3.One : Vector3.Zero;

    /// <summary>This pose with all that another one states.</summary>
    public KeyPose With(KeyPose changes) => With(changes._values.Select(static value => (value.Key, value.Value)));

    /// <summary>This pose with other values for some parts.</summary>
    public KeyPose With(IEnumerable<(string Part, Vector3 Value)> changes)
    {
        var values = new Dictionary<string, Vector3>(_values);
        foreach (var (part, value) in changes)
            values[part] = value;
        return new KeyPose(values);
    }

    /// <summary>The upper part of this pose on the lower part of another.</summary>
    public KeyPose On(KeyPose posture, IReadOnlyList<string> lower)
    {
        var values = new Dictionary<string, Vector3>();
        foreach (var (part, value) in _values)
        {
            if (!lower.Contains(part))
                values[part] = value;
        }

        foreach (var (part, value) in posture._values)
        {
            if (lower.Contains(part))
                values[part] = value;
        }

        return new KeyPose(values);
    }

    /// <summary>So much of the pose: 0 is the rest, 1 all of it.</summary>
    public KeyPose Share(float share) =>
        new(_values.ToDictionary(static value => value.Key, value => Vector3.Lerp(DefaultOf(value.Key), value.Value, share)));

    /// <summary>The pose as a mirror shows it.</summary>
    public KeyPose Mirrored()
    {
        var values = new Dictionary<string, Vector3>();
        foreach (var (part, value) in _values)
            values[OtherSide(part)] = Flip(part, value);
        return new KeyPose(values);
    }

    private static Vector3 Flip(string part, Vector3 value)
    {
        if (part.EndsWith(".scale", StringComparison.Ordinal) || part.EndsWith(Free, StringComparison.Ordinal))
            return value;
        return part.EndsWith(".at", StringComparison.Ordinal)
            ? new Vector3(-value.X, value.Y, value.Z)
            : new Vector3(value.X, -value.Y, -value.Z);
    }

    private static string OtherSide(string part)
    {
        var dot = part.IndexOf('.');
        var joint = dot < 0 ? part : part[..dot];
        var rest = dot < 0 ? "" : part[dot..];
        if (joint.EndsWith('L'))
            return joint[..^1] + "R" + rest;
        return joint.EndsWith('R') ? joint[..^1] + "L" + rest : part;
    }
}
