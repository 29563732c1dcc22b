/*
 * Adds a small JSON material for each used material path in the key table that has no asset file
 * yet. Run takes the colour from the last part of the path, and the key table is the one file that
 * gives this step a job.
 */
using System.Linq;
using Newtonsoft.Json.Linq;
using Tech.General;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Generates placeholders for missing materials, in the colour that their name contains, or else in a bright one.</summary>
public sealed class MaterialRecipes : IContentStep
{
    public string Name => "materials";

    public int Version => 22;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == KeyTable.File ? "materials" : null;

    public void Run(ContentContext context)
    {
        var colours = Colours.Read(context);
        // Rows can share a path, so only the first row of each counts.
        foreach (var row in KeyTable.Read(context).Rows.Where(static row => row is { IsUsed: true, AssetType: "material" }).DistinctBy(static row => row.Path))
        {
            var file = $"assets/{row.Path}.material.json";
            if (context.Exists(file))
                continue;
            var colour = colours.For(PathHelper.GetFileName(row.Path)).ToHex();
            context.AddPlaceholder(file, new JObject { ["shader"] = "VaskelShader", ["colours"] = new JObject { ["_Color"] = colour } });
        }
    }
}
