/*
 * Passes each call to the engine's preferences, adding only the encoding of booleans and a
 * nullable default for strings.
 */
using GameEngine;

namespace Client.Account;

/// <summary>Stores per-device preferences, independent of the account. Booleans are stored as 1 and 0.</summary>
public static class DevicePrefs
{
    public static void SetString(string key, string val) => Preferences.SetString(key, val);

    /// <summary>
    /// Checks for the key first, so that a missing one returns the default as given, even null.
    /// </summary>
    public static string? GetString(string key, string? defaultValue) => Preferences.Has(key) ? Preferences.GetString(key) : defaultValue;

    public static void SetBool(string key, bool val) => SetInt(key, val ? 1 : 0);

    /// <summary>
    /// The default is encoded too: with true, a missing key reads as 1 and gives true. A stored 2
    /// gives false.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) => GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetInt(string key, int val) => Preferences.SetInt(key, val);

    public static int GetInt(string key, int defaultValue = 0) => Preferences.GetInt(key, defaultValue);

    public static bool HasKey(string key) => Preferences.Has(key);

    public static void DeleteKey(string key) => Preferences.Delete(key);

    /// <summary>Not used at present.</summary>
    public static void DeleteAll() => Preferences.DeleteAll();
}
