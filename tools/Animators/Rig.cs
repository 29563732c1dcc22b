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
    private readonly float _size;
    private readonly Dictionary<string, int> _numbers = [];
    private readonly Dictionary<string, JObject> _poses = [];
    private readonly Dictionary<string, KeyPose> _resolved = [];
    private readonly (int Shoulder, int Elbow, int Hand)[] _arms;

    /// <param name="layers">The rig's own source, then those that it is like, from the nearest to the farthest.</param>
    public Rig(string name, IReadOnlyList<JObject> layers)
    {
        Name = name;
        _size = (float?)layers.Select(static layer => layer["size"]).FirstOrDefault(static size => size != null) ?? 1;
        Joints = ReadJoints(RigSources.Merged(layers, "joints"), RigSources.Merged(layers, "rest"));
        for (var i = 0; i < Joints.Count; i++)
            _numbers[Joints[i].Name] = i;
        foreach (var (pose, source) in RigSources.Merged(layers, "poses"))
            _poses[pose] = (JObject)source!;
        Legs = [.. ReadLegs(Entries(layers, "legs"))];
        _arms = [.. ReadLimbs(Entries(layers, "arms"))];
        Followers = [.. RigSources.Merged(layers, "follow").Properties()
            .Where(pair => _numbers.ContainsKey(pair.Name) && _numbers.ContainsKey((string)pair.Value!))
            .Select(pair => (_numbers[pair.Name], _numbers[(string)pair.Value!]))];
        Softness = RigSources.Merged(layers, "soft").Properties().ToDictionary(static part => part.Name, static part => (float)part.Value);
        Sway = [.. (layers.Select(static layer => layer["sway"]).FirstOrDefault(static found => found != null) as JObject ?? []).Properties()
            .Where(pair => _numbers.ContainsKey(pair.Name)).Select(static pair => (pair.Name, (string)pair.Value!))];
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

    /// <summary>Joints that hang behind when another one moves, as ears and tails do.</summary>
    public IReadOnlyList<(string Joint, string Leader)> Sway { get; }

    /// <summary>The parts of a pose that say how the figure stands, sits or lies.</summary>
    public IReadOnlyList<string> Lower { get; }

    public IEnumerable<string> PoseNames => _poses.Keys;

    /// <summary>The name of the joint above another one, or null.</summary>
    public string? ParentOf(string? joint) =>
        joint != null && _numbers.TryGetValue(joint, out var number) && Joints[number].Parent is >= 0 and var parent ? Joints[parent].Name : null;

    /// <summary>Where a joint is in the rest pose, seen from its parent.</summary>
    public Vector3 RestBelowParent(int joint) =>
        Joints[joint].Parent < 0 ? Joints[joint].Rest : Joints[joint].Rest - Joints[Joints[joint].Parent].Rest;

    /// <summary>
    /// A pose by name. "~Wave" is its mirror picture, "Sit+Wave" the upper part of "Wave" on the lower part of "Sit", and
    /// "Sit&amp;Nod" is "Sit" with only what "Nod" states itself.
    /// </summary>
    public KeyPose Pose(string name)
    {
        if (_resolved.TryGetValue(name, out var known))
            return known;
        var pose = KeyPose.Rest;
        for (var at = 0; at < name.Length;)
        {
            var end = name.IndexOfAny(['+', '&'], at);
            var part = end < 0 ? name[at..] : name[at..end];
            pose = at == 0 ? Resolve(part, 0) : name[at - 1] == '+' ? Resolve(part, 0).On(pose, Lower) : pose.With(Own(part));
            at = end < 0 ? name.Length : end + 1;
        }

        return _resolved[name] = pose;
    }

    private KeyPose Resolve(string name, int depth)
    {
        if (name.StartsWith('~'))
            return Resolve(name[1..], depth).Mirrored();
        if (depth > 20)
            throw new FormatException($"the pose \"{name}\" comes from itself");
        var source = Source(name);
        var pose = (string?)source["from"] is { } from ? Resolve(from, depth + 1) : KeyPose.Rest;
        if ((bool?)source["mirrored"] == true)
            pose = pose.Mirrored();
        return pose.With(ReadParts(source));
    }

    private KeyPose Own(string name) =>
        name.StartsWith('~') ? Own(name[1..]).Mirrored() : KeyPose.Rest.With(ReadParts(Source(name)));

    private JObject Source(string pose) => _poses.TryGetValue(pose, out var source) ? source : throw new FormatException($"{Name} has no pose \"{pose}\"");

    private IEnumerable<(string, Vector3)> ReadParts(JObject source)
    {
        foreach (var (part, value) in source)
        {
            if (part is "from" or "mirrored")
                continue;
            if (value is not JArray { Count: 3 } numbers)
                throw new FormatException($"\"{part}\" needs three numbers");
            var place = new Vector3((float)numbers[0], (float)numbers[1], (float)numbers[2]);
            if (part.IndexOf('>') is var arrow and >= 0)
            {
                foreach (var bent in Reach(part[..arrow], part[(arrow + 1)..], place * _size))
                    yield return bent;
            }
            else
            {
                yield return (part, part.EndsWith(".at", StringComparison.Ordinal) ? place * _size : place);
            }
        }
    }

    /// <summary>"handR>head" brings a hand to a place seen from the head, "hands>head" both of them, as in a mirror.</summary>
    private IEnumerable<(string, Vector3)> Reach(string hand, string landmark, Vector3 place)
    {
        if (!_numbers.TryGetValue(landmark, out var from))
            return [];
        return _arms
            .Where(arm => hand == "hands" || hand == Joints[arm.Hand].Name)
            .SelectMany(arm =>
            {
                var isLeft = hand == "hands" && Joints[arm.Hand].Rest.X < 0;
                return new ArmReach(Joints[arm.Shoulder], Joints[arm.Elbow], Joints[arm.Hand])
                    .To(Joints[from].Rest + (isLeft ? place with { X = -place.X } : place));
            });
    }

    private IEnumerable<RigLeg> ReadLegs(JToken[] source)
    {
        foreach (var (hip, knee, foot) in ReadLimbs(source))
        {
            var body = hip;
            while (Joints[body].Parent >= 0)
                body = Joints[body].Parent;
            yield return new RigLeg(hip, knee, foot, body);
        }
    }

    private IEnumerable<(int Shoulder, int Elbow, int Hand)> ReadLimbs(JToken[] source) => source
        .Select(static limb => limb.Select(static joint => (string)joint!).ToArray())
        .Where(names => Array.TrueForAll(names, _numbers.ContainsKey))
        .Select(names => (_numbers[names[0]], _numbers[names[1]], _numbers[names[2]]));

    private static JToken[] Entries(IReadOnlyList<JObject> layers, string member) =>
        [.. layers.Select(layer => layer[member]).FirstOrDefault(static found => found != null) ?? new JArray()];

    private List<RigJoint> ReadJoints(JObject paths, JObject rest)
    {
        var full = new Dictionary<string, string>();
        foreach (var (name, path) in paths)
            full[name] = FullPath((string)path!, full);
        var joints = new List<RigJoint>();
        // A path is longer than those of its parents.
        var parentsFirst = full
            .OrderBy(static joint => joint.Value.Count(static letter => letter == '/'))
            .ThenBy(static joint => joint.Value, StringComparer.Ordinal);
        foreach (var (name, path) in parentsFirst)
        {
            var parent = joints.FindLastIndex(joint => path.StartsWith(joint.Path + "/", StringComparison.Ordinal));
            var place = rest[name] is JArray { Count: 3 } at
                ? new Vector3((float)at[0], (float)at[1], (float)at[2]) * _size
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
