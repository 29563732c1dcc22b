using System;
using System.Collections.Generic;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>A sound that schools teach, with its phonemes in both teaching cultures and the letters that stand for it.</summary>
/// <param name="Sound">The name of the sound in lessons, which both teaching cultures share.</param>
/// <param name="Spoken">The phonemes of the speech program in each teaching culture: alternatives of one or more phonemes.</param>
/// <param name="Letters">All spellings of the sound.</param>
/// <param name="Speech">The phones of a synthetic voice in each teaching culture, optionally followed by the length of the sound in milliseconds.</param>
internal sealed record SpellingRule(
    string Sound, IReadOnlyDictionary<string, string[][]> Spoken, string[] Letters, IReadOnlyDictionary<string, string> Speech)
{
    private const int Columns = 6;

    /// <summary>Whether the rule is for letters without a sound, such as the last e in "cake".</summary>
    public bool IsSilent => Spoken[Cultures.British] is [[""]];

    /// <summary>Reads a line of <see cref="SpellingCatalog.File"/>.</summary>
    public static SpellingRule Parse(string[] cells)
    {
        // Most lines lack the last cell, because the American speech is the British one.
        Array.Resize(ref cells, Columns);
        return new SpellingRule(
            cells[0],
            InBoth(cells[1], cells[2], static cell => Array.ConvertAll(cell.Split(','), static sounds => sounds.Split(' '))),
            cells[3].Split(' '),
            InBoth(cells[4], cells[5], static cell => cell));
    }

    private static Dictionary<string, T> InBoth<T>(string british, string? american, Func<string, T> read) => new()
    {
        [Cultures.British] = read(british),
        [Cultures.American] = read(string.IsNullOrEmpty(american) ? british : american),
    };
}
