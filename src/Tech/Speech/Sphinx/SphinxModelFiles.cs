using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using GameEngine;

namespace Tech.Speech.Recognizers.Sphinx;

/// <summary>The speech decoder's model files, and the manifest that they are verified against.</summary>
public static class SphinxModelFiles
{
    /// <summary>The folder of the model files, below the program's streaming folder.</summary>
    public const string Folder = "PocketSphinx";

    public const string Dictionary = "dictionary.dic";

    /// <summary>The path of the manifest in the content.</summary>
    public const string ListPath = "Speech/ModelFiles";

    /// <summary>The paths of the model files, in the order in which they are copied.</summary>
    public static readonly IReadOnlyList<string> Names =
    [
        "AcousticModel/feat.params", "AcousticModel/mdef", "AcousticModel/means", "AcousticModel/noisedict", "AcousticModel/sendump",
        "AcousticModel/transition_matrices", "AcousticModel/variances", Dictionary, "languagemodel.lm",
    ];

    /// <summary>Returns one file's line in the manifest.</summary>
    public static string Describe(string name, Stream file) =>
        $"{file.Length} {Convert.ToHexStringLower(SHA256.HashData(file))} {name}";

    /// <summary>Checks that all model files can be read and match the manifest.</summary>
    /// <returns>A description of the first error, or null.</returns>
    public static string? FindError(string folder, string? manifest)
    {
        if (manifest == null)
            return "The content has no manifest of the speech model";
        foreach (var name in Names)
        {
            try
            {
                if (!MatchesManifest(Path.Combine(folder, name), name, manifest))
                    return $"The file \"{name}\" of the speech model is damaged";
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                return $"The file \"{name}\" of the speech model can't be read: {exception.Message}";
            }
        }

        return null;
    }

    /// <summary>Copies the model files to the folder for saved data, except those that are already there and match the manifest.</summary>
    /// <remarks>Nothing reads the copies at present. They are meant for Android, where the originals lie inside the application package.</remarks>
    /// <returns>A message for each failure.</returns>
    public static IEnumerable<string> Copy(string source, string target, string manifest)
    {
        var errors = new List<string>();
        foreach (var name in Names)
        {
            var file = Path.Combine(target, name);
            try
            {
                if (File.Exists(file) && MatchesManifest(file, name, manifest))
                    continue;
                var original = Path.Combine(source, name);
                EngineLog.Info("Load file: " + original);
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                // Copy and then rename, so that an interruption leaves either the old or the new file intact.
                File.Copy(original, file + ".new", overwrite: true);
                File.Move(file + ".new", file, overwrite: true);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                errors.Add("Error: " + exception.Message);
            }
        }

        return errors;
    }

    // Streams the file, because reading it whole would cause garbage collection pauses on the loading screen.
    private static bool MatchesManifest(string file, string name, string manifest)
    {
        using var stream = File.OpenRead(file);
        return manifest.Split('\n').Contains(Describe(name, stream));
    }
}
