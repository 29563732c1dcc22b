using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The templates and scenes that have layout classes, with the objects and components that these classes need.</summary>
internal sealed class LayoutTable
{
    public const string File = "tables/layouts.json";

    /// <summary>The name of the object that an insertion with "firstChild" needs.</summary>
    private const string FirstChildName = "Content";

    private readonly Table _table;
    private readonly Dictionary<string, LayoutRow> _byClass;

    private LayoutTable(Table table)
    {
        _table = table;
        _byClass = table.Layouts.ToDictionary(static layout => layout.Class, StringComparer.Ordinal);
    }

    public IReadOnlyList<KindRow> Kinds => _table.Kinds;

    public static LayoutTable Read(ContentContext context) => new(context.ReadJson<Table>(File));

    /// <summary>The object trees of the templates and scenes that have layout classes and that the program loads, one for each asset.</summary>
    public IReadOnlyList<Sketch> Sketches(KeyTable keys)
    {
        var sketches = new SortedDictionary<string, Sketch>(StringComparer.Ordinal);
        foreach (var layout in _table.Layouts.Where(static layout => layout.Needed))
        {
            foreach (var path in PathsOf(layout, keys))
            {
                if (!sketches.TryGetValue(path, out var sketch))
                {
                    var roots = layout.Of == "scene" ? layout.Roots!.Distinct() : [PathHelper.GetFileName(path)];
                    sketch = new Sketch(path, layout.Of == "scene", [.. roots.Select(static name => new SketchObject(name))]);
                    sketches[path] = sketch;
                }

                AddObjects(layout, root => root == null ? sketch.Roots[0] : sketch.Roots.First(known => known.Name == root));
            }
        }

        return [.. sketches.Values];
    }

    private static IEnumerable<string> PathsOf(LayoutRow layout, KeyTable keys) => layout switch
    {
        { Of: "scene" } => [keys.Scenes.First(scene => scene.Scene == layout.Scene).Path],
        { Keys: { Count: > 0 } named } => named.Select(key => keys.ByKey[key].Path),
        { Of: "template" } => [$"{layout.Folder}/{layout.Template}"],
        _ => [],
    };

    /// <summary>Adds the objects and components that a layout class needs.</summary>
    /// <param name="layout">The layout class.</param>
    /// <param name="root">Finds a root object by its name, which is null in templates.</param>
    private void AddObjects(LayoutRow layout, Func<string?, SketchObject> root)
    {
        // A property without a path is a list of earlier ones.
        foreach (var row in (layout.Properties ?? []).Concat(layout.Also ?? []).Where(static row => row.Path != null))
        {
            var kinds = root(row.Root).At(row.Path!).Kinds;
            if (!kinds.Contains(row.Kind))
                kinds.Add(row.Kind);
        }

        foreach (var insertion in _table.Insertions.Where(insertion => insertion.Into == layout.Class))
        {
            var inner = _byClass[insertion.Layout];
            var place = root(insertion.Root).At(insertion.Path);
            if (insertion.FirstChild)
                place = place.At(FirstChildName);
            AddObjects(inner, _ => place);
        }
    }

    /// <summary>A kind of component. The name of one of the program's own kinds is also that of its class.</summary>
    /// <param name="Rect">Whether the object needs a rectangle transform.</param>
    public sealed record KindRow(string Kind, bool Own, string? Namespace, bool Rect);

    private sealed record Table(IReadOnlyList<KindRow> Kinds, IReadOnlyList<LayoutRow> Layouts, IReadOnlyList<InsertionRow> Insertions);

    private sealed record LayoutRow(
        string Class,
        string Of,
        string? Template,
        string? Folder,
        string? Scene,
        IReadOnlyList<string>? Keys,
        IReadOnlyList<string>? Roots,
        bool Needed,
        IReadOnlyList<PropertyRow>? Properties,
        IReadOnlyList<PropertyRow>? Also);

    private sealed record PropertyRow(string Kind, string? Path, string? Root);

    private sealed record InsertionRow(string Into, string? Root, string Path, string Layout, bool FirstChild);
}
