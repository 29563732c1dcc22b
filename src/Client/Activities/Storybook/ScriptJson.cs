using System;
using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Client.Activities.Storybook;

/// <summary>Reads the fields of a script's JSON, which may be written as text or as plain values.</summary>
internal static class ScriptJson
{
    /// <exception cref="FormatException">There is no such field.</exception>
    public static JToken Required(this JToken parent, string field) =>
        parent[field] is { Type: not JTokenType.Null } value ? value : throw new FormatException($"the field \"{field}\" is missing");

    /// <summary>The text form of a field. A number has a decimal point in every culture.</summary>
    /// <exception cref="FormatException">There is no such field.</exception>
    public static string RequiredText(this JToken parent, string field) =>
        Convert.ToString(((JValue)parent.Required(field)).Value, CultureInfo.InvariantCulture)!;
}
