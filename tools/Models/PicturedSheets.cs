using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Adds a mesh and a material for each sheet of a model that shows a repeating picture.</summary>
internal static class PicturedSheets
{
    /// <summary>The grey of the pictures that stands for the sheet's own colour. It leaves room for lighter marks.</summary>
    private const float PlainGrey = 0xF4 / 255f;

    /// <summary>After all that stands on the ground, whose covered pixels are then never shaded.</summary>
    private const int FirstQueue = 2400;

    /// <returns>The child objects that draw the sheets.</returns>
    public static JArray Add(ContentContext context, Model model, string path)
    {
        var objects = new JArray();
        // The highest sheet comes first, for the same reason.
        foreach (var (number, sheet) in model.Sheets.Where(static sheet => sheet.Picture != null).OrderByDescending(static sheet => sheet.Height).Index())
        {
            var name = path + "/" + sheet.Name;
            context.Add(name, nameof(Mesh), MeshFile.Write(MeshOf(model, sheet, name)));
            context.Add(name, nameof(Material), Encoding.UTF8.GetBytes(MaterialOf(sheet, model.Palette, FirstQueue + number).ToString()));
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

        var back = Quaternion.Inverse(sheet.Turn);
        var flat = corners.Keys.Select(corner => Vector3.Transform(corner.Position - sheet.Place, back));
        var mesh = new Mesh(name)
        {
            Positions = [.. corners.Keys.Select(static corner => corner.Position)],
            Normals = [.. corners.Keys.Select(static corner => corner.Normal)],
            Uvs = [.. flat.Select(place => new Vector2(place.X, place.Z) / sheet.Tile)],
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
        return material;
    }
}
