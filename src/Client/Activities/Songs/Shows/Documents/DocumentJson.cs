using System;
using System.Globalization;
using Newtonsoft.Json.Linq;
using Tech.General;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>Reads the values of song documents.</summary>
internal static class DocumentJson
{
    private const NumberStyles NumberStyle = NumberStyles.Float | NumberStyles.AllowThousands;

    public static Guid RequiredGuid(this JObject map, string key) => Guid.Parse(map.RequiredText(key));

    /// <summary>The enumeration value whose name the member holds, ignoring case.</summary>
    public static T RequiredName<T>(this JObject map, string key) where T : struct, Enum
    {
        var name = map.RequiredText(key);
        return ParseName<T>(name) ?? throw new FormatException($"\"{name}\" is not a {typeof(T).Name}");
    }

    /// <summary>The value with the given name, ignoring case; null if there is none. Numbers are not accepted as names.</summary>
    public static T? ParseName<T>(string? name) where T : struct, Enum
    {
        var member = Array.Find(Enum.GetNames<T>(), member => member.Equals(name, StringComparison.OrdinalIgnoreCase));
        return member == null ? null : Enum.Parse<T>(member);
    }

    public static float ParseNumber(string text) => float.Parse(text, NumberStyle, CultureInfo.InvariantCulture);

    public static bool TryParseNumber(string text, out float number) => float.TryParse(text, NumberStyle, CultureInfo.InvariantCulture, out number);

    /// <summary>The asset or audio event key that a full dotted name stands for, or null.</summary>
    public static object? ResolveKey(string? fullName) => AssemblyUtil.EnumParseOrNull(typeof(DocumentJson), fullName);
}
