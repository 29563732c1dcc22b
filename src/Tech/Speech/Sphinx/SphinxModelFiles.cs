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
    public static string Describe(string name, Stream file) =>
        $"{file.Length} {Convert.ToHexStringLower(SHA256.HashData(file))} {name}";

    /// <returns>What is wrong with the files; null if nothing is.</returns>
    public static string? FindFault(string folder, string? list)
    {
        if (list == null)
            return "The content doesn't say how the files of the speech model must be";
        foreach (var name in Names)
        {
            var file = Path.Combine(folder, name);
            if (!File.Exists(file))
                return $"The speech model lacks the file \"{name}\"";
            if (!IsWhole(file, name, list))
                return $"The file \"{name}\" of the speech model is damaged";
        }

        return null;
    }

    /// <summary>Keeps a copy of the model's files among the program's own. Those that are there already stay as they are.</summary>
    /// <returns>What went wrong.</returns>
    public static IEnumerable<string> Copy(string source, string target, string list)
    {
        var faults = new List<string>();
        foreach (var name in Names)
        {
            var file = Path.Combine(target, name);
            try
            {
                if (File.Exists(file) && IsWhole(file, name, list))
                    continue;
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                // Whatever happens meanwhile, the old file or the new one is there, whole.
                File.Copy(Path.Combine(source, name), file + ".new", overwrite: true);
                File.Move(file + ".new", file, overwrite: true);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                faults.Add("Error: " + exception.Message);
            }
        }

        return faults;
    }

    // Read piece by piece: whole files in memory would have garbage collected while the loading screen moves.
    private static bool IsWhole(string file, string name, string list)
    {
        using var stream = File.OpenRead(file);
        return list.Split('\n').Contains(Describe(name, stream));
    }
}
