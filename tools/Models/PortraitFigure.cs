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

/// <summary>Reads the template of a model, moves its joints and gives all that is to be seen of it.</summary>
internal sealed class PortraitFigure
{
    private readonly ContentContext _context;
    private readonly Dictionary<string, Matrix4x4> _places = [];
    private readonly List<(JObject Renderer, string Path)> _renderers = [];
    private readonly Dictionary<(string Path, string Property), Vector4> _moved = [];
    private readonly IReadOnlyDictionary<string, PortraitMaterial>? _outfit;

    /// <param name="context">Where meshes and materials come from.</param>
    /// <param name="name">The template's name below "Models/".</param>
    /// <param name="clip">A moment of a movement, or null.</param>
    /// <param name="at">The moment, from 0 to 1.</param>
    /// <param name="outfit">What is seen of it, by the objects' names, and what that is painted with; null: as the template has it.</param>
    public PortraitFigure(ContentContext context, string name, AnimationClip? clip, float at, IReadOnlyDictionary<string, PortraitMaterial>? outfit = null)
    {
        _context = context;
        _outfit = outfit;
        var template = context.Piece("Models/" + name, nameof(ObjectTemplate)) ?? throw new ContentException($"there is no model \"{name}\"");
        foreach (var values in clip?.Values ?? [])
            Sample(values, at * clip!.Length);
        Walk(JObject.Parse(Encoding.UTF8.GetString(template)), "", Matrix4x4.Identity, isSeen: true);
    }

    /// <summary>Where an object is, seen from the figure's root.</summary>
    public Vector3 PlaceOf(string path) => _places[path].Translation;

    /// <summary>The transform from an object to the figure's root.</summary>
    public Matrix4x4 MatrixOf(string path) => _places[path];

    /// <param name="without">The names of objects to leave out, such as one of two alternative pieces of clothing.</param>
    public List<PortraitPiece> Pieces(params string[] without) =>
    [
        .. _renderers.Where(renderer => !without.Contains(Path.GetFileName(renderer.Path))).Select(renderer => Piece(renderer.Renderer, renderer.Path)),
    ];

    private void Sample(KeyedValues values, float time)
    {
        var last = 0;
        while (last < values.Times.Length - 1 && values.Times[last] < time)
            last++;
        var first = Math.Max(last - 1, 0);
        var length = values.Times[last] - values.Times[first];
        var share = length > 0 ? Math.Clamp((time - values.Times[first]) / length, 0, 1) : 0;
        for (var i = 0; i < values.Targets.Count; i++)
        {
            var from = values.Values[first * values.Targets.Count + i];
            var to = values.Values[last * values.Targets.Count + i];
            var isFlipped = Vector4.Dot(from, to) < 0 && values.Targets[i].IsRotation;
            _moved[(values.Targets[i].Path, values.Targets[i].Property)] = Vector4.Lerp(from, isFlipped ? -to : to, share);
        }
    }

    private void Walk(JObject thing, string path, Matrix4x4 parent, bool isSeen)
    {
        isSeen &= (bool?)thing["active"] ?? true;
        var position = thing["position"] is JArray at ? new Vector4((float)at[0], (float)at[1], (float)at[2], 0) : Vector4.Zero;
        position = _moved.GetValueOrDefault((path, AnimatedValue.Position), position);
        var turn = _moved.GetValueOrDefault((path, AnimatedValue.Rotation), Vector4.UnitW);
        var scale = _moved.GetValueOrDefault((path, AnimatedValue.Scale), Vector4.One);
        var place = Matrix4x4.CreateScale(scale.X, scale.Y, scale.Z)
            * Matrix4x4.CreateFromQuaternion(Quaternion.Normalize(new Quaternion(turn.X, turn.Y, turn.Z, turn.W)))
            * Matrix4x4.CreateTranslation(position.X, position.Y, position.Z) * parent;
        _places[path] = place;
        foreach (var component in (thing["components"] as JArray ?? []).Cast<JObject>())
        {
            if (component["mesh"] != null && (_outfit?.ContainsKey((string)thing["name"]!) ?? isSeen))
                _renderers.Add((component, path));
        }

        foreach (var child in (thing["children"] as JArray ?? []).Cast<JObject>())
            Walk(child, (path.Length > 0 ? path + "/" : "") + (string)child["name"]!, place, isSeen);
    }

    private PortraitPiece Piece(JObject renderer, string path)
    {
        var name = (string)(renderer["fineMesh"] ?? renderer["mesh"])!;
        var mesh = MeshFile.Read(name, _context.Piece(name, nameof(Mesh)) ?? throw new ContentException($"there is no mesh \"{name}\""));
        var bones = (renderer["bones"] as JArray ?? []).Select((bone, i) => mesh.BindPoses[i] * _places[((string)bone!)[1..]]).ToArray();
        var positions = new Vector3[mesh.Positions.Length];
        var normals = new Vector3[mesh.Positions.Length];
        for (var i = 0; i < positions.Length; i++)
        {
            var place = bones.Length > 0 ? Mixed(bones, mesh.BoneWeights[i]) : _places[path];
            positions[i] = Vector3.Transform(mesh.Positions[i], place);
            normals[i] = Vector3.TransformNormal(mesh.Normals[i], place);
        }

        var material = _outfit?[Path.GetFileName(path)] ?? PortraitMaterial.Read(_context, (string)renderer["sharedMaterial"]!);
        return new PortraitPiece(mesh, positions, normals, material);
    }

    private static Matrix4x4 Mixed(Matrix4x4[] bones, BoneWeight weight) =>
        bones[weight.Bone0] * weight.Weight0 + bones[weight.Bone1] * weight.Weight1
        + bones[weight.Bone2] * weight.Weight2 + bones[weight.Bone3] * weight.Weight3;
}
