using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>The joints of a kind of figure, and the key poses from which its clips are made.</summary>
/// <remarks>content/animation/README.md says how rigs are written.</remarks>
public sealed class Rig
{
    private readonly Dictionary<string, int> _numbers = [];
    private readonly Dictionary<string, JObject> _poses = [];
    private readonly Dictionary<string, KeyPose> _resolved = [];

    /// <param name="layers">The rig's own source, then those that it is like, from the nearest to the farthest.</param>
    public Rig(string name, IReadOnlyList<JObject> layers)
    {
        Name = name;
        Joints = ReadJoints(Merged(layers, "joints"), Merged(layers, "rest"));
        for (var i = 0; i < Joints.Count; i++)
            _numbers[Joints[i].Name] = i;
        foreach (var (pose, source) in Merged(layers, "poses"))
            _poses[pose] = (JObject)source!;
        Legs = [.. ReadLegs(Entries(layers, "legs"))];
        Followers = [.. Merged(layers, "follow").Properties()
            .Where(pair => _numbers.ContainsKey(pair.Name) && _numbers.ContainsKey((string)pair.Value!))
            .Select(pair => (_numbers[pair.Name], _numbers[(string)pair.Value!]))];
        Softness = Merged(layers, "soft").Properties().ToDictionary(static part => part.Name, static part => (float)part.Value);
        Lower = [.. Entries(layers, "lower").Select(static part => (string)part!)];
    }

    public string Name { get; }

    /// <summary>Parents before their children.</summary>
    public IReadOnlyList<RigJoint> Joints { get; }

    public IReadOnlyList<RigLeg> Legs { get; }

    /// <summary>Joints that stay with another one far away in the tree, as a prop stays in the hand.</summary>
    public IReadOnlyList<(int Follower, int Leader)> Followers { get; }

    /// <summary>For each part of a pose that trails behind, how late it follows, in seconds.</summary>
    public IReadOnlyDictionary<string, float> Softness { get; }

    /// <summary>The parts of a pose that say how the figure stands, sits or lies.</summary>
    public IReadOnlyList<string> Lower { get; }

    public IEnumerable<string> PoseNames => _poses.Keys;

    /// <summary>Where a joint is in the rest pose, seen from its parent.</summary>
    public Vector3 RestBelowParent(int joint) =>
        Joints[joint].Parent < 0 ? Joints[joint].Rest : Joints[joint].Rest - Joints[Joints[joint].Parent].Rest;

    /// <summary>A pose by name. "~Wave" is its mirror picture, "Sit+Wave" the upper part of "Wave" on the lower part of "Sit".</summary>
    public KeyPose Pose(string name)
    {
        if (_resolved.TryGetValue(name, out var known))
            return known;
        var parts = name.Split('+');
        var pose = Resolve(parts[0], 0);
        foreach (var upper in parts[1..])
            pose = Resolve(upper, 0).On(pose, Lower);
        return _resolved[name] = pose;
    }

    private KeyPose Resolve(string name, int depth)
    {
        if (name.StartsWith('~'))
            return Resolve(name[1..], depth).Mirrored();
        if (!_poses.TryGetValue(name, out var source))
            throw new FormatException($"{Name} has no pose \"{name}\"");
        if (depth > 20)
            throw new FormatException($"the pose \"{name}\" comes from itself");
        var pose = (string?)source["from"] is { } from ? Resolve(from, depth + 1) : KeyPose.Rest;
        if ((bool?)source["mirrored"] == true)
            pose = pose.Mirrored();
        return pose.With(source);
    }

    private IEnumerable<RigLeg> ReadLegs(JToken[] source)
    {
        foreach (var names in source.Select(static leg => leg.Select(static joint => (string)joint!).ToArray()))
        {
            if (!Array.TrueForAll(names, _numbers.ContainsKey))
                continue;
            var hip = _numbers[names[0]];
            var body = hip;
            while (Joints[body].Parent >= 0)
                body = Joints[body].Parent;
            yield return new RigLeg(hip, _numbers[names[1]], _numbers[names[2]], body);
        }
    }

    private static JObject Merged(IReadOnlyList<JObject> layers, string member)
    {
        var merged = new JObject();
        foreach (var layer in layers.Reverse())
        {
            foreach (var (name, value) in layer[member] as JObject ?? [])
                merged[name] = value;
        }

        return merged;
    }

    private static JToken[] Entries(IReadOnlyList<JObject> layers, string member) =>
        [.. layers.Select(layer => layer[member]).FirstOrDefault(static found => found != null) ?? new JArray()];

    private static List<RigJoint> ReadJoints(JObject paths, JObject rest)
    {
        var full = new Dictionary<string, string>();
        foreach (var (name, path) in paths)
            full[name] = FullPath((string)path!, full);
        var joints = new List<RigJoint>();
        // A path is longer than those of its parents.
        foreach (var (name, path) in full.OrderBy(static joint => joint.Value.Count(static letter => letter == '/')).ThenBy(static joint => joint.Value, StringComparer.Ordinal))
        {
            var parent = joints.FindLastIndex(joint => path.StartsWith(joint.Path + "/", StringComparison.Ordinal));
            var place = rest[name] is JArray { Count: 3 } at
                ? new Vector3((float)at[0], (float)at[1], (float)at[2])
                : parent >= 0 ? joints[parent].Rest : Vector3.Zero;
            joints.Add(new RigJoint(name, path, parent, place));
        }

        return joints;
    }

    private static string FullPath(string path, Dictionary<string, string> known)
    {
        if (!path.StartsWith('@'))
            return path;
        var slash = path.IndexOf('/');
        return known.TryGetValue(path[1..slash], out var parent)
            ? parent + path[slash..]
            : throw new FormatException($"the joint of \"{path}\" must stand before it");
    }
}
