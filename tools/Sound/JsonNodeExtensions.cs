using System.Linq;
using System.Text.Json.Nodes;

namespace WrenfoldTools.Sound;

/// <summary>Reads the loose values of sound recipes: one number or several, with a default.</summary>
internal static class JsonNodeExtensions
{
    public static double Number(this JsonNode? node, string name, double otherwise = 0) =>
        node?[name] is JsonValue value ? value.GetValue<double>() : otherwise;

    public static string? Text(this JsonNode? node, string name) => (node?[name] as JsonValue)?.GetValue<string>();

    /// <summary>A number counts as a row of one; a missing value is null.</summary>
    public static double[]? Numbers(this JsonNode? node, string name) => node?[name] switch
    {
        JsonArray array => array.Select(static item => item!.GetValue<double>()).ToArray(),
        JsonValue value => [value.GetValue<double>()],
        _ => null,
    };
}
