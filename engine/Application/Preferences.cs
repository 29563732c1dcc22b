using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Stores the program's settings on this machine, by key. A value has been written to disk when its setter returns.</summary>
/// <remarks>If writing fails, a warning is logged, and the value stays in memory. The next change tries to write it again.</remarks>
public static class Preferences
{
    private static KeyValueFile Values => ApplicationModule.Current.Preferences;

    public static int GetInt(string key, int fallback = 0) =>
        Values[key] is JValue { Value: long number and >= int.MinValue and <= int.MaxValue } ? (int)number : fallback;

    public static void SetInt(string key, int value) => Values[key] = value;

    public static void SetFloat(string key, float value) => Values[key] = value;

    public static string GetString(string key) =>
        Values[key] is { Type: JTokenType.String } value ? (string)value! : "";

    public static void SetString(string key, string value) => Values[key] = value;

    public static bool Has(string key) => Values[key] != null;

    public static void Delete(string key) => Values[key] = null;

    public static void DeleteAll() => Values.Clear();
}
