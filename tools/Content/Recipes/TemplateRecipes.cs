using System;
using System.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Generates placeholders for all templates that the program loads, so that every screen and game can be opened.</summary>
public sealed class TemplateRecipes : IContentStep
{
    public string Name => "templates";

    public int Version => 2227;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == LayoutTable.File ? "templates" : null;

    public void Run(ContentContext context)
    {
        var catalog = new RecipeCatalog(context);
        var rows = catalog.Keys.Rows
            .Where(static row => row is { AssetType: "objectTemplate", IsUsed: true })
            .DistinctBy(static row => row.Path)
            .ToDictionary(static row => row.Path, StringComparer.Ordinal);
        var sketches = catalog.Layouts.Sketches(catalog.Keys).Where(static sketch => !sketch.IsScene).ToList();
        // Templates without a layout class need no more than a root object.
        sketches.AddRange(rows.Keys.Except(sketches.Select(static sketch => sketch.Path)).Select(static path =>
            new Sketch(path, IsScene: false, [new SketchObject(path[(path.LastIndexOf('/') + 1)..])])));
        foreach (var sketch in sketches)
        {
            var template = catalog.WriteTemplate(sketch, rows.TryGetValue(sketch.Path, out var row) ? row : null);
            context.AddPlaceholder($"assets/{sketch.Path}.template.json", RecipeCatalog.Bytes(template));
        }
    }
}
