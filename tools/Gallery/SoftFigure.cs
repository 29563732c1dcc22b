/*
 * Builds a skinned figure out of stretched balls in the rest pose of a rig. Round and Limb
 * describe one ball each and pass it to Add, which appends its vertices, colours, weights and
 * triangles to shared lists. The first call of Place turns these lists into a mesh that all later
 * copies share, so all parts must be added before it. Vertex weights, bind poses and bones are all
 * matched by the index of a joint in the rig.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using WrenfoldTools.Animators;

namespace Gallery;

/// <summary>A simple figure of balls on the joints of a rig, for engine scenes and for rigs without a model.</summary>
internal sealed class SoftFigure
{
    private static readonly Mesh Ball = Shapes.Ball(7);

    private readonly Rig _rig;
    private readonly List<Vector3> _positions = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Color> _colours = [];
    private readonly List<BoneWeight> _weights = [];
    private readonly List<int> _triangles = [];
    /// <summary>
    /// Created by the first Place and kept from then on; parts added later do not reach it.
    /// </summary>
    private Mesh? _mesh;

    public SoftFigure(Rig rig)
    {
        _rig = rig;
        Size = SizeOf(rig);
    }

    /// <summary>The size of the figure, relative to the usual size of its kind.</summary>
    public float Size { get; }

    /// <summary>The height of a rig's hips, relative to the usual one for its number of legs. Rigs without hips have the usual size.</summary>
    public static float SizeOf(Rig rig)
    {
        const float UsualHipHeightOnFourLegs = 0.3f;
        const float UsualHipHeightOnTwoLegs = 0.24f;
        // Joint names must be unique in a rig, as ToDictionary throws on a repeated key.
        var restPoses = rig.Joints.ToDictionary(static joint => joint.Name, static joint => joint.Rest);
        if (!restPoses.TryGetValue("hips", out var hips))
            return 1;
        // The joint "frontL" marks a rig on four legs. Hips at 0.36 give 0.36 / 0.24 = 1.5 on two
        // legs, but 0.36 / 0.3 = 1.2 on four. RigFigure divides the scale by this value to bring
        // figures to the same size.
        return hips.Y / (restPoses.ContainsKey("frontL") ? UsualHipHeightOnFourLegs : UsualHipHeightOnTwoLegs);
    }

    public bool Has(string joint) => _rig.Joints.Any(known => known.Name == joint);

    /// <summary>A child with the proportions of the world's children.</summary>
    public static SoftFigure Kid(Rig rig, string top = "#3F86F0", string trousers = "#35507E", string hair = "#5B3A29", string skin = "#F6C9A0")
    {
        // Limbs follow the rig's joints, but the balls have fixed places, so the rig must rest in
        // the pose that these numbers describe. It also needs each joint named here, or IndexOf
        // throws.
        var kid = new SoftFigure(rig);
        // The side mirrors x and selects the joints: -1 gives "armL" at negative x, 1 gives "armR"
        // at positive x.
        foreach (var side in new[] { -1, 1 })
        {
            var end = side < 0 ? "L" : "R";
            kid.Limb("arm" + end, "elbow" + end, 0.06f, 0.055f, top);
            kid.Limb("elbow" + end, "hand" + end, 0.055f, 0.05f, top);
            kid.Round("hand" + end, new Vector3(0.4f * side, 0.455f, 0), new Vector3(0.062f), skin);
            kid.Limb("leg" + end, "knee" + end, 0.074f, 0.068f, trousers);
            kid.Limb("knee" + end, "foot" + end, 0.068f, 0.06f, trousers);
            kid.Round("foot" + end, new Vector3(0.1f * side, 0.045f, 0.032f), new Vector3(0.07f, 0.05f, 0.096f), "#FFFFFF");
            kid.Round("head", new Vector3(0.262f * side, 0.79f, 0), new Vector3(0.052f), skin);
            kid.Round("head", new Vector3(0.098f * side, 0.795f, 0.232f), new Vector3(0.036f, 0.054f, 0.02f), "#2B2233");
            // The offset of -0.01 is not mirrored, so the white spots sit on the same side of both
            // eyes, at x = -0.108 and 0.088, as if lit from one direction.
            kid.Round("head", new Vector3(0.098f * side - 0.01f, 0.817f, 0.25f), new Vector3(0.012f), "#FFFFFF");
            kid.Round("head", new Vector3(0.165f * side, 0.725f, 0.197f), new Vector3(0.038f, 0.026f, 0.02f), "#F59A86");
            kid.Round("head", new Vector3(0.11f * side, 1.0f, 0.14f), new Vector3(0.14f, 0.076f, 0.1f), hair);
        }

        kid.Round("hips", new Vector3(0, 0.245f, 0), new Vector3(0.178f, 0.138f, 0.158f), trousers);
        kid.Round("belly", new Vector3(0, 0.33f, 0), new Vector3(0.182f, 0.13f, 0.16f), top);
        kid.Round("chest", new Vector3(0, 0.4f, 0), new Vector3(0.17f, 0.13f, 0.15f), top);
        kid.Round("head", new Vector3(0, 0.79f, 0), new Vector3(0.268f, 0.253f, 0.248f), skin);
        kid.Round("head", new Vector3(0, 0.915f, -0.055f), new Vector3(0.276f, 0.214f, 0.25f), hair);
        kid.Round("head", new Vector3(0, 1.13f, -0.03f), new Vector3(0.055f), hair);
        kid.Round("head", new Vector3(0, 0.742f, 0.25f), new Vector3(0.024f, 0.02f, 0.02f), "#EDAF86");
        kid.Round("head", new Vector3(0, 0.688f, 0.226f), new Vector3(0.04f, 0.014f, 0.014f), "#B5503F");
        return kid;
    }

    /// <summary>Adds a ball that moves with a joint. Its position is that in the rest pose.</summary>
    public void Round(string joint, Vector3 place, Vector3 radii, string colour) =>
        Add(place, Quaternion.Identity, radii, Color.FromHex(colour), _ => new BoneWeight((ushort)IndexOf(joint), 1));

    /// <summary>Adds a limb between two joints, which bends near the second one.</summary>
    public void Limb(string from, string to, float radiusFrom, float radiusTo, string colour)
    {
        var first = IndexOf(from);
        var last = IndexOf(to);
        var start = _rig.Joints[first].Rest;
        var end = _rig.Joints[last].Rest;
        // The two joints must rest at different places, because the length is a divisor below and
        // the direction is normalised.
        var length = (end - start).Length();
        var along = Vector3.Normalize(end - start);
        var radius = (radiusFrom + radiusTo) / 2;
        // The ball is long in z, which is turned along the limb. Half the length plus the radius
        // makes it reach one radius past both joints, so that neighbouring parts overlap. The two
        // radii are only averaged: 0.06 and 0.055 give an even 0.0575.
        Add((start + end) / 2, Rotations.Looking(along, Vector3.UnitY), new Vector3(radius, radius, length / 2 + radius), Color.FromHex(colour), place =>
        {
            // The second joint's share is 0 up to three quarters of the length, 0.25 at the joint
            // itself and at most 0.5, from 1.25 lengths on. The first joint gets the remainder, so
            // the weights add up to 1 and the bend is smooth.
            var share = float.Clamp((Vector3.Dot(place - start, along) / length - 0.75f) * 2, 0, 1) / 2;
            return new BoneWeight((ushort)first, 1 - share, (ushort)last, share);
        });
    }

    /// <summary>Adds a copy of the figure to the scene.</summary>
    public SceneObject Place(string name, Vector3 position, float yaw = 0)
    {
        var root = new SceneObject(name);
        var bones = RigObjects.AddTo(root, _rig);
        var renderer = root.Add<SkinnedMeshRenderer>();
        renderer.SharedMesh = _mesh ??= CreateMesh();
        renderer.SharedMaterial = new Material(Shader.Find("VertexBlend")!);
        renderer.Bones = bones;
        renderer.LocalBounds = new Bounds(new Vector3(-1), new Vector3(1, 2, 1));
        root.Transform.Position = position;
        root.Transform.LocalEuler = new Vector3(0, yaw, 0);
        return root;
    }

    /// <summary>
    /// Returns the joint's position in the rig's list, which is what the bone weights store. An
    /// unknown name throws, with the rig and the joint in the message.
    /// </summary>
    private int IndexOf(string joint)
    {
        for (var i = 0; i < _rig.Joints.Count; i++)
        {
            if (_rig.Joints[i].Name == joint)
                return i;
        }

        throw new KeyNotFoundException($"{_rig.Name} has no joint \"{joint}\".");
    }

    /// <summary>
    /// Appends one entry per vertex to each of the four vertex lists, which must stay equally long.
    /// The weights are computed from the final place in the rest pose, not from the point on the
    /// ball.
    /// </summary>
    private void Add(Vector3 centre, Quaternion turn, Vector3 radii, Color colour, Func<Vector3, BoneWeight> weigh)
    {
        // Ball's triangles count from 0, so they are shifted by the vertices already present:
        // after a ball of n vertices, corner 5 becomes n + 5.
        var first = _positions.Count;
        foreach (var point in Ball.Positions)
        {
            // The factor 2 brings points at 0.5 from the centre to 1, so that the radii are true
            // half-widths.
            var place = centre + Vector3.Transform(point * 2 * radii, turn);
            _positions.Add(place);
            // Normals are divided by the radii, not multiplied, to stay perpendicular to a
            // stretched surface: on a ball that is long in z they lean away from z. No radius may
            // be zero.
            _normals.Add(Vector3.Normalize(Vector3.Transform(point / radii, turn)));
            _colours.Add(colour);
            _weights.Add(weigh(place));
        }

        foreach (var corner in Ball.Triangles[0])
            _triangles.Add(first + corner);
    }

    private Mesh CreateMesh()
    {
        var binds = new Matrix4x4[_rig.Joints.Count];
        // Moves a vertex from the rest pose into the space of its joint: with a joint at height
        // 0.3, a vertex at 0.33 ends up at 0.03. A translation is enough as long as the joints
        // rest without rotation.
        for (var i = 0; i < binds.Length; i++)
            binds[i] = Matrix4x4.CreateTranslation(-_rig.Joints[i].Rest);
        // The lists are copied into arrays. The texture coordinates stay zero, since the look
        // comes from the vertex colours.
        var mesh = new Mesh(_rig.Name)
        {
            Positions = [.. _positions],
            Normals = [.. _normals],
            Uvs = new Vector2[_positions.Count],
            Colors = [.. _colours],
            BoneWeights = [.. _weights],
            BindPoses = binds,
            Triangles = [[.. _triangles]],
        };
        mesh.Apply();
        return mesh;
    }
}
