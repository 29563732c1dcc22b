using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Text;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Poses the template of a model, and returns its visible meshes for a portrait.</summary>
internal sealed class PortraitFigure
{
    private readonly ContentContext _context;
    private readonly ModelReader _reader;
    private readonly Dictionary<string, Matrix4x4> _transforms = [];
    private readonly List<(JObject Renderer, string Path)> _renderers = [];
    private readonly Dictionary<(string Path, string Property), Vector4> _animatedValues = [];
    private readonly IReadOnlyDictionary<string, PortraitMaterial>? _outfit;
    private readonly JObject? _colours;

    /// <param name="name">The path of the template below "Models/".</param>
    /// <param name="clip">The animation clip that poses the model, or null for the rest pose.</param>
    /// <param name="time">The moment of the clip, from 0 to 1.</param>
    /// <param name="outfit">The materials of all visible objects by name; null to show the objects and materials of the template.</param>
    /// <param name="colours">The colours that replace those of the same names in the model's palette; null to keep all.</param>
    public PortraitFigure(
        ContentContext context, string name, AnimationClip? clip, float time, IReadOnlyDictionary<string, PortraitMaterial>? outfit = null,
        JObject? colours = null)
    {
        _context = context;
        _reader = new ModelReader(context);
        _colours = colours;
        _outfit = outfit;
        var template = context.Asset("Models/" + name, nameof(ObjectTemplate)) ?? throw new ContentException($"there is no model \"{name}\"");
        foreach (var values in clip?.Values ?? [])
            Sample(values, time * clip!.Length);
        AddObject(JObject.Parse(Encoding.UTF8.GetString(template)), "", Matrix4x4.Identity, isActive: true);
    }

    /// <summary>The position of an object relative to the figure's root.</summary>
    public Vector3 PositionOf(string path) => _transforms[path].Translation;

    /// <summary>The transform from an object to the figure's root.</summary>
    public Matrix4x4 TransformOf(string path) => _transforms[path];

    /// <param name="without">The names of objects to leave out, such as one of two alternative pieces of clothing.</param>
    public List<PortraitPiece> Pieces(params string[] without) =>
    [
        .. _renderers.Where(renderer => !without.Contains(Path.GetFileName(renderer.Path))).Select(renderer => Piece(renderer.Renderer, renderer.Path)),
    ];

    private void Sample(KeyedValues values, float time)
    {
        var next = 0;
        while (next < values.Times.Length - 1 && values.Times[next] < time)
            next++;
        var previous = Math.Max(next - 1, 0);
        var length = values.Times[next] - values.Times[previous];
        var progress = length > 0 ? Math.Clamp((time - values.Times[previous]) / length, 0, 1) : 0;
        for (var i = 0; i < values.Targets.Count; i++)
        {
            var target = values.Targets[i];
            var from = values.ValueAt(previous, i);
            var to = values.ValueAt(next, i);
            // A quaternion and its negative are the same rotation. Interpolation needs equal signs.
            if (target.IsRotation && Vector4.Dot(from, to) < 0)
                to = -to;
            _animatedValues[(target.Path, target.Property)] = Vector4.Lerp(from, to, progress);
        }
    }

    /// <summary>Adds an object of the template with all its children.</summary>
    private void AddObject(JObject source, string path, Matrix4x4 parent, bool isActive)
    {
        isActive &= (bool?)source["active"] ?? true;
        var transform = LocalTransform(source, path) * parent;
        _transforms[path] = transform;
        var isVisible = _outfit?.ContainsKey((string)source["name"]!) ?? isActive;
        foreach (var component in (source["components"] as JArray ?? []).Cast<JObject>())
        {
            if (isVisible && component["mesh"] != null)
                _renderers.Add((component, path));
        }

        foreach (var child in (source["children"] as JArray ?? []).Cast<JObject>())
            AddObject(child, (path.Length > 0 ? path + "/" : "") + (string)child["name"]!, transform, isActive);
    }

    private Matrix4x4 LocalTransform(JObject source, string path)
    {
        // The templates of models state positions only: neither rotations nor scales.
        var restPosition = source["position"] is JArray at ? new Vector4((float)at[0], (float)at[1], (float)at[2], 0) : Vector4.Zero;
        var position = _animatedValues.GetValueOrDefault((path, AnimatedValue.Position), restPosition);
        var rotation = _animatedValues.GetValueOrDefault((path, AnimatedValue.Rotation), Vector4.UnitW);
        var scale = _animatedValues.GetValueOrDefault((path, AnimatedValue.Scale), Vector4.One);
        return Matrix4x4.CreateScale(scale.X, scale.Y, scale.Z)
            * Matrix4x4.CreateFromQuaternion(Quaternion.Normalize(rotation.AsQuaternion()))
            * Matrix4x4.CreateTranslation(position.X, position.Y, position.Z);
    }

    private PortraitPiece Piece(JObject renderer, string path)
    {
        var name = (string)(renderer["fineMesh"] ?? renderer["mesh"])!;
        var mesh = MeshFile.Read(name, _context.Asset(name, nameof(Mesh)) ?? throw new ContentException($"there is no mesh \"{name}\""));
        var bones = (renderer["bones"] as JArray ?? []).Select((bone, i) => mesh.BindPoses[i] * _transforms[((string)bone!)[1..]]).ToArray();
        var positions = new Vector3[mesh.Positions.Length];
        var normals = new Vector3[mesh.Positions.Length];
        for (var i = 0; i < positions.Length; i++)
        {
            var transform = bones.Length > 0 ? Blend(bones, mesh.BoneWeights[i]) : _transforms[path];
            positions[i] = Vector3.Transform(mesh.Positions[i], transform);
            normals[i] = Vector3.TransformNormal(mesh.Normals[i], transform);
        }

        var material = _outfit?[Path.GetFileName(path)] ?? MaterialOf((string)renderer["sharedMaterial"]!);
        return new PortraitPiece(mesh, positions, normals, material) { PatchCorners = PatchCornersOf(renderer) };
    }

    private int PatchCornersOf(JObject renderer)
    {
        var model = ((string)renderer["mesh"]!)["Models/".Length..];
        return _context.Exists(ModelReader.Folder + model + ModelReader.Ending)
            ? PatchMesh.CornersIn(_reader.Read(model), isFine: renderer["fineMesh"] != null)
            : 0;
    }

    private PortraitMaterial MaterialOf(string path)
    {
        if (_colours == null)
            return PortraitMaterial.Read(_context, path);
        // The material of a model with its own colours has the model's path.
        var model = _reader.ReadSource(path["Models/".Length..]);
        var colours = (JObject)model["colours"]!;
        // A further colour would move the others in the texture.
        if (_colours.Properties().FirstOrDefault(colour => colours[colour.Name] == null) is { } unknown)
            throw new ContentException($"{path} has no colour \"{unknown.Name}\"");
        colours.Merge(_colours);
        return PortraitMaterial.Of(new Palette(path, model));
    }

    private static Matrix4x4 Blend(Matrix4x4[] bones, BoneWeight weight) =>
        bones[weight.Bone0] * weight.Weight0 + bones[weight.Bone1] * weight.Weight1
        + bones[weight.Bone2] * weight.Weight2 + bones[weight.Bone3] * weight.Weight3;
}
