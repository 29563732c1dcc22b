using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Writes the enumerations by which the program names its assets.</summary>
public sealed class KeysGenerator : CodeGenerator
{
    /// <summary>What the narrator asks before new words that do not share a question.</summary>
    private static readonly string[] Openings = ["What can you see?", "Can you say this?"];

    private const string StudentFolder = "Activities/VoiceOver/Student";

    public override string Name => "keys";

    public override int Order => 0;

    public override void Generate(CodeOutput output)
    {
        var books = output.ContentFiles(BookFile.TopicFolder).Select(static file => $"{BookFile.TopicFolder}/{file}")
            .Select(file => new BookFile(file, output.ContentLines(file))).ToList();
        foreach (var enumeration in output.Table<KeyTable>("asset-keys.json").Enumerations)
        {
            var type = enumeration.Type;
            output.Write("Client/Assets", type, [], writer =>
            {
                writer.WriteLine($"namespace {CodeText.Namespace(type)};");
                writer.WriteLine();
                writer.WriteLine($"public enum {CodeText.ShortName(type)}");
                writer.WriteOpeningBrace();
                foreach (var member in Members(enumeration, output, books))
                    writer.WriteLine(member, ",");
                writer.WriteClosingBrace();
            });
        }
    }

    /// <summary>The members of the table in their order; an open enumeration also takes the files of its folder.</summary>
    private static IEnumerable<string> Members(KeyEnumeration enumeration, CodeOutput output, List<BookFile> books)
    {
        var members = enumeration.Members.Select(static member => member.Member).ToList();
        if (enumeration.Complete || enumeration.Folder == null)
            return members;
        var known = new HashSet<string>(members, StringComparer.Ordinal);
        foreach (var file in output.ContentFiles("assets/" + enumeration.Folder))
        {
            // "Squirrel.model.json" and "red-apple.svg": the name ends at the first dot, but at a leading one.
            var name = AssetHelper.SanitizeMemberName(file[..file.IndexOf('.', 1)]);
            if (known.Add(name))
                members.Add(name);
        }

        // Whoever has lines of their own says them by key.
        foreach (var line in output.ContentLines($"assets/{enumeration.Folder}.lines.tsv").Select(static line => line.Split('\t')[0]).Where(known.Add))
            members.Add(line);

        members.AddRange(books.SelectMany(book => book.KeysIn(enumeration.Folder)).Where(known.Add));
        foreach (var sheet in output.ContentFiles(SongKeys.SheetFolder))
            members.AddRange(SongKeys.In(enumeration.Folder, sheet, output.ContentLines($"{SongKeys.SheetFolder}/{sheet}")).Where(known.Add));
        members.AddRange(ClothesList.NamesIn(enumeration.Folder, output.ContentLines(ClothesList.File)).Where(known.Add));
        // A classmate answers in whole sentences.
        if (enumeration.Folder == StudentFolder)
        {
            var sentences = output.ContentLines("words.tsv").SelectMany(static line => Spoken(line).Skip(1));
            members.AddRange(sentences.Select(AssetHelper.SanitizeMemberName).Where(known.Add));
        }

        if (enumeration.Folder == BookFile.NarratorFolder)
        {
            var lines = output.ContentLines("words.tsv");
            var questions = lines.Select(static line => EnglishText.Read(line.Split('\t')[5]).British);
            members.AddRange(Openings.Concat(lines.SelectMany(Spoken)).Concat(questions).Select(AssetHelper.SanitizeMemberName).Where(known.Add));
        }

        return members;
    }

    /// <summary>The narrator says every word, and the sentence that presents it.</summary>
    private static IEnumerable<string> Spoken(string line)
    {
        var cells = line.Split('\t');
        var word = cells[2];
        var sentence = EnglishText.Read(cells[6]).With(word, cells[3].Length > 0 ? cells[3] : word);
        return [word, sentence.British, sentence.American];
    }

    private sealed record KeyTable(IReadOnlyList<KeyEnumeration> Enumerations);

    private sealed record KeyEnumeration(
        string Type, string? Folder, bool Complete, IReadOnlyList<KeyMember> Members);

    private sealed record KeyMember(string Member);
}
