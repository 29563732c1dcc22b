using Newtonsoft.Json;

namespace GameEngine;

/// <summary>An entry of <c>fonts.json</c>, which defines a font by its files and fallbacks.</summary>
internal sealed class FontSource
{
    /// <summary>The font file, for instance "Roboto-Medium.ttf".</summary>
    [JsonProperty("file", Required = Required.Always)]
    public string File { get; set; } = "";

    /// <summary>The font file for bold text; null thickens the regular letters instead.</summary>
    [JsonProperty("bold")]
    public string? Bold { get; set; }

    /// <summary>The width in em that is added on each side of a stroke, for a font whose file has too light letters.</summary>
    [JsonProperty("thickening")]
    public float Thickening { get; set; }

    /// <summary>The names of the fonts that provide missing characters. Their own fallbacks are used too.</summary>
    [JsonProperty("fallback")]
    public string[] Fallback { get; set; } = [];
}
