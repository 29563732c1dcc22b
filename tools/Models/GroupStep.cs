using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Joins copies of models that share their colours into one mesh, so that a whole flower bed is drawn at once.</summary>
public sealed class GroupStep : IContentStep
{
    private const string Ending = ".group.json";

    public string Name => "groups";

    public int Version => 3;

    public ContentStage Stage => ContentStage.Compositions;

    public string? JobOf(string file) =>
        file.StartsWith(ModelReader.Folder, StringComparison.Ordinal) && file.EndsWith(Ending, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var source = new ModelReader(context).ReadJson(context.File);
        var path = ModelReader.AssetOf(context.File, Ending);
        var parts = new List<(Mesh Mesh, Matrix4x4 Place)>();
        foreach (var (name, places) in source)
        {
            if (context.Piece("Models/" + name, nameof(Mesh)) is not { } bytes)
                throw new ContentException($"there is no model \"{name}\"", place: name);
            var mesh = MeshFile.Read(name, bytes);
            parts.AddRange(places!.Select(place => (mesh, PlaceOf((JArray)place))));
        }

        context.Add(path, nameof(Mesh), MeshFile.Write(Join(path, parts)));
        ModelStep.AddTemplate(context, path, "Models/" + ModelReader.CommonPalette);
    }

    /// <summary>x, y and z, then yaw and size if they aren't 0 and 1.</summary>
    private static Matrix4x4 PlaceOf(JArray place) =>
        Matrix4x4.CreateScale(place.Count > 4 ? (float)place[4] : 1)
        * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(0, place.Count > 3 ? (float)place[3] : 0, 0))
        * Matrix4x4.CreateTranslation((float)place[0], (float)place[1], (float)place[2]);

    private static Mesh Join(string name, List<(Mesh Mesh, Matrix4x4 Place)> parts)
    {
        var first = 0;
        var triangles = new List<int>();
        foreach (var (mesh, _) in parts)
        {
            triangles.AddRange(mesh.Triangles[0].Select(corner => corner + first));
            first += mesh.Positions.Length;
        }

        var joined = new Mesh(name)
        {
            Positions = [.. parts.SelectMany(static part => part.Mesh.Positions.Select(position => Vector3.Transform(position, part.Place)))],
            Normals = [.. parts.SelectMany(static part => part.Mesh.Normals.Select(normal => Vector3.Normalize(Vector3.TransformNormal(normal, part.Place))))],
            Uvs = [.. parts.SelectMany(static part => part.Mesh.Uvs)],
            Triangles = [[.. triangles]],
        };
        joined.Apply();
        return joined;
    }
}
