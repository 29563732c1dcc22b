using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>The joints of a kind of figure, and the key poses from which its clips are made.</summary>
/// <remarks>content/animation/README.md describes the source format.</remarks>
public sealed class Rig
{
    /// <summary>A longer chain of poses that start from another one can only be a cycle.</summary>
    private const int MaxInheritedPoses = 20;

    private readonly float _size;
    private readonly Dictionary<string, int> _indices = [];
    private readonly Dictionary<string, JObject> _poses = [];
    private readonly Dictionary<string, KeyPose> _resolved = [];
    private readonly (int Shoulder, int Elbow, int Hand)[] _arms;

    /// <param name="layers">The rig's own source, followed by those that it inherits from, nearest first.</param>
    public Rig(string name, IReadOnlyList<JObject> layers)
    {
        Name = name;
        _size = (float?)First(layers, "size") ?? 1;
        Joints = ReadJoints(RigSources.Merged(layers, "joints"), RigSources.Merged(layers, "rest"));
        for (var i = 0; i < Joints.Count; i++)
            _indices[Joints[i].Name] = i;
        foreach (var (pose, source) in RigSources.Merged(layers, "poses"))
            _poses[pose] = (JObject)source!;
        Legs = [.. ReadLegs(First(layers, "legs"))];
        _arms = [.. ReadLimbs(First(layers, "arms"))];
        Followers = [.. RigSources.Merged(layers, "follow").Properties()
            .Where(pair => _indices.ContainsKey(pair.Name) && _indices.ContainsKey((string)pair.Value!))
            .Select(pair => (_indices[pair.Name], _indices[(string)pair.Value!]))];
        Softness = RigSources.Merged(layers, "soft").Properties().ToDictionary(static part => part.Name, static part => (float)part.Value);
        Sway = [.. (First(layers, "sway") as JObject ?? []).Properties()
            .Where(pair => _indices.ContainsKey(pair.Name))
            .Select(static pair => (pair.Name, (string)pair.Value!))];
        LowerBody = [.. (First(layers, "lower") ?? new JArray()).Select(static part => (string)part!)];
    }

    public string Name { get; }

    /// <summary>All joints, with parents before their children.</summary>
    public IReadOnlyList<RigJoint> Joints { get; }

    public IReadOnlyList<RigLeg> Legs { get; }

    /// <summary>Joints that stay attached to one that is not their parent, such as a prop in a hand.</summary>
    public IReadOnlyList<(int Follower, int Leader)> Followers { get; }

    /// <summary>The lag in seconds of each part of a pose that follows its keys late.</summary>
    public IReadOnlyDictionary<string, float> Softness { get; }

    /// <summary>Joints that lag behind the movement of another one, such as ears and tails.</summary>
    public IReadOnlyList<(string Joint, string Leader)> Sway { get; }

    /// <summary>The parts of a pose that determine whether the figure stands, sits or lies.</summary>
    public IReadOnlyList<string> LowerBody { get; }

    public IEnumerable<string> PoseNames => _poses.Keys;

    /// <summary>The name of the joint on the other side of the body: "armL" for "armR". Joints in the middle stand for themselves.</summary>
    public static string OtherSide(string joint) => joint switch
    {
        [.. var name, 'L'] => name + "R",
        [.. var name, 'R'] => name + "L",
        _ => joint,
    };

    /// <summary>The name of a joint's parent, or null.</summary>
    public string? ParentOf(string? joint) =>
        joint != null && _indices.TryGetValue(joint, out var index) && Joints[index].Parent is >= 0 and var parent ? Joints[parent].Name : null;

    /// <summary>The position of a joint in the rest pose, relative to its parent.</summary>
    public Vector3 RestBelowParent(int joint) =>
        Joints[joint].Parent < 0 ? Joints[joint].Rest : Joints[joint].Rest - Joints[Joints[joint].Parent].Rest;

    /// <summary>
    /// A pose by name. "~Wave" is the mirrored pose, "Sit+Wave" the upper body of "Wave" on the lower body of "Sit", and "Sit&amp;Nod" is "Sit"
    /// with only the parts that "Nod" itself sets. The empty name is the rest pose.
    /// </summary>
    public KeyPose Pose(string name)
    {
        if (name.Length == 0)
            return KeyPose.Rest;
        if (_resolved.TryGetValue(name, out var known))
            return known;
        var separator = name.IndexOfAny(['+', '&']);
        var pose = Resolve(separator < 0 ? name : name[..separator], 0);
        while (separator >= 0)
        {
            var start = separator + 1;
            var end = name.IndexOfAny(['+', '&'], start);
            var part = end < 0 ? name[start..] : name[start..end];
            pose = name[separator] == '+' ? Resolve(part, 0).On(pose, LowerBody) : pose.With(WithoutInherited(part));
            separator = end;
        }

        return _resolved[name] = pose;
    }

    private KeyPose Resolve(string name, int depth)
    {
        if (name.StartsWith('~'))
            return Resolve(name[1..], depth).Mirrored();
        if (depth > MaxInheritedPoses)
            throw new FormatException($"the pose \"{name}\" comes from itself");
        var source = SourceOf(name);
        var pose = (string?)source["from"] is { } from ? Resolve(from, depth + 1) : KeyPose.Rest;
        return pose.With(ReadParts(source));
    }

    private KeyPose WithoutInherited(string name) =>
        name.StartsWith('~') ? WithoutInherited(name[1..]).Mirrored() : KeyPose.Rest.With(ReadParts(SourceOf(name)));

    private JObject SourceOf(string pose) => _poses.TryGetValue(pose, out var source) ? source : throw new FormatException($"{Name} has no pose \"{pose}\"");

    private IEnumerable<(string, Vector3)> ReadParts(JObject source)
    {
        foreach (var (part, value) in source)
        {
            if (part == "from")
                continue;
            if (value is not JArray { Count: 3 } numbers)
                throw new FormatException($"\"{part}\" needs three numbers");
            var vector = new Vector3((float)numbers[0], (float)numbers[1], (float)numbers[2]);
            if (part.IndexOf('>') is var arrow and >= 0)
            {
                foreach (var armPart in Reach(part[..arrow], part[(arrow + 1)..], vector * _size))
                    yield return armPart;
            }
            else
            {
                yield return (part, part.EndsWith(KeyPose.At, StringComparison.Ordinal) ? vector * _size : vector);
            }
        }
    }

    /// <summary>Bends one arm ("handR>head") or both ("hands>head") so that the hand comes to an offset from another joint.</summary>
    /// <param name="offset">The offset of the hand. For both hands, it is that of the right one, and the left one gets the mirrored offset.</param>
    private IEnumerable<(string, Vector3)> Reach(string hand, string landmark, Vector3 offset)
    {
        // Inherited poses may name joints that this rig lacks.
        if (!_indices.TryGetValue(landmark, out var from))
            return [];
        return _arms
            .Where(arm => hand == "hands" || hand == Joints[arm.Hand].Name)
            .SelectMany(arm =>
            {
                var isMirrored = hand == "hands" && Joints[arm.Hand].Rest.X < 0;
                return new ArmReach(Joints[arm.Shoulder], Joints[arm.Elbow], Joints[arm.Hand])
                    .To(Joints[from].Rest + (isMirrored ? offset with { X = -offset.X } : offset));
            });
    }

    private IEnumerable<RigLeg> ReadLegs(JToken? source)
    {
        foreach (var (hip, knee, foot) in ReadLimbs(source))
        {
            var body = hip;
            while (Joints[body].Parent >= 0)
                body = Joints[body].Parent;
            yield return new RigLeg(hip, knee, foot, body);
        }
    }

    /// <summary>Reads lists of three joints. Inherited limbs that this rig lacks are left out.</summary>
    private IEnumerable<(int First, int Middle, int Last)> ReadLimbs(JToken? source) => (source ?? new JArray())
        .Select(static limb => limb.Select(static joint => (string)joint!).ToArray())
        .Where(names => Array.TrueForAll(names, _indices.ContainsKey))
        .Select(names => (_indices[names[0]], _indices[names[1]], _indices[names[2]]));

    private static JToken? First(IReadOnlyList<JObject> layers, string member) =>
        layers.Select(layer => layer[member]).FirstOrDefault(static found => found != null);

    private List<RigJoint> ReadJoints(JObject paths, JObject rest)
    {
        var fullPaths = new Dictionary<string, string>();
        foreach (var (name, path) in paths)
            fullPaths[name] = FullPath((string)path!, fullPaths);
        var parentsFirst = fullPaths
            .OrderBy(static joint => joint.Value.Count(static letter => letter == '/'))
            .ThenBy(static joint => joint.Value, StringComparer.Ordinal);
        var joints = new List<RigJoint>();
        foreach (var (name, path) in parentsFirst)
        {
            var parent = joints.FindLastIndex(joint => path.StartsWith(joint.Path + "/", StringComparison.Ordinal));
            // A joint without a rest position is where its parent is.
            var position = parent >= 0 ? joints[parent].Rest : Vector3.Zero;
            if (rest[name] is JArray { Count: 3 } at)
                position = new Vector3((float)at[0], (float)at[1], (float)at[2]) * _size;
            joints.Add(new RigJoint(name, path, parent, position));
        }

        return joints;
    }

    /// <summary>Resolves a path that begins with an earlier joint, such as "@hips/head".</summary>
    private static string FullPath(string path, Dictionary<string, string> known)
    {
        if (!path.StartsWith('@'))
            return path;
        var slash = path.IndexOf('/');
        return known.TryGetValue(path[1..slash], out var parent)
            ? parent + path[slash..]
            : throw new FormatException($"the joint of \"{path}\" must be listed before it");
    }
}
