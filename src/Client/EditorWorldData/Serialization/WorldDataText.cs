using System;
using System.Globalization;
using System.Linq;
using System.Numerics;
using Tech.Engine;
using Tech.General;

namespace Client.EditorWorldData;

/// <summary>Formats and parses the lines and numbers of world data files.</summary>
public static class WorldDataText
{
    public const string LineEnd = "\r\n";

    public static string Entry(string label, string? value) => $"{label} : {value}";

    /// <summary>Returns the text after the line's first colon, trimmed.</summary>
    /// <exception cref="FormatException">The line has no colon.</exception>
    public static string ValueOf(string line) =>
        line.Split(':', 2) is [_, var value] ? value.Trim() : throw new FormatException($"The line \"{line}\" has no colon.");

    /// <summary>Returns the text if it fits on one line of a file.</summary>
    /// <exception cref="FormatException">The text contains a line end.</exception>
    public static string SingleLine(string? text) =>
        text.AsSpan().ContainsAny('\r', '\n') ? throw new FormatException($"World data cannot hold a text with a line end: \"{text}\"") : text ?? "";

    public static string Integer(long value) => value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Formats numbers with at most seven significant digits, separated by spaces.</summary>
    public static string Decimals(params float[] values) => string.Join(' ', values.Select(static value => value.ToString("G7", CultureInfo.InvariantCulture)));

    /// <summary>Formats numbers as bit patterns, which read back exactly, followed by their decimal form as a comment.</summary>
    public static string Exact(params float[] values) => $"{string.Join(' ', values.Select(MathUtility.Float2Hex))} //{Decimals(values)}";

    public static int ParseInt(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    public static float ParseFloat(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Removes the quotes around a text value.</summary>
    public static string ParseText(string value) =>
        value is ['"', .. var text, '"'] ? text : throw new FormatException($"The text {value} is not in quotes.");

    public static float[] ParseDecimals(string value, int count) => Array.ConvertAll(Split(value, count), ParseFloat);

    public static Vector2 ParseVector2(string value) =>
        ParseVector(value, count: 2, static hex => MathHelper.VectorFromHexStrings(hex[0], hex[1]), static numbers => new Vector2(numbers));

    public static Vector3 ParseVector3(string value) =>
        ParseVector(value, count: 3, static hex => MathHelper.VectorFromHexStrings(hex[0], hex[1], hex[2]), static numbers => new Vector3(numbers));

    public static Vector4 ParseVector4(string value) =>
        ParseVector(value, count: 4, static hex => MathHelper.VectorFromHexStrings(hex[0], hex[1], hex[2], hex[3]), static numbers => new Vector4(numbers));

    public static Quaternion ParseQuaternion(string value) => ParseVector(
        value,
        count: 4,
        static hex => MathHelper.QuaternionFromHexString(hex[0], hex[1], hex[2], hex[3]),
        static numbers => new Quaternion(numbers[0], numbers[1], numbers[2], numbers[3]));

    /// <summary>Parses a vector. Vectors are saved as bit patterns, but a person may also write plain decimals.</summary>
    private static T ParseVector<T>(string value, int count, Func<string[], T> fromHex, Func<float[], T> fromDecimals)
    {
        var parts = Split(value, count);
        return parts.All(IsBitPattern) ? fromHex(parts) : fromDecimals(Array.ConvertAll(parts, ParseFloat));
    }

    private static bool IsBitPattern(string part) => part == "0" || (part.Length == 16 && part.All(char.IsAsciiHexDigit));

    private static string[] Split(string value, int count)
    {
        var parts = value.Split(' ');
        return parts.Length >= count ? parts[..count] : throw new FormatException($"\"{value}\" has fewer than {count} numbers.");
    }
}
