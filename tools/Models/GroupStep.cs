/*
 * Bakes the placed copies of models into one mesh for each material. Run groups the entries of the
 * source by material, AddMesh pairs each model's stored mesh with the transform of each of its
 * placements, and Merge joins them. The first material goes to the group's own template, and the
 * others become child templates of it. The models' meshes are read as finished assets, so they
 * must exist before this runs.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Merges copies of models into one mesh for each material, so that a whole flower bed takes only two draw calls.</summary>
public sealed class GroupStep : IContentStep
{
    private const string Ending = ".group.json";

    public string Name => "groups";

    public int Version => 9;

    public ContentStage Stage => ContentStage.Compositions;

    public string? JobOf(string file) => ModelReader.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var source = reader.ReadJson(context.File);
        var path = ModelReader.AssetOf(context.File, Ending);
        // GroupBy keeps the order of first appearance, so the first model in the source decides
        // which material the group's own template gets. If a and c share a material and b has
        // another, a and c form the main mesh and b the only child. The source needs at least one
        // entry, since the first batch is read below.
        var batches = source.Properties().GroupBy(copies => reader.MaterialOf(copies.Name)).ToArray();
        var children = new JArray();
        foreach (var batch in batches.Skip(1))
        {
            var childPath = $"{path}/{Path.GetFileName(batch.Key)}";
            AddMesh(context, childPath, batch);
            ModelStep.AddTemplate(context, childPath, batch.Key);
            children.Add(new JObject { ["template"] = childPath });
        }

        AddMesh(context, path, batches[0]);
        ModelStep.AddTemplate(context, path, batches[0].Key, children);
    }

    private static void AddMesh(ContentContext context, string path, IEnumerable<JProperty> copies)
    {
        var parts = new List<(Mesh Mesh, Matrix4x4 Transform)>();
        foreach (var model in copies)
        {
            if (context.Asset("Models/" + model.Name, nameof(Mesh)) is not { } bytes)
                throw new ContentException($"there is no model \"{model.Name}\"", place: model.Name);
            var mesh = MeshFile.Read(model.Name, bytes);
            // All placements of a model share one mesh instance, which Merge only reads. Size, yaw
            // and shift apply in this order, so the size does not affect the shift: [2, 0, 1, 0,
            // 1.5] takes the vertex (1, 0, 0) to (3.5, 0, 1).
            parts.AddRange(model.Value.Select(placement => (mesh, TransformOf((JArray)placement))));
        }

        context.Add(path, nameof(Mesh), MeshFile.Write(Merge(path, parts)));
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
            // Corners index the vertices of their own mesh, so they move up by the number of
            // vertices before it: after a mesh with 4 vertices, corner 2 becomes 6. This fits only
            // while the positions, normals and UVs below are joined in the same order of parts.
            // AddRange runs the lambda at once, before firstVertex changes.
            triangles.AddRange(mesh.Triangles[0].Select(corner => corner + firstVertex));
            firstVertex += mesh.Positions.Length;
        }

        var merged = new Mesh(name)
        {
            Positions = [.. parts.SelectMany(static part => Array.ConvertAll(part.Mesh.Positions, position => Transformed(position, part.Transform)))],
            Normals = [.. parts.SelectMany(static part => Array.ConvertAll(part.Mesh.Normals, normal => TransformedNormal(normal, part.Transform)))],
            Uvs = [.. parts.SelectMany(static part => part.Mesh.Uvs)],
            Triangles = [[.. triangles]],
        };
        merged.Apply();
        return merged;
    }

    /// <summary>
    /// The transform moves positions off the steps that MeshBuilder rounds to, so they are rounded
    /// again.
    /// </summary>
    private static Vector3 Transformed(Vector3 position, Matrix4x4 transform) => MeshBuilder.RoundedPosition(Vector3.Transform(position, transform));

    /// <summary>
    /// The size is the same in all directions, so the plain transform keeps normals perpendicular,
    /// and normalizing takes the size out of their length.
    /// </summary>
    private static Vector3 TransformedNormal(Vector3 normal, Matrix4x4 transform) =>
        MeshBuilder.RoundedNormal(Vector3.Normalize(Vector3.TransformNormal(normal, transform)));
}
