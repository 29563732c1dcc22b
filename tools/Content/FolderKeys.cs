using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using WrenfoldTools.Books;
using WrenfoldTools.Code;
using WrenfoldTools.Lessons;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Content;

/// <summary>Finds the asset keys that an incomplete enumeration has besides those of the key table: one for each asset of its folder.</summary>
/// <remarks><c>KeysGenerator</c> generates the same members in C#.</remarks>
internal sealed class FolderKeys
{
    private const string StudentFolder = "Activities/VoiceOver/Student";

    private readonly ContentContext _context;
    private readonly string[] _words;
    private readonly string[] _questions;
    private readonly string[] _clothes;
    private readonly List<BookFile> _books;
    private readonly List<(string File, string[] Lines)> _songs;

    public FolderKeys(ContentContext context)
    {
        _context = context;
        WordRow[] words = context.Exists(WordCatalog.File) ? [.. WordCatalog.Read(context)] : [];
        var unitQuestions = context.List(UnitQuestion.Folder).SelectMany(file => UnitQuestion.ReadAll(context.ReadText(file).Split('\n'))).ToArray();
        _words = [.. SpokenTexts(words, unitQuestions).Select(AssetHelper.SanitizeMemberName)];
        _questions = [.. QuestionTexts(words, unitQuestions).Select(AssetHelper.SanitizeMemberName)];
        _clothes = context.Exists(ClothesList.File) ? context.ReadText(ClothesList.File).Split('\n', StringSplitOptions.TrimEntries) : [];
        _books = [.. context.List(BookFile.TopicFolder).Select(file => BookStep.Read(context, file))];
        _songs = [.. context.List(SongKeys.SheetFolder).Select(file => (file, context.ReadText(file).Split('\n')))];
    }

    public IEnumerable<string> In(string folder)
    {
        var members = _context.List("assets/" + folder).Select(MemberOf)
            .Concat(SpeechClipStep.ClipsIn(SoundSources.Of(_context), folder))
            .Concat(ClothesList.NamesIn(folder, _clothes))
            .Concat(_books.SelectMany(book => book.KeysIn(folder)))
            .Concat(_songs.SelectMany(song => SongKeys.In(folder, song.File, song.Lines)));
        if (folder is BookFile.NarratorFolder or StudentFolder)
            members = members.Concat(_words);
        if (folder == BookFile.NarratorFolder)
            members = members.Concat(_questions);
        return members.Distinct();
    }

    /// <summary>All words that children say, and their answers to the questions of the units.</summary>
    private static IEnumerable<string> SpokenTexts(WordRow[] words, UnitQuestion[] unitQuestions)
    {
        var americanForms = words.ToDictionary(static word => word.Word, static word => word.American);
        var answers = unitQuestions.SelectMany(question => question.Sentences(word => americanForms.GetValueOrDefault(word, word)))
            .SelectMany(static sentence => new[] { sentence.British, sentence.American });
        return words.SelectMany(static word => word.Spoken()).Concat(answers);
    }

    /// <summary>The questions about words and units, and the prompt that follows them.</summary>
    private static IEnumerable<string> QuestionTexts(WordRow[] words, UnitQuestion[] unitQuestions) =>
        words.Select(static word => word.Question).Concat(unitQuestions.Select(static question => question.Text))
            .Select(static question => question.British).Append(UnitQuestion.Prompt);

    /// <summary>The member for a source file, such as "Squirrel" for "assets/World/Squirrel.model.json".</summary>
    private static string MemberOf(string file)
    {
        var name = file[(file.LastIndexOf('/') + 1)..];
        // A dot at the beginning belongs to the name.
        return AssetHelper.SanitizeMemberName(name[..name.IndexOf('.', 1)]);
    }
}
