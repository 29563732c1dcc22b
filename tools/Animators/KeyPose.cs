using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>The values of a rig's joints at one moment, with three numbers for each part that is not at rest.</summary>
/// <remarks>The part "armL" is a joint's rotation in degrees, "hips.at" its offset in metres, and "body.scale" its scale.</remarks>
public sealed class KeyPose
{
    /// <summary>The ending of a part that moves a joint.</summary>
    public const string At = ".at";

    /// <summary>The ending of a part that scales a joint.</summary>
    public const string Scale = ".scale";

    /// <summary>The ending of a part that detaches a joint from the one that it follows.</summary>
    /// <remarks>[1, 0, 0] detaches it entirely, and [0, 1, 0] only in its rotation.</remarks>
    public const string Free = ".free";

    public static readonly KeyPose Rest = new([]);

    private readonly Dictionary<string, Vector3> _values;

    private KeyPose(Dictionary<string, Vector3> values) => _values = values;

    public IEnumerable<string> Parts => _values.Keys;

    public Vector3 this[string part] => _values.TryGetValue(part, out var value) ? value : DefaultOf(part);

    public static Vector3 DefaultOf(string part) => part.EndsWith(Scale, StringComparison.Ordinal) ? Vector3.One : Vector3.Zero;

    /// <summary>This pose, with all values that another one sets.</summary>
    public KeyPose With(KeyPose changes) => With(changes._values.Select(static value => (value.Key, value.Value)));

    /// <summary>This pose, with other values for some parts.</summary>
    public KeyPose With(IEnumerable<(string Part, Vector3 Value)> changes)
    {
        var values = new Dictionary<string, Vector3>(_values);
        foreach (var (part, value) in changes)
            values[part] = value;
        return new KeyPose(values);
    }

    /// <summary>Combines the upper body of this pose with the lower body of another one.</summary>
    /// <param name="lower">The parts of the lower body.</param>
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

    /// <summary>Blends from the rest pose (weight 0) to this pose (weight 1).</summary>
    public KeyPose Weighted(float weight) =>
        new(_values.ToDictionary(static value => value.Key, value => Vector3.Lerp(DefaultOf(value.Key), value.Value, weight)));

    /// <summary>The pose with left and right swapped.</summary>
    public KeyPose Mirrored()
    {
        var values = new Dictionary<string, Vector3>();
        foreach (var (part, value) in _values)
            values[OtherSide(part)] = Flip(part, value);
        return new KeyPose(values);
    }

    private static Vector3 Flip(string part, Vector3 value)
    {
        if (part.EndsWith(Scale, StringComparison.Ordinal) || part.EndsWith(Free, StringComparison.Ordinal))
            return value;
        return part.EndsWith(At, StringComparison.Ordinal)
            ? new Vector3(-value.X, value.Y, value.Z)
            : new Vector3(value.X, -value.Y, -value.Z);
    }

    /// <summary>The part on the other side of the body: "armL.at" for "armR.at".</summary>
    private static string OtherSide(string part)
    {
        var dot = part.IndexOf('.');
        return dot < 0 ? Rig.OtherSide(part) : Rig.OtherSide(part[..dot]) + part[dot..];
    }
}
