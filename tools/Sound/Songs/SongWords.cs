using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Songs;

namespace WrenfoldTools.Sound;

/// <summary>The words that songs can sing for the values of their parameters, from the sheets in <c>content/songs</c>.</summary>
public sealed class SongWords(SoundSources sources)
{
    private readonly List<SongWordList> _lists = [.. SongSheet.ReadAll(sources).SelectMany(static sheet => sheet.Lists)];

    /// <summary>The parameter of a choice, which is "Animal Type" for both "Animal Type" and "Animal Type:sound".</summary>
    public static string ParameterOf(string choice) => choice.Split(':')[0];

    /// <summary>The words of a choice, of which the first is sung for the value 1. After a colon the choice names a further column of its list.</summary>
    /// <param name="song">The song with the choice, for error messages.</param>
    /// <param name="choice">The name of the choice.</param>
    public IReadOnlyList<string> Of(Song song, string choice)
    {
        var parameter = ParameterOf(choice);
        var list = _lists.Find(list => list.Parameter == parameter) ?? throw song.Fault($"no list of song words is called \"{parameter}\"");
        var words = choice == parameter ? list.Words : list.Column(choice[(parameter.Length + 1)..]);
        return [.. words.Select(ToLyrics)];
    }

    /// <summary>Lists the words of each choice in a song. The score does not contain them, so cache keys need both.</summary>
    public string Describe(Song song) => string.Join('\n', song.SungPhrases()
        .Select(static sung => sung.Phrase.Choice).OfType<string>().Distinct()
        .Select(choice => $"{choice}: {string.Join(',', Of(song, choice))}"));

    /// <summary>Converts an entry of a list to sung words: "LookAtThis" is "look at this", and an entry with blanks stays as it is.</summary>
    internal static string ToLyrics(string entry) => entry.Contains(' ') ? entry : string.Join(' ', NameWords.Of(entry));
}
