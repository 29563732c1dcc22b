/*
 * Turns a table of mouths into a texture and a material for each mouth, and adds the same pair
 * once for the children's eye. Run goes through the rows in order: a row with a single cell sets
 * the folder for the rows after it, and any other row is parsed by ReadFrame and painted and
 * stored by AddMouth. A texture and its material share one path and differ only in their asset
 * type, so the material names its texture by its own path.
 */
using System.Globalization;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Draws the mouths that content/rules/faces.tsv lists, and the eyes of children.</summary>
public sealed class FaceStep : IContentStep
{
    public string Name => "faces";

    public int Version => 16;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file == "rules/faces.tsv" ? file : null;

    public void Run(ContentContext context)
    {
        context.Add(KidMaterials.Eye, nameof(Texture), FacePainter.Eye());
        context.Add(KidMaterials.Eye, nameof(Material), new JObject
        {
            ["shader"] = "EyeShader",
            ["colours"] = new JObject { ["_ColorRecolor"] = "#B07A4E" },
            ["textures"] = new JObject { ["_MainTex"] = KidMaterials.Eye },
        });
        var folder = "";
        foreach (var (number, cells) in TableLines.Read(context, context.File))
        {
            if (cells.Length == 1)
                folder = cells[0];
            else
                AddMouth(context, folder + "/" + cells[0], ReadFrame(cells, number));
        }
    }

    private static void AddMouth(ContentContext context, string path, MouthFrame frame)
    {
        context.Add(path, nameof(Texture), FacePainter.Mouth(frame));
        context.Add(path, nameof(Material), new JObject
        {
            ["shader"] = "VaskelShaderAlpha",
            ["numbers"] = new JObject { ["_Shine"] = 0 },
            ["textures"] = new JObject { ["_MainTex"] = path },
        });
    }

    private static MouthFrame ReadFrame(string[] cells, int line)
    {
        // Cell 0 is the name, so cell i fills value i - 1. Missing or empty cells stay 0: "grin",
        // "0.5", "", "2" gives 0.5, 0, 2, 0, 0, 0.
        var values = new float[6];
        for (var i = 1; i < cells.Length && i <= values.Length; i++)
        {
            if (cells[i].Length > 0 && !float.TryParse(cells[i], CultureInfo.InvariantCulture, out values[i - 1]))
                throw new ContentException($"\"{cells[i]}\" is no number", line: line, place: cells[0]);
        }

        return new MouthFrame(values[0], values[1], values[2], values[3], values[4], values[5]);
    }
}
