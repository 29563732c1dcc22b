/*
 * Turns each enumeration of asset-keys.json into an enum under Client/Assets. Generate first
 * gathers the books, song sheets, clothes list, word table and unit questions into one FolderKeys,
 * which all enumerations then share. Members decides whether the table's members are the whole
 * list or whether keys derived from the enumeration's folder follow them. The enums get no
 * explicit numbers, so the order of the members sets their values.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>Generates the enumerations of the asset keys.</summary>
public sealed class KeysGenerator : CodeGenerator
{
    public override string Name => "keys";

    public override int Order => 0;

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        var folderKeys = new FolderKeys(
            [.. FilesIn(BookFile.TopicFolder, sources).Select(file => ReadBook(file, sources))],
            [.. FilesIn(SongKeys.SheetFolder, sources).Where(SongKeys.IsSheet).Select(sources.ContentSheet)],
            [.. sources.ContentLines(ClothesList.File)],
            [.. sources.ContentLines(FolderKeys.WordTable).Select(static line => line.Split('\t'))],
            [.. FilesIn(UnitQuestion.Folder, sources).SelectMany(file => UnitQuestion.ReadAll(sources.ContentSheet(file)))]);
        foreach (var enumeration in sources.Table<KeyTable>("asset-keys.json").Enumerations)
        {
            var type = enumeration.Type;
            output.Write("Client/Assets", type, [], writer =>
            {
                writer.WriteLine($"namespace {CodeText.Namespace(type)};");
                writer.WriteLine();
                writer.WriteLine($"public enum {CodeText.ShortName(type)}");
                writer.WriteOpeningBrace();
                foreach (var member in Members(enumeration, sources, folderKeys))
                    writer.WriteLine(member, ",");
                writer.WriteClosingBrace();
            });
        }
    }

    /// <summary>
    /// Puts the folder back in front of each file, since IsSheet and the readers work on paths such
    /// as "songs/x.txt".
    /// </summary>
    private static IEnumerable<string> FilesIn(string folder, CodeSources sources) => sources.ContentFiles(folder).Select(file => $"{folder}/{file}");

    private static BookFile ReadBook(string file, CodeSources sources)
    {
        try
        {
            return new BookFile(file, sources.AllContentLines(file));
        }
        catch (FormatException fault)
        {
            // Rethrown as the same type with the file in front, because Program.Main catches a
            // FormatException and prints only its message.
            throw new FormatException($"content/{file}: {fault.Message}", fault);
        }
    }

    /// <summary>The members of the table in their order. An incomplete enumeration also gets a member for each further asset of its folder.</summary>
    private static IEnumerable<string> Members(KeyEnumeration enumeration, CodeSources sources, FolderKeys folderKeys)
    {
        var members = enumeration.Members.Select(static member => member.Member);
        if (enumeration.Complete || enumeration.Folder is not { } folder)
            return members;
        // The table's members come first, so an asset that is added to the folder is numbered
        // after them and theirs stay as they are. The same key can come from several of these
        // sources, and an enum cannot declare a name twice.
        return members
            .Concat(sources.ContentFiles("assets/" + folder).Select(FolderKeys.OfFile))
            .Concat(sources.ContentLines($"assets/{folder}.lines.tsv").Select(static line => line.Split('\t')[0]))
            .Concat(folderKeys.In(folder))
            .Distinct(StringComparer.Ordinal);
    }

    private sealed record KeyTable(IReadOnlyList<KeyEnumeration> Enumerations);

    private sealed record KeyEnumeration(
        string Type, string? Folder, bool Complete, IReadOnlyList<KeyMember> Members);

    private sealed record KeyMember(string Member);
}
