using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Makes the painted band that surrounds an outdoor area.</summary>
public sealed class HorizonStep : IContentStep
{
    public const string Ending = ".horizon.json";

    /// <summary>The share of the picture that is below the ground, since the land ends before it reaches the band.</summary>
    private const float ShareBelowGround = 0.125f;

    /// <summary>The width of the picture divided by its height.</summary>
    private const float Aspect = 2;

    /// <summary>The share of the picture's height that is used.</summary>
    /// <remarks>The texture repeats, so filtering would blend its top row with its bottom row and draw a line across the sky.</remarks>
    private const float UsedHeight = 0.98f;

    private const int StepsPerCorner = 8;

    /// <summary>The metres by which the band is longer in the south, where the camera stands. Its ends would otherwise be in view.</summary>
    private const float SouthernExtension = 18;

    public string Name => "horizons";

    public int Version => 343;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => ModelReader.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var source = new ModelReader(context).ReadJson(context.File);
        var path = ModelReader.AssetOf(context.File, Ending);
        var low = new Vector2((float)source["from"]![0]!, (float)source["from"]![1]! - SouthernExtension);
        var high = new Vector2((float)source["to"]![0]!, (float)source["to"]![1]!);
        var ring = Around(low, high, (float)source["distance"]!).ToList();
        context.Add(path, nameof(Mesh), MeshFile.Write(Band(path, ring, (float)source["height"]!)));
        var material = new JObject { ["shader"] = "Horizon", ["textures"] = new JObject { ["_MainTex"] = source["picture"] } };
        context.Add(path, nameof(Material), material);
        ModelStep.AddTemplate(context, path, path, castsShadow: false);
    }

    /// <summary>The outline of a rectangle that has been enlarged by a distance on all sides, with round corners, anticlockwise as seen from above.</summary>
    private static IEnumerable<Vector2> Around(Vector2 low, Vector2 high, float distance)
    {
        Vector2[] corners = [high, new(low.X, high.Y), low, new(high.X, low.Y)];
        for (var corner = 0; corner < corners.Length; corner++)
            for (var step = 0; step <= StepsPerCorner; step++)
            {
                var (sine, cosine) = MathF.SinCos((corner + (float)step / StepsPerCorner) * MathF.PI / 2);
                yield return corners[corner] + new Vector2(cosine, sine) * distance;
            }
    }

    private static Mesh Band(string name, List<Vector2> ring, float height)
    {
        ring.Add(ring[0]);
        var length = ring.Zip(ring.Skip(1), Vector2.Distance).Sum();
        // The copies must close the ring, so their number is whole.
        var copies = MathF.Max(1, MathF.Round(length / (height * Aspect)));
        var positions = new List<Vector3>();
        var uvs = new List<Vector2>();
        var triangles = new List<int>();
        var distance = 0f;
        for (var i = 0; i < ring.Count; i++)
        {
            if (i > 0)
            {
                distance += Vector2.Distance(ring[i - 1], ring[i]);
                var corner = positions.Count;
                // Only the inner side is drawn, so a camera outside the ring looks through it.
                triangles.AddRange([corner - 2, corner, corner + 1, corner - 2, corner + 1, corner - 1]);
            }

            foreach (var edge in (ReadOnlySpan<float>)[0, 1])
            {
                positions.Add(new Vector3(ring[i].X, (edge - ShareBelowGround) * height, ring[i].Y));
                uvs.Add(new Vector2(-distance / length * copies, edge * UsedHeight));
            }
        }

        var mesh = new Mesh(name)
        {
            Positions = [.. positions],
            Normals = [.. positions.Select(static _ => Vector3.UnitY)],
            Uvs = [.. uvs],
            Triangles = [[.. triangles]],
        };
        mesh.Apply();
        return mesh;
    }
}
