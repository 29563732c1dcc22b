/*
 * Keeps the settings as text in one static dictionary, which Load fills from the file and each
 * setter changes and then writes out in full through Save. Load must come first, because it also
 * sets the file name on which the path depends. The typed accessors convert to and from text, with
 * numbers in the invariant culture so that the machine's regional settings don't matter.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Tech.General;

namespace Tools.CommonUniversal;

/// <summary>Stores the tools' settings in a user file, with a "key|value" in each line. Neither may contain a '|'. Not used at present.</summary>
public static class Preferences
{
    public const char Separator = '|';

    private static readonly Dictionary<string, string> Keys = [];
    private static string _filename = "";

    private static string FilePath => Path.Combine(
        // Create the folder if it does not exist, as on a build machine; otherwise the path would be empty.
        Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.Create),
        _filename);

    /// <summary>
    /// Entries already in memory stay unless the file has the same key, because nothing is cleared
    /// here.
    /// </summary>
    public static void Load(string filename)
    {
        _filename = filename;
        if (!File.Exists(FilePath))
            return;
        foreach (var parts in File.ReadLines(FilePath).Select(static line => line.Split(Separator)))
        {
            // "a|1" gives two parts and is stored, but "a" and "a|1|2" are skipped. If a key
            // occurs twice, the later line wins.
            if (parts.Length == 2)
                Keys[parts[0]] = parts[1];
        }
    }

    public static void Save()
    {
        try
        {
            // Write a second file and move it over the old one only when complete, so that a
            // failed write leaves the previous settings intact.
            var temporary = FilePath + ".temp";
            Directory.CreateDirectory(Path.GetDirectoryName(FilePath)!);
            File.WriteAllLines(temporary, Keys.Select(static entry => $"{entry.Key}{Separator}{entry.Value}"));
            File.Move(temporary, FilePath, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The new value still applies in memory after a failed write, and the next setter
            // tries again with all entries.
            Log.Error($"Error writing preferences file: {FilePath}: {exception.Message}");
        }
    }

    public static bool HasKey(string key) => Keys.ContainsKey(key);

    public static string GetString(string key, string defaultValue = "") => Keys.GetValueOrDefault(key, defaultValue);

    public static void SetString(string key, string value)
    {
        Keys[key] = value;
        Save();
    }

    /// <summary>
    /// The default covers only a missing key; stored text that is not a number throws a
    /// FormatException.
    /// </summary>
    public static int GetInt(string key, int defaultValue = 0) =>
        Keys.TryGetValue(key, out var value) ? int.Parse(value, CultureInfo.InvariantCulture) : defaultValue;

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static bool GetBool(string key, bool defaultValue = false) =>
        Keys.TryGetValue(key, out var value) ? bool.Parse(value) : defaultValue;

    public static void SetBool(string key, bool value) => SetString(key, value.ToString());
}
