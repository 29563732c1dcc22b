using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Activities.Songs;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>The sheet of one song family in <c>content/songs</c>: its score, word lists and songs.</summary>
internal sealed class SongSheet
{
    private readonly List<SongWordList> _lists;

    public SongSheet(string file, string text)
    {
        Root = SheetEntry.Parse(file, text);
        Family = Path.GetFileNameWithoutExtension(file);
        var type = Root.Require("type");
        Type = type.ParseWord<SongType>(type.Text);
        ScoreFile = $"sounds/songs/{Root.Require("score").Text}.song";
        _lists = [.. Root.Entries("list").Select(SongWordList.Read)];
        Songs = [.. Root.Entries("song").Select(entry => new SongVariation(this, entry))];
        foreach (var item in Songs.SelectMany(static song => song.Items))
            AddWordsOf(item);
    }

    /// <summary>All lines of the sheet, including those that only one family's build step understands.</summary>
    public SheetEntry Root { get; }

    /// <summary>The name of the file, such as "OldMac".</summary>
    public string Family { get; }

    public SongType Type { get; }

    /// <summary>Whether timelines play the songs. The program's enumeration, whose order never changes, lists these families last.</summary>
    public bool IsTimelineSong => Type >= SongType.Numbers;

    public string ScoreFile { get; }

    public IReadOnlyList<SongWordList> Lists => _lists;

    public IReadOnlyList<SongVariation> Songs { get; }

    /// <summary>All sheets, in the order of their song types.</summary>
    public static List<SongSheet> ReadAll(SoundSources sources) =>
    [
        .. sources.List(SongKeys.SheetFolder).Where(SongKeys.IsSheet)
            .Select(file => new SongSheet(file, sources.ReadRequired(file)))
            .OrderBy(static sheet => sheet.Type),
    ];

    public Song ReadScore(SoundSources sources) => SongReader.ReadFile(ScoreFile, sources);

    public SongWordList? FindList(string parameter) => _lists.Find(list => list.Parameter == parameter);

    /// <summary>Adds an item's words to the lists that the sheet does not spell out, and checks that all other lists contain them.</summary>
    private void AddWordsOf(SongItem item)
    {
        foreach (var (parameter, word) in item.Words)
        {
            var list = FindList(parameter);
            if (SongItem.IsRandom(word))
            {
                if (list is not { IsWritten: true })
                    throw item.Entry.Fault($"\"{word}\" needs a list \"{parameter}\" to draw from");
                continue;
            }

            if (list == null)
            {
                list = new SongWordList(parameter, item.Entry, isWritten: false);
                _lists.Add(list);
            }

            if (list.Words.Contains(word))
                continue;
            if (list.IsWritten)
                throw item.Entry.Fault($"\"{word}\" is not in the list \"{parameter}\"");
            list.Add(word);
            foreach (var (column, cell) in item.FurtherCellsOf(parameter))
                list.SetCell(word, column, cell);
        }
    }
}
