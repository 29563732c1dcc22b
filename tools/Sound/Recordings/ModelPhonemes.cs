/*
 * Reads the table of symbols once, from a resource in the assembly, when the type is first used.
 */
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>The phonemes and marks that the speech model knows, with their numbers.</summary>
public static class ModelPhonemes
{
    public static IReadOnlyDictionary<char, long> Numbers { get; } = Read();

    private static Dictionary<char, long> Read()
    {
        using var reader = new StreamReader(typeof(ModelPhonemes).Assembly.GetManifestResourceStream("phonemes.tsv")!);
        // Lines without a tab are skipped. The first character of a line is the key, and one that
        // occurs twice makes ToDictionary throw.
        return reader.ReadToEnd().Split('\n').Where(static line => line.Contains('\t')).Select(static line => line.Split('\t'))
            .ToDictionary(static cells => cells[0][0], static cells => long.Parse(cells[1], CultureInfo.InvariantCulture));
    }
}
