using System.Linq;
using System.Text.Json.Nodes;

namespace WrenfoldTools.Sound;

/// <summary>Reads optional members of JSON objects.</summary>
internal static class JsonNodeExtensions
{
    public static double Number(this JsonNode? node, string name, double defaultValue = 0) =>
        node?[name] is JsonValue value ? value.GetValue<double>() : defaultValue;

    public static string? Text(this JsonNode? node, string name) => (node?[name] as JsonValue)?.GetValue<string>();

    /// <summary>Reads an array of numbers. A single number is read as an array of one, and a missing member as null.</summary>
    public static double[]? Numbers(this JsonNode? node, string name) => node?[name] switch
    {
        JsonArray array => array.Select(static item => item!.GetValue<double>()).ToArray(),
        JsonValue value => [value.GetValue<double>()],
        _ => null,
    };
}
