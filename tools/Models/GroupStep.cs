using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Merges copies of models that share a palette into one mesh, so that a whole flower bed is a single draw call.</summary>
public sealed class GroupStep : IContentStep
{
    private const string Ending = ".group.json";

    public string Name => "groups";

    public int Version => 3;

    public ContentStage Stage => ContentStage.Compositions;

    public string? JobOf(string file) => ModelReader.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var source = new ModelReader(context).ReadJson(context.File);
        var path = ModelReader.AssetOf(context.File, Ending);
        var parts = new List<(Mesh Mesh, Matrix4x4 Transform)>();
        foreach (var (name, placements) in source)
        {
            if (context.Asset("Models/" + name, nameof(Mesh)) is not { } bytes)
                throw new ContentException($"there is no model \"{name}\"", place: name);
            var mesh = MeshFile.Read(name, bytes);
            parts.AddRange(placements!.Select(placement => (mesh, TransformOf((JArray)placement))));
        }

        context.Add(path, nameof(Mesh), MeshFile.Write(Merge(path, parts)));
        ModelStep.AddTemplate(context, path, "Models/" + ModelReader.CommonPalette);
    }

    /// <summary>Reads a placement: x, y and z, optionally followed by the yaw and the size.</summary>
    private static Matrix4x4 TransformOf(JArray placement) =>
        Matrix4x4.CreateScale(placement.Count > 4 ? (float)placement[4] : 1)
        * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(0, placement.Count > 3 ? (float)placement[3] : 0, 0))
        * Matrix4x4.CreateTranslation((float)placement[0], (float)placement[1], (float)placement[2]);

    private static Mesh Merge(string name, List<(Mesh Mesh, Matrix4x4 Transform)> parts)
    {
        var firstVertex = 0;
        var triangles = new List<int>();
        foreach (var (mesh, _) in parts)
        {
            triangles.AddRange(mesh.Triangles[0].Select(corner => corner + firstVertex));
            firstVertex += mesh.Positions.Length;
        }

        var merged = new Mesh(name)
        {
            Positions = [.. parts.SelectMany(static part => Array.ConvertAll(part.Mesh.Positions, position => Vector3.Transform(position, part.Transform)))],
            Normals = [.. parts.SelectMany(static part => Array.ConvertAll(part.Mesh.Normals, normal => Transformed(normal, part.Transform)))],
            Uvs = [.. parts.SelectMany(static part => part.Mesh.Uvs)],
            Triangles = [[.. triangles]],
        };
        merged.Apply();
        return merged;
    }

    private static Vector3 Transformed(Vector3 normal, Matrix4x4 transform) => Vector3.Normalize(Vector3.TransformNormal(normal, transform));
}
