using System;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes every template that the program loads and nobody has made, so that every screen and game opens from the first day on.</summary>
public sealed class TemplateRecipes : IContentStep
{
    public string Name => "templates";

    public int Version => 2207;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == LayoutTable.File ? "templates" : null;

    public void Run(ContentContext context)
    {
        var book = new RecipeCatalog(context);
        var rows = book.Keys.Rows
            .Where(static row => row is { AssetType: "objectTemplate", IsUsed: true })
            .DistinctBy(static row => row.Path)
            .ToDictionary(static row => row.Path, StringComparer.Ordinal);
        var sketches = book.Layouts.Sketches(book.Keys).Where(static sketch => !sketch.IsScene).ToList();
        // No class looks into the others: they may be as simple as they like.
        sketches.AddRange(rows.Keys.Except(sketches.Select(static sketch => sketch.Path)).Select(static path =>
            new Sketch(path, IsScene: false, [new SketchObject(path[(path.LastIndexOf('/') + 1)..])])));
        // A book that has been written brings its own.
        sketches.RemoveAll(sketch => sketch.Path.StartsWith(BookFile.TopicAssets, StringComparison.Ordinal)
            && context.Exists($"{BookFile.TopicFolder}/{sketch.Roots[0].Name}{BookFile.Ending}"));
        foreach (var sketch in sketches)
        {
            var template = book.WriteTemplate(sketch, rows.TryGetValue(sketch.Path, out var row) ? row : null);
            context.AddSource($"assets/{sketch.Path}.template.json", RecipeCatalog.Bytes(template));
        }
    }
}
