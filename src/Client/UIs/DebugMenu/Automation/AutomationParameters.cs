using System.Globalization;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>The automation settings of a development build, read once at start-up from a text asset with one setting per line.</summary>
public sealed class AutomationParameters
{
    public const string ResourcePath = "Common/Automation/AutomationParameters";

    internal const float DefaultIntelligence = 0.5f;

    /// <summary>Not used at present: <see cref="AutomateGameWorld"/> and <see cref="AutoLogin"/> switch automation on.</summary>
    public bool Enabled { get; init; }

    /// <summary>Whether automation runs from the first frame, even while the menu is closed.</summary>
    public bool AutomateGameWorld { get; init; }

    /// <summary>Whether the welcome screen is passed automatically.</summary>
    public bool AutoLogin { get; init; }

    /// <summary>Not used at present.</summary>
    public string Username { get; init; } = "";

    /// <summary>Not used at present, and never printed or logged.</summary>
    public string Password { get; init; } = "";

    public bool SkipIntroSequence { get; init; }

    /// <summary>The menu's speed step, an exponent of two. As an exception, 1 means normal speed.</summary>
    public int GameSpeed { get; init; } = 1;

    /// <summary>The chance that an <see cref="Automatable"/> goes for the correct action.</summary>
    public float Intelligence { get; init; } = DefaultIntelligence;

    public static AutomationParameters? ReadParameters() => ReadParametersWhileAppRunning();

    public static AutomationParameters? ReadParametersWhileAppRunning() => WrenfoldApp.BuildManifest.DevBuild ? ReadParametersFromFile() : null;

    public static AutomationParameters? ReadParametersFromFile() => ContentPack.Load<TextAsset>(ResourcePath) is { } file ? Parse(file.Text) : null;

    public static bool GetBool(string line) => line.Contains("True");

    public static int GetInt(string line) => int.TryParse(line, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public static float GetFloat(string line) => float.TryParse(line, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public override string ToString() => string.Create(
        CultureInfo.InvariantCulture,
        $"Enabled = {Enabled}\nAutoLogin = {AutoLogin}\nUsername = {Username}\nAutoStartGameWorldAutomation = {AutomateGameWorld}\n"
        + $"SkipIntroSequence = {SkipIntroSequence}\nGameSpeed = {GameSpeed}\nIntelligence = {Intelligence}\n");

    /// <summary>Reads the settings by line position. Missing lines keep their defaults.</summary>
    internal static AutomationParameters Parse(string text)
    {
        // The line feed that ends the last line does not begin another one.
        var lines = (text.EndsWith('\n') ? text[..^1] : text).Split('\n');
        var defaults = new AutomationParameters();
        return new AutomationParameters
        {
            Enabled = GetBool(Line(1) ?? ""),
            AutoLogin = GetBool(Line(2) ?? ""),
            Username = Line(3) ?? "",
            Password = Line(4) ?? "",
            AutomateGameWorld = GetBool(Line(5) ?? ""),
            SkipIntroSequence = GetBool(Line(6) ?? ""),
            GameSpeed = Line(7) is { } speed ? GetInt(speed) : defaults.GameSpeed,
            Intelligence = Line(8) is { } intelligence ? GetFloat(intelligence) : defaults.Intelligence,
        };

        string? Line(int number) => number <= lines.Length ? lines[number - 1] : null;
    }
}
