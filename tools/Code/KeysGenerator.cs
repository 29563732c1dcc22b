using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Generates the enumerations of the asset keys.</summary>
public sealed class KeysGenerator : CodeGenerator
{
    private const string StudentFolder = "Activities/VoiceOver/Student";
    private const string WordTable = "words.tsv";

    // Columns of the word table.
    private const int WordColumn = 2;
    private const int AmericanWordColumn = 3;
    private const int QuestionColumn = 5;
    private const int SentenceColumn = 6;

    /// <summary>The narrator's questions for new words that have no question in common.</summary>
    private static readonly string[] Openings = ["What can you see?", "Can you say this?"];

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

    /// <summary>The members of the table in their order. An incomplete enumeration also gets a member for each further asset of its folder.</summary>
    private static IEnumerable<string> Members(KeyEnumeration enumeration, CodeOutput output, List<BookFile> books)
    {
        var members = enumeration.Members.Select(static member => member.Member).ToList();
        if (enumeration.Complete || enumeration.Folder == null)
            return members;
        var known = new HashSet<string>(members, StringComparer.Ordinal);
        foreach (var file in output.ContentFiles("assets/" + enumeration.Folder))
        {
            // The name ends at the first dot, as in "Squirrel.model.json", unless it begins with one.
            var name = AssetHelper.SanitizeMemberName(file[..file.IndexOf('.', 1)]);
            if (known.Add(name))
                members.Add(name);
        }

        // The recorded lines of a character.
        foreach (var line in output.ContentLines($"assets/{enumeration.Folder}.lines.tsv").Select(static line => line.Split('\t')[0]).Where(known.Add))
            members.Add(line);

        members.AddRange(books.SelectMany(book => book.KeysIn(enumeration.Folder)).Where(known.Add));
        foreach (var sheet in output.ContentFiles(SongKeys.SheetFolder))
            members.AddRange(SongKeys.In(enumeration.Folder, sheet, output.ContentLines($"{SongKeys.SheetFolder}/{sheet}")).Where(known.Add));
        members.AddRange(ClothesList.NamesIn(enumeration.Folder, output.ContentLines(ClothesList.File)).Where(known.Add));
        // The player's classmates say only the sentences of the words.
        if (enumeration.Folder == StudentFolder)
        {
            var sentences = output.ContentLines(WordTable).SelectMany(static line => Spoken(line).Skip(1));
            members.AddRange(sentences.Select(AssetHelper.SanitizeMemberName).Where(known.Add));
        }

        if (enumeration.Folder == BookFile.NarratorFolder)
        {
            var lines = output.ContentLines(WordTable);
            var questions = lines.Select(static line => EnglishText.Read(line.Split('\t')[QuestionColumn]).British);
            members.AddRange(Openings.Concat(lines.SelectMany(Spoken)).Concat(questions).Select(AssetHelper.SanitizeMemberName).Where(known.Add));
        }

        return members;
    }

    /// <summary>The recordings of a word: the word itself, and the sentence that presents it in British and American English.</summary>
    private static IEnumerable<string> Spoken(string line)
    {
        var cells = line.Split('\t');
        var word = cells[WordColumn];
        var americanWord = cells[AmericanWordColumn].Length > 0 ? cells[AmericanWordColumn] : word;
        var sentence = EnglishText.Read(cells[SentenceColumn]).With(word, americanWord);
        return [word, sentence.British, sentence.American];
    }

    private sealed record KeyTable(IReadOnlyList<KeyEnumeration> Enumerations);

    private sealed record KeyEnumeration(
        string Type, string? Folder, bool Complete, IReadOnlyList<KeyMember> Members);

    private sealed record KeyMember(string Member);
}
