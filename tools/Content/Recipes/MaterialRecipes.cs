using System;
using System.Linq;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Generates placeholders for missing materials, in the colour that their name contains.</summary>
public sealed class MaterialRecipes : IContentStep
{
    public string Name => "materials";

    public int Version => 17;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == KeyTable.File ? "materials" : null;

    public void Run(ContentContext context)
    {
        var colours = Colours.Read(context);
        foreach (var row in KeyTable.Read(context).Rows.Where(static row => row is { IsUsed: true, AssetType: "material" }).DistinctBy(static row => row.Path))
        {
            var name = row.Path[(row.Path.LastIndexOf('/') + 1)..];
            var colour = colours.For(name).ToHex();
            var source = row.Content switch
            {
                // No mouth looks better than a wrong one.
                "mouth frame" or "eye frame" => Plain("UnlitTransparent", "#FFFFFF00"),
                "tutorial material" => Plain("TutorialOverlay", "#101830B0"),
                "shadow material" => Plain("SpriteShaderSolidColor", "#34466B"),
                "shared material" => Plain(name.StartsWith("Outline", StringComparison.Ordinal) ? "Outline" : "UnlitTransparent", "#FFFFFF"),
                "sticker material" => Plain("SpriteOutline", "#FFFFFF"),
                _ => Plain("VaskelShader", colour),
            };
            context.AddPlaceholder($"assets/{row.Path}.material.json", Encoding.UTF8.GetBytes(source.ToString(Formatting.Indented)));
        }

        // The materials of other placeholders.
        foreach (var (name, colour) in colours.All)
        {
            var material = Plain("VaskelShader", colour.ToHex()).ToString(Formatting.Indented);
            context.AddPlaceholder($"assets/Looks/Paint/{name}.material.json", Encoding.UTF8.GetBytes(material));
        }
    }

    private static JObject Plain(string shader, string colour) =>
        new() { ["shader"] = shader, ["colours"] = new JObject { ["_Color"] = colour } };
}
