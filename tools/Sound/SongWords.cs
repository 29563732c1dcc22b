using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Content;
using WrenfoldTools.Songs;

namespace WrenfoldTools.Sound;

/// <summary>What songs sing for the values of their parameters, from the sheets that also choose the pictures.</summary>
public sealed class SongWords(SoundSources sources)
{
    private readonly List<SongWordList> _lists = [.. SongSheet.ReadAll(sources).SelectMany(static sheet => sheet.Lists)];

    /// <summary>The parameter of a choice such as "Animal Type" or "Animal Type:sound".</summary>
    public static string ParameterOf(string choice) => choice.Split(':')[0];

    /// <summary>The words of a choice; the first belongs to the value 1. After a colon the choice names a further column of its list.</summary>
    public IReadOnlyList<string> Of(string choice)
    {
        var parameter = ParameterOf(choice);
        var list = _lists.Find(list => list.Parameter == parameter) ?? throw new ContentException($"no list of song words is called \"{parameter}\"");
        var words = choice == parameter ? list.Words : list.Column(choice[(parameter.Length + 1)..]);
        return [.. words.Select(Spoken)];
    }

    public string Describe(Song song) => string.Join('\n', song.SungPhrases()
        .Select(static sung => sung.Phrase.Choice).OfType<string>().Distinct()
        .Select(choice => $"{choice}: {string.Join(',', Of(choice))}"));

    /// <summary>"LookAtThis" is sung "look at this"; a phrase with blanks is sung as it is written.</summary>
    internal static string Spoken(string item) => item.Contains(' ') ? item : string.Join(' ', NameWords.Of(item));
}
