using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;

namespace Tech.Speech.Recognizers.Sphinx;

/// <summary>The files that the speech decoder needs, and the list in the content that says how each must be.</summary>
public static class SphinxModelFiles
{
    /// <summary>The folder of the files, below that of the files that come with the program.</summary>
    public const string Folder = "PocketSphinx";

    public const string Dictionary = "dictionary.dic";

    /// <summary>The path of the list in the content.</summary>
    public const string ListPath = "Speech/ModelFiles";

    /// <summary>In the order in which they are copied.</summary>
    public static readonly IReadOnlyList<string> Names =
    [
        "AcousticModel/feat.params", "AcousticModel/mdef", "AcousticModel/means", "AcousticModel/noisedict", "AcousticModel/sendump",
        "AcousticModel/transition_matrices", "AcousticModel/variances", Dictionary, "languagemodel.lm",
    ];

    /// <summary>The line of the list for one file.</summary>
    public static string Describe(string name, ReadOnlySpan<byte> bytes) =>
        $"{bytes.Length} {Convert.ToHexStringLower(SHA256.HashData(bytes))} {name}";

    /// <returns>What is wrong with the files; null if nothing is.</returns>
    public static string? FindFault(string folder, string? list)
    {
        if (list == null)
            return "The content doesn't say how the files of the speech model must be";
        var wanted = list.Split('\n').ToHashSet();
        foreach (var name in Names)
        {
            var file = Path.Combine(folder, name);
            if (!File.Exists(file))
                return $"The speech model lacks the file \"{name}\"";
            if (!wanted.Contains(Describe(name, File.ReadAllBytes(file))))
                return $"The file \"{name}\" of the speech model is damaged";
        }

        return null;
    }
}
