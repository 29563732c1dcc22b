using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Draws the icons of the wardrobe: every piece that the child can wear, in each of its colours.</summary>
public sealed class ClothesIconStep : IContentStep
{
    private const string Wardrobe = "World/Physicals/Actors/Player/OutfitTextures/";
    private const string Smile = "World/Physicals/Actors/Player/Customization/MouthShapes/Mouth001Smile";
    private const float Chin = 0.57f;
    private const int Size = 192;

    /// <summary>What lies lower is drawn in towards the chin, so that no neck hangs from a face.</summary>
    private const float LowestOfFace = 0.565f;

    public string Name => "clothes icons";

    public int Version => 343;

    public ContentStage Stage => ContentStage.Compositions;

    public string? JobOf(string file) => file == ClothesStep.File ? file : null;

    public void Run(ContentContext context)
    {
        var figure = new ModelReader(context).ReadJson("models/Kid.figure.json");
        var models = new Dictionary<string, string>();
        var declared = (figure["models"] as JObject ?? []).Properties().Concat((figure["hidden"] as JObject ?? []).Properties());
        foreach (var (place, names) in declared.Select(static model => (model.Name, model.Value)))
            models[Path.GetFileName(place)] = (string)(names is JArray both ? both[0] : names)!;

        var icons = new List<(string Path, IReadOnlyList<PortraitPiece> Pieces)>();
        PortraitPiece[] face =
            [WithoutNeck(Piece(context, "Kid/Head", "Models/Kid/Skin")), Piece(context, "Kid/Eyes", "Models/Kid/Eye"), Piece(context, "Kid/Mouth", Smile)];
        foreach (var path in context.PiecesOf(nameof(Material)).Where(static path => path.StartsWith(Wardrobe, StringComparison.Ordinal)))
        {
            var folder = Path.GetDirectoryName(path)!.Replace('\\', '/');
            if (!models.TryGetValue(Path.GetFileName(folder), out var model))
                throw new ContentException($"the child has nothing called \"{Path.GetFileName(folder)}\"", place: path);
            // Hair says little without a face.
            icons.Add(($"{folder}/Icons/{Path.GetFileName(path)}", [Piece(context, model, path), .. folder.Contains("/Hair/") ? face : []]));
        }

        var pictures = icons.AsParallel().AsOrdered()
            .Select(static icon => PortraitPainter.Paint(icon.Pieces, yaw: 22, icon.Pieces.Count > 1 ? new Vector2(Chin, 2) : null, Size))
            .ToArray();
        for (var i = 0; i < pictures.Length; i++)
            PortraitStep.Add(context, icons[i].Path, pictures[i]);
    }

    private static PortraitPiece WithoutNeck(PortraitPiece head) =>
        head with { Positions = Array.ConvertAll(head.Positions, static place => place with { Y = MathF.Max(place.Y, LowestOfFace) }) };

    private static PortraitPiece Piece(ContentContext context, string model, string material)
    {
        var path = "Models/" + model;
        var source = context.Piece(ModelStep.FineMeshOf(path), nameof(Mesh)) ?? context.Piece(path, nameof(Mesh));
        var mesh = MeshFile.Read(model, source ?? throw new ContentException($"there is no model \"{model}\""));
        return new PortraitPiece(mesh, mesh.Positions, mesh.Normals, PortraitMaterial.Read(context, material));
    }
}
