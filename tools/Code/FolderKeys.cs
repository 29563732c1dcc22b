using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Finds asset keys that the key table need not list: those of source files, and of assets made from books, songs, clothes and words.</summary>
/// <param name="clothes">The lines of <see cref="ClothesList"/>.</param>
/// <param name="words">The cells of each line in <see cref="WordTable"/>.</param>
/// <param name="questions">The questions of all units.</param>
public sealed class FolderKeys(
    IReadOnlyList<BookFile> books, IReadOnlyList<SheetEntry> songs, IReadOnlyList<string> clothes,
    IReadOnlyList<string[]> words, IReadOnlyList<UnitQuestion> questions)
{
    public const string WordTable = "words.tsv";

    private const string StudentFolder = "Activities/VoiceOver/Student";

    // Columns of the word table.
    private const int WordColumn = 2;
    private const int AmericanWordColumn = 3;
    private const int QuestionColumn = 5;
    private const int SentenceColumn = 6;

    /// <summary>The key of an asset's own source file, such as "Squirrel" for "assets/World/Squirrel.model.json".</summary>
    public static string OfFile(string file)
    {
        var name = PathHelper.GetFileName(file);
        // A dot at the beginning belongs to the name.
        return AssetHelper.SanitizeMemberName(name[..name.IndexOf('.', 1)]);
    }

    /// <summary>The keys of the assets in a folder that are made from books, songs, the list of clothes, and the words of the curriculum.</summary>
    public IEnumerable<string> In(string folder) =>
        books.SelectMany(book => book.KeysIn(folder))
            .Concat(songs.SelectMany(song => SongKeys.In(folder, song)))
            .Concat(ClothesList.NamesIn(folder, clothes))
            .Concat(SpokenTexts(folder).Select(AssetHelper.SanitizeMemberName));

    /// <summary>The texts about the words of the curriculum whose recordings are in a folder.</summary>
    private IEnumerable<string> SpokenTexts(string folder)
    {
        if (folder is not (StudentFolder or BookFile.NarratorFolder))
            return [];
        // The content build reports lines that are incomplete.
        var rows = words.Where(static cells => cells.Length > SentenceColumn).ToArray();
        var americanForms = rows.DistinctBy(static cells => cells[WordColumn]).ToDictionary(static cells => cells[WordColumn], AmericanWord);
        var sentences = questions.SelectMany(question => question.Sentences(word => americanForms.GetValueOrDefault(word, word)))
            .SelectMany(static sentence => new[] { sentence.British, sentence.American });
        // The player's classmates say only sentences.
        if (folder == StudentFolder)
            return rows.SelectMany(static cells => Spoken(cells).Skip(1)).Concat(sentences);
        // A question with a gap has recordings only with a word in the gap. Those are among the sentences.
        var asked = rows.Select(static cells => EnglishText.Read(cells[QuestionColumn]))
            .Concat(questions.Where(static question => !question.HasGap).Select(static question => question.Text));
        return rows.SelectMany(Spoken).Concat(sentences)
            .Concat(asked.SelectMany(static question => new[] { question.British, question.American }))
            .Prepend(UnitQuestion.Prompt);
    }

    private static string AmericanWord(string[] cells) => cells[AmericanWordColumn].Length > 0 ? cells[AmericanWordColumn] : cells[WordColumn];

    /// <summary>The recordings of a word: the word itself, and the sentence that presents it in British and American English.</summary>
    private static IEnumerable<string> Spoken(string[] cells)
    {
        var sentence = EnglishText.Read(cells[SentenceColumn]).With(cells[WordColumn], AmericanWord(cells));
        return [cells[WordColumn], sentence.British, sentence.American];
    }
}
