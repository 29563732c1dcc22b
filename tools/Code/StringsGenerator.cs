/*
 * Turns the rows of texts.json into nested static classes with one string property per text.
 * Generate first sorts all rows into a tree of Group objects by the dotted name in Type.
 * WriteGroup then walks the finished tree recursively, writing the texts of a group before its
 * subgroups.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Generates the accessors of all interface texts.</summary>
public sealed class StringsGenerator : CodeGenerator
{
    private const string Root = "Client.Localisation.Strings";
    private const string Manager = "Client.Localisation.LocalisationManager";

    public override string Name => "strings";

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        var root = new Group("Strings");
        foreach (var text in sources.Table<TextTable>("texts.json").Texts)
        {
            // Each Type has to begin with Root, which is cut off by length.
            // "Client.Localisation.Strings.Menu.Shop" leaves ".Menu.Shop" and so the path Menu,
            // Shop. A Type equal to Root gives an empty path, and its text goes into the top
            // class.
            var path = text.Type[Root.Length..].Split('.', StringSplitOptions.RemoveEmptyEntries);
            path.Aggregate(root, static (group, name) => group.GetOrAdd(name)).Texts.Add(text);
        }

        output.Write("Client/Localisation", Root, [Manager], writer =>
        {
            writer.WriteLine($"namespace {CodeText.Namespace(Root)};");
            writer.WriteLine();
            writer.WriteLine("/// <summary>All texts of the interface, in the current language.</summary>");
            WriteGroup(writer, root);
        });
    }

    private static void WriteGroup(CodeFileWriter writer, Group group)
    {
        writer.WriteLine($"public static class {group.Name}");
        writer.WriteOpeningBrace();
        // The expression body looks the text up at each read, so the property itself keeps no text
        // from an earlier language.
        foreach (var text in group.Texts)
            writer.WriteLine($"public static string {text.Member} => {CodeText.Global(Manager)}.GetLocalisation({CodeText.Literal(text.Key)});");
        foreach (var subgroup in group.Groups)
            WriteGroup(writer, subgroup);
        writer.WriteClosingBrace();
    }

    private sealed record TextTable(IReadOnlyList<TextRow> Texts);

    private sealed record TextRow(string Key, string Type, string Member);

    private sealed record Group(string Name)
    {
        public List<TextRow> Texts { get; } = [];

        public List<Group> Groups { get; } = [];

        /// <summary>
        /// Rows of one group need not be adjacent: a later row gets the group that the first one
        /// made, since a second would declare the same class twice.
        /// </summary>
        public Group GetOrAdd(string name)
        {
            if (Groups.Find(group => group.Name == name) is { } existing)
                return existing;
            var added = new Group(name);
            Groups.Add(added);
            return added;
        }
    }
}
