using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>A sound as schools teach it: how each kind of English says it, and the letters that write it.</summary>
/// <param name="Sound">Its name in lessons, which both kinds of English share.</param>
/// <param name="Spoken">What the speech program says there in each kind of English: alternatives of one or more phonemes.</param>
/// <param name="Letters">The spellings.</param>
/// <param name="Speech">The phones to record in each kind of English, and perhaps the milliseconds that the sound lasts by itself.</param>
internal sealed record SpellingRule(
    string Sound, IReadOnlyDictionary<string, string[][]> Spoken, string[] Letters, IReadOnlyDictionary<string, string> Speech)
{
    private const int Columns = 6;

    /// <summary>Whether this is for letters without any sound, as the last e of "cake".</summary>
    public bool IsSilent => Spoken[Cultures.British] is [[""]];

    public static SpellingRule Parse(string line)
    {
        var cells = line.Split('\t');
        Array.Resize(ref cells, Columns);
        return new SpellingRule(
            cells[0],
            InBoth(cells[1], cells[2], static cell => Array.ConvertAll(cell.Split(','), static sounds => sounds.Split(' '))),
            cells[3].Split(' '),
            InBoth(cells[4], cells[5], static cell => cell));
    }

    /// <summary>The phones that a word has there, without the length of the sound.</summary>
    public string[] PhonesIn(string culture) => [.. Speech[culture].Split(' ').Where(static phone => !char.IsDigit(phone[0]))];

    private static Dictionary<string, T> InBoth<T>(string british, string? american, Func<string, T> read) => new()
    {
        [Cultures.British] = read(british),
        [Cultures.American] = read(string.IsNullOrEmpty(american) ? british : american),
    };
}
