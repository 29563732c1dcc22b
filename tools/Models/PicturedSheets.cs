using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Adds a mesh and a material for each sheet of a model that shows a repeating texture.</summary>
internal static class PicturedSheets
{
    /// <summary>The grey in the textures that shows as the sheet's own colour. It leaves room for lighter marks.</summary>
    private const float PlainGrey = 0xF4 / 255f;

    /// <summary>The render queue of the first sheet.</summary>
    /// <remarks>Everything that stands on the ground is drawn earlier, so that the pixels that it covers are never shaded.</remarks>
    private const int FirstQueue = 2400;

    /// <returns>The child objects that draw the sheets.</returns>
    public static JArray Add(ContentContext context, Model model, string path)
    {
        var objects = new JArray();
        // The highest sheet is drawn first, so that it hides the lower ones before they are shaded.
        foreach (var (index, sheet) in model.Sheets.Where(static sheet => sheet.Picture != null).OrderByDescending(static sheet => sheet.Height).Index())
        {
            var name = path + "/" + sheet.Name;
            context.Add(name, nameof(Mesh), MeshFile.Write(MeshOf(model, sheet, name)));
            context.Add(name, nameof(Material), MaterialOf(sheet, model.Palette, FirstQueue + index));
            var renderer = new JObject { ["type"] = nameof(MeshRenderer), ["mesh"] = name, ["sharedMaterial"] = name, ["castsShadow"] = false };
            objects.Add(new JObject { ["name"] = sheet.Name, ["components"] = new JArray(renderer) });
        }

        return objects;
    }

    private static Mesh MeshOf(Model model, Sheet sheet, string name)
    {
        var corners = new Dictionary<MeshCorner, int>();
        var triangles = new List<int>();
        foreach (var corner in SheetSurface.Of(sheet, SheetOutline.Of(sheet), SheetOutline.Covers(sheet, model.Sheets)).SelectMany(static triangle => triangle))
        {
            corners.TryAdd(corner, corners.Count);
            triangles.Add(corners[corner]);
        }

        var toSheet = Quaternion.Inverse(sheet.Rotation);
        var positionsOnSheet = corners.Keys.Select(corner => Vector3.Transform(corner.Position - sheet.Position, toSheet));
        var mesh = new Mesh(name)
        {
            Positions = [.. corners.Keys.Select(static corner => corner.Position)],
            Normals = [.. corners.Keys.Select(static corner => corner.Normal)],
            Uvs = [.. positionsOnSheet.Select(position => new Vector2(position.X, position.Z) / sheet.Tile)],
            Triangles = [[.. triangles]],
        };
        mesh.Apply();
        return mesh;
    }

    private static JObject MaterialOf(Sheet sheet, Palette palette, int queue)
    {
        var colour = palette.ColourOf(sheet.Colour);
        var material = new JObject
        {
            ["shader"] = sheet.Flow == null ? "RecolorDiffuse" : "Unlit",
            ["queue"] = queue,
            ["vectors"] = new JObject { ["_Color"] = new JArray(colour.R / PlainGrey, colour.G / PlainGrey, colour.B / PlainGrey, 1) },
            ["textures"] = new JObject { ["_MainTex"] = sheet.Picture },
        };
        if (sheet.Flow is { } flow)
            material["vectors"]!["_Flow"] = new JArray(flow.X / sheet.Tile, flow.Y / sheet.Tile, 0, 0);
        if (sheet.Clouds < 1)
            material["numbers"] = new JObject { ["_CloudsInfluence"] = sheet.Clouds };
        return material;
    }
}
