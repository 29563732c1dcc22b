using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Builds the meshes of a portrait from the parts that its file states or inherits, instead of taking them from the pack.</summary>
internal static class PortraitModel
{
    /// <param name="file">The portrait's file.</param>
    /// <param name="source">The description of the portrait, with everything that it inherits.</param>
    public static List<PortraitPiece> Build(ModelReader reader, string file, JObject source)
    {
        if (source["parts"] is not JObject parts)
            throw new ContentException("\"portrait\" must name a model, or \"parts\" must describe one");
        var palette = reader.ReadPaletteSource((string?)source["palette"] ?? ModelReader.CommonPalette);
        var colours = (JObject)palette["colours"]!;
        colours.Merge(source["colours"] ?? new JObject());
        var model = (JObject)source.DeepClone();
        model["colours"] = colours;
        foreach (var patch in source["patches"] as JArray ?? [])
        {
            if ((string?)patch["on"] is { } name && parts[name] == null)
                throw ModelReader.Fault(file, patch, $"there is no part \"{name}\" for the patch to lie on");
        }

        // Transparent parts need a mesh of their own, because a mesh has no triangles inside any of its parts.
        return [.. parts.Properties().GroupBy(OpacityOf).Select(group => PieceOf(reader, file, model, [.. group]))];
    }

    /// <summary>Builds the parts of one opacity, with the patches on them.</summary>
    private static PortraitPiece PieceOf(ModelReader reader, string file, JObject source, JProperty[] parts)
    {
        var piece = (JObject)source.DeepClone();
        piece["parts"] = new JObject(parts);
        // A patch without "on" covers the parts that are as opaque as the first one.
        var firstPart = ((JObject)source["parts"]!).Properties().First().Name;
        var patches = (source["patches"] as JArray ?? []).Where(patch => Array.Exists(parts, own => own.Name == ((string?)patch["on"] ?? firstPart)));
        piece["patches"] = new JArray(patches);
        var model = reader.Read(file, piece);
        var mesh = MeshBuilder.Build(model, file, isFine: true);
        var opacity = OpacityOf(parts[0]);
        return new PortraitPiece(mesh, mesh.Positions, mesh.Normals, PortraitMaterial.Of(model.Palette, opacity))
        {
            PatchCorners = opacity < 1 ? 0 : PatchMesh.CornersIn(model, isFine: true),
        };
    }

    private static float OpacityOf(JProperty part) => (float?)part.Value["opacity"] ?? 1;
}
