/*
 * Adds a placeholder for each template path that the key table or the layout table names and that
 * has no file yet. Run joins the paths of both tables; a word figure with a hint gets its content
 * from WordCards. The others go through Write, which turns a tree of sketch objects into nested
 * JSON with names and component types, recursing into the children.
 */
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.General;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Generates placeholders for missing templates, so that every screen and game can be opened, and the cards for the words of the alphabet.</summary>
/// <remarks>A placeholder has the bare objects and components that its layout class needs. An author arranges and draws them.</remarks>
public sealed class TemplateRecipes : IContentStep
{
    public string Name => "templates";

    public int Version => 2232;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file == LayoutTable.File ? "templates" : null;

    public void Run(ContentContext context)
    {
        var keys = KeyTable.Read(context);
        var layouts = LayoutTable.Read(context);
        var kinds = new ComponentKinds(context, layouts);
        var rowsByPath = keys.Rows.Where(static row => row is { AssetType: "objectTemplate", IsUsed: true }).ToLookup(static row => row.Path);
        // Two template sketches with the same path would throw here, whereas several key rows may
        // share one.
        var sketchesByPath = layouts.Sketches(keys).Where(static sketch => !sketch.IsScene).ToDictionary(static sketch => sketch.Path);
        var wordCards = new WordCards(context);
        foreach (var path in rowsByPath.Select(static rows => rows.Key).Union(sketchesByPath.Keys))
        {
            var file = $"assets/{path}.template.json";
            if (context.Exists(file))
                continue;
            var name = PathHelper.GetFileName(path);
            // The lookup gives an empty group for a path that only the layouts know. Of several
            // rows the first decides, and a word figure without a hint is written like any other
            // template.
            if (rowsByPath[path].FirstOrDefault() is { Content: "word figure", Hint: { } word })
                context.AddPlaceholder(file, wordCards.Write(name, word));
            else
                context.AddPlaceholder(file, Write(sketchesByPath.TryGetValue(path, out var sketch) ? sketch.Roots[0] : new SketchObject(name), kinds));
        }
    }

    private static JObject Write(SketchObject thing, ComponentKinds kinds)
    {
        var types = kinds.TypesOf(thing.Kinds);
        // Distinct keeps the first occurrence, so UiRect comes first and only once even if the
        // kinds already include it.
        if (kinds.NeedRectangle(thing.Kinds))
            types = [.. types.Prepend(typeof(UiRect)).Distinct()];
        var source = new JObject
        {
            ["name"] = thing.Name,
            ["components"] = new JArray(types.Select(static type => new JObject { ["type"] = ProgramTypes.NameOf(type) })),
        };
        if (thing.Children.Count > 0)
            source["children"] = new JArray(thing.Children.Select(child => Write(child, kinds)));
        return source;
    }
}
