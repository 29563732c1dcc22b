using System;
using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Client.Activities;

/// <summary>Reads the members of JSON objects, whose numbers and booleans may also be written as text.</summary>
internal static class JsonMembers
{
    /// <exception cref="FormatException">There is no such member.</exception>
    public static JToken Required(this JToken map, string key) => map[key] ?? throw new FormatException($"\"{key}\" is missing in {map.Path}");

    /// <exception cref="FormatException">There is no such member.</exception>
    public static string RequiredText(this JToken map, string key) => TextOf(map.Required(key));

    /// <summary>The culture-independent text form of a value; empty for null.</summary>
    public static string TextOf(object? value) => Convert.ToString(value is JValue json ? json.Value : value, CultureInfo.InvariantCulture) ?? "";
}
