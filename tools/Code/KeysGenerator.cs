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

    public override string Name => "keys";

    public override int Order => 0;

    public override void Generate(CodeOutput output)
    {
        var books = output.ContentFiles(BookFile.TopicFolder).Select(static file => $"{BookFile.TopicFolder}/{file}")
            .Select(file => ReadBook(file, output)).ToList();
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

    private static BookFile ReadBook(string file, CodeOutput output)
    {
        try
        {
            return new BookFile(file, output.AllContentLines(file));
        }
        catch (FormatException fault)
        {
            throw new FormatException($"content/{file}: {fault.Message}", fault);
        }
    }

    /// <summary>The members of the table in their order. An incomplete enumeration also gets a member for each further asset of its folder.</summary>
    private static IEnumerable<string> Members(KeyEnumeration enumeration, CodeOutput output, List<BookFile> books)
    {
        var members = enumeration.Members.Select(static member => member.Member);
        if (enumeration.Complete || enumeration.Folder is not { } folder)
            return members;
        return members
            .Concat(output.ContentFiles("assets/" + folder).Select(MemberOf))
            .Concat(output.ContentLines($"assets/{folder}.lines.tsv").Select(static line => line.Split('\t')[0]))
            .Concat(books.SelectMany(book => book.KeysIn(folder)))
            .Concat(output.ContentFiles(SongKeys.SheetFolder)
                .SelectMany(sheet => SongKeys.In(folder, sheet, output.ContentLines($"{SongKeys.SheetFolder}/{sheet}"))))
            .Concat(ClothesList.NamesIn(folder, output.ContentLines(ClothesList.File)))
            .Concat(SpokenTexts(folder, output).Select(AssetHelper.SanitizeMemberName))
            .Distinct(StringComparer.Ordinal);
    }

    /// <summary>The member for a source file, such as "Squirrel" for "Squirrel.model.json".</summary>
    /// <remarks>A dot at the beginning belongs to the name.</remarks>
    private static string MemberOf(string file) => AssetHelper.SanitizeMemberName(file[..file.IndexOf('.', 1)]);

    /// <summary>The texts about the words of the curriculum whose recordings are in a folder.</summary>
    private static IEnumerable<string> SpokenTexts(string folder, CodeOutput output)
    {
        if (folder is not (StudentFolder or BookFile.NarratorFolder))
            return [];
        var words = output.ContentLines(WordTable).Select(static line => line.Split('\t')).ToArray();
        var questions = output.ContentFiles(UnitQuestion.Folder)
            .SelectMany(file => UnitQuestion.ReadAll(output.ContentLines($"{UnitQuestion.Folder}/{file}"))).ToArray();
        var americanForms = words.ToDictionary(static cells => cells[WordColumn], AmericanWord);
        var sentences = questions.SelectMany(question => question.Sentences(word => americanForms.GetValueOrDefault(word, word)))
            .SelectMany(static sentence => new[] { sentence.British, sentence.American });
        // The player's classmates say only sentences.
        if (folder == StudentFolder)
            return words.SelectMany(static cells => Spoken(cells).Skip(1)).Concat(sentences);
        return words.SelectMany(Spoken).Concat(sentences)
            .Concat(words.Select(static cells => EnglishText.Read(cells[QuestionColumn]).British))
            .Concat(questions.Select(static question => question.Text.British))
            .Prepend(UnitQuestion.Prompt);
    }

    private static string AmericanWord(string[] cells) => cells[AmericanWordColumn].Length > 0 ? cells[AmericanWordColumn] : cells[WordColumn];

    /// <summary>The recordings of a word: the word itself, and the sentence that presents it in British and American English.</summary>
    private static IEnumerable<string> Spoken(string[] cells)
    {
        var sentence = EnglishText.Read(cells[SentenceColumn]).With(cells[WordColumn], AmericanWord(cells));
        return [cells[WordColumn], sentence.British, sentence.American];
    }

    private sealed record KeyTable(IReadOnlyList<KeyEnumeration> Enumerations);

    private sealed record KeyEnumeration(
        string Type, string? Folder, bool Complete, IReadOnlyList<KeyMember> Members);

    private sealed record KeyMember(string Member);
}
