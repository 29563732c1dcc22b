/*
 * Writes one class for each layout in layouts.json, whose constructor looks up named children and
 * stores them in typed properties. Generate first resolves every kind to a full type name; that
 * dictionary then supplies the types a layout needs, the property types and the lookups.
 * WriteLayout emits the class, and WriteConstructor emits one assignment per property with the
 * expression from Value. A layout starts either from a scene, which can have several roots, or
 * from a single root object.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Generates the layout classes, which give typed access to the named children of templates and scenes.</summary>
public sealed class LayoutsGenerator : CodeGenerator
{
    private const string SceneObject = "GameEngine.SceneObject";
    private const string Scene = "GameEngine.Scene";

    public override string Name => "layouts";

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        var table = sources.Table<LayoutTable>("layouts.json");
        var kinds = table.Kinds.ToDictionary(static kind => kind.Kind, kind => TypeOf(kind, output));
        foreach (var layout in table.Layouts)
        {
            var properties = layout.Properties ?? [];
            var needs = properties.Select(property => kinds[property.Kind]).Distinct();
            output.Write("Client/Layouts", layout.Class, needs, writer => WriteLayout(writer, layout, properties, kinds));
        }
    }

    private static string TypeOf(KindRow kind, CodeOutput output)
    {
        if (!kind.Own)
            return "GameEngine." + LayoutKinds.EngineTypes[kind.Kind];
        // An empty namespace means the global one, so the kind stands alone. Only a null namespace
        // leads to the search by short name, with the bare kind as the last resort.
        if (kind.Namespace != null)
            return kind.Namespace.Length == 0 ? kind.Kind : $"{kind.Namespace}.{kind.Kind}";
        return output.TypeNamed(kind.Kind) ?? kind.Kind;
    }

    private static void WriteLayout(
        CodeFileWriter writer, LayoutRow layout, IReadOnlyList<PropertyRow> properties, Dictionary<string, string> kinds)
    {
        writer.WriteLine($"namespace {CodeText.Namespace(layout.Class)};");
        writer.WriteLine();
        writer.WriteLine($"public class {CodeText.ShortName(layout.Class)}");
        writer.WriteOpeningBrace();
        WriteConstructor(writer, layout, properties, kinds);
        foreach (var property in properties)
        {
            var type = CodeText.Global(kinds[property.Kind]);
            if (property.List != null)
                type = $"global::System.Collections.Generic.List<{type}>";
            writer.WriteLine();
            writer.WriteLine($"public {type} {property.Name} {{ get; private set; }}");
        }

        writer.WriteClosingBrace();
    }

    private static void WriteConstructor(
        CodeFileWriter writer, LayoutRow layout, IReadOnlyList<PropertyRow> properties, Dictionary<string, string> kinds)
    {
        var isScene = layout.Of == "scene";
        var parameter = isScene ? $"{CodeText.Global(Scene)} scene" : $"{CodeText.Global(SceneObject)} root";
        writer.WriteLine($"public {CodeText.ShortName(layout.Class)}({parameter})");
        writer.WriteOpeningBrace();
        var roots = layout.Roots ?? [];
        // Each root becomes a local variable numbered by its position, which IndexOfRoot
        // reproduces for the properties. The emitted line reads the "scene" parameter, so only a
        // scene layout can list roots.
        for (var i = 0; i < roots.Count; i++)
            writer.WriteLine($"var root{i} = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == {CodeText.Literal(roots[i])});");
        foreach (var property in properties)
        {
            // With the roots "World" and "Menu", a scene property of "Menu" starts from root1. A
            // list is not looked up, so its Root may be null.
            var root = isScene && property.List == null ? "root" + IndexOfRoot(layout, property.Root!) : "root";
            writer.WriteLine($"{property.Name} = {Value(property, root, kinds[property.Kind])};");
        }

        writer.WriteClosingBrace();
    }

    private static string Value(PropertyRow property, string root, string type)
    {
        // The entries are written as bare expressions: "First" and "Second" give [First, Second].
        // Assignments follow the table's order, so properties that a list names must stand above
        // it, or it would capture nulls.
        if (property.List != null)
            return $"[{string.Join(", ", property.List)}]";
        // An empty path means the root itself, without a lookup.
        var child = property.Path!.Length == 0 ? root : $"{root}.Require({CodeText.Literal(property.Path)})";
        return type switch
        {
            SceneObject => child,
            "GameEngine.Transform" => child + ".Transform",
            _ => $"{child}.Get<{CodeText.Global(type)}>()!",
        };
    }

    private static int IndexOfRoot(LayoutRow layout, string root)
    {
        // A null Roots counts as not found. Throwing here stops the run with a message that
        // Program.Main prints, where an index of -1 would yield a variable name that does not
        // compile.
        var index = layout.Roots?.ToList().IndexOf(root) ?? -1;
        return index >= 0 ? index : throw new InvalidDataException($"{layout.Class} does not list the root \"{root}\".");
    }

    private sealed record LayoutTable(IReadOnlyList<KindRow> Kinds, IReadOnlyList<LayoutRow> Layouts);

    private sealed record KindRow(string Kind, bool Own, string? Namespace);

    private sealed record LayoutRow(string Class, string Of, IReadOnlyList<string>? Roots, IReadOnlyList<PropertyRow>? Properties);

    private sealed record PropertyRow(string Name, string Kind, string? Path, string? Root, IReadOnlyList<string>? List);
}
