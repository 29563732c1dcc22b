using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Renders the icons of the wardrobe: each piece of clothing in each of its colours.</summary>
public sealed class ClothesIconStep : IContentStep
{
    private const string SmilingMouth = KidMaterials.Mouths + "Mouth001Smile";
    private const int IconPixels = 192;
    private const float YawDegrees = 22;

    /// <summary>The yaw at which the length of a shoe is seen.</summary>
    private const float ShoeYawDegrees = 50;

    /// <summary>The heights in metres that limit what is fitted into the icons of hair: that of the chin, and one well above the highest hair.</summary>
    private static readonly Vector2 HeightsOfHead = new(0.57f, 2);

    /// <summary>The height in metres to which lower vertices of the head are raised, so that the icons of hair show no neck.</summary>
    private const float LowestOfFace = 0.565f;

    /// <summary>The height in metres to which higher vertices of trousers are lowered. On the child, a shirt hides their rounded top.</summary>
    private const float Waist = 0.285f;

    /// <summary>The height in metres to which higher vertices of the legs are lowered, which turns them into the socks in the icons of shoes.</summary>
    private const float TopOfSocks = 0.135f;

    private const string SockColour = "#DDE7F7";

    public string Name => "clothes icons";

    public int Version => 355;

    public ContentStage Stage => ContentStage.Compositions;

    public string? JobOf(string file) => file == ClothesList.File ? file : null;

    public void Run(ContentContext context)
    {
        var models = ModelsOfKid(context);
        var icons = new List<(string Path, IReadOnlyList<PortraitPiece> Pieces, float Yaw, Vector2? Heights)>();
        PortraitPiece[] face =
        [
            WithoutNeck(Piece(context, "Kid/Head", KidMaterials.Skin)),
            Piece(context, "Kid/Eyes", KidMaterials.Eye),
            Piece(context, "Kid/Mouth", SmilingMouth),
        ];
        var legs = Piece(context, "Kid/Legs", KidMaterials.Skin);
        var socks = CutAt(TopOfSocks, legs) with { Material = PortraitMaterial.Read(context, KidMaterials.Skin, SockColour) };
        foreach (var path in context.PathsOf(nameof(Material)).Where(static path => path.StartsWith(KidMaterials.Wardrobe, StringComparison.Ordinal)))
        {
            var folder = path[..path.LastIndexOf('/')];
            if (!models.TryGetValue(Path.GetFileName(folder), out var model))
                throw new ContentException($"the child has nothing called \"{Path.GetFileName(folder)}\"", place: path);
            var icon = $"{folder}/Icons/{Path.GetFileName(path)}";
            var piece = Piece(context, model, path);
            // Hair is hard to recognise without a face.
            if (folder.Contains("/Hair/"))
                icons.Add((icon, [piece, .. face], YawDegrees, HeightsOfHead));
            else if (folder.Contains("Bottoms/"))
                icons.Add((icon, [CutAt(Waist, piece)], YawDegrees, null));
            // Empty shoes look like buns.
            else if (folder.Contains("Shoes/"))
                icons.Add((icon, [piece, socks], ShoeYawDegrees, null));
            else
                icons.Add((icon, [piece], YawDegrees, null));
        }

        var pictures = Workers.Map(icons, static icon => PortraitPainter.Paint(icon.Pieces, icon.Yaw, icon.Heights, IconPixels));
        for (var i = 0; i < pictures.Length; i++)
            PortraitStep.Add(context, icons[i].Path, pictures[i]);
    }

    /// <summary>The names of the kid's models by the names of their scene objects.</summary>
    private static Dictionary<string, string> ModelsOfKid(ContentContext context)
    {
        var figure = new ModelReader(context).ReadJson("models/Kid.figure.json");
        var visible = (figure["models"] as JObject ?? []).Properties();
        var hidden = (figure["hidden"] as JObject ?? []).Properties();
        var models = new Dictionary<string, string>();
        foreach (var model in visible.Concat(hidden))
            models[Path.GetFileName(model.Name)] = FigureStep.ModelOf(model.Value);
        return models;
    }

    private static PortraitPiece WithoutNeck(PortraitPiece head) =>
        head with { Positions = Array.ConvertAll(head.Positions, static position => position with { Y = MathF.Max(position.Y, LowestOfFace) }) };

    private static PortraitPiece CutAt(float height, PortraitPiece piece) =>
        piece with { Positions = Array.ConvertAll(piece.Positions, position => position with { Y = MathF.Min(position.Y, height) }) };

    private static PortraitPiece Piece(ContentContext context, string model, string material)
    {
        var path = "Models/" + model;
        var source = context.Asset(ModelStep.FineMeshOf(path), nameof(Mesh)) ?? context.Asset(path, nameof(Mesh));
        var mesh = MeshFile.Read(model, source ?? throw new ContentException($"there is no model \"{model}\""));
        return new PortraitPiece(mesh, mesh.Positions, mesh.Normals, PortraitMaterial.Read(context, material));
    }
}
