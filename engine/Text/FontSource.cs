using Newtonsoft.Json;

namespace GameEngine;

/// <summary>A font as its author writes it.</summary>
internal sealed class FontSource
{
    /// <summary>The font file, for instance "Roboto-Medium.ttf".</summary>
    [JsonProperty("file", Required = Required.Always)]
    public string File { get; set; } = "";

    /// <summary>The file for bold text; without one the letters are thickened.</summary>
    [JsonProperty("bold")]
    public string? Bold { get; set; }

    /// <summary>How much to thicken the letters on each side, in em: makes a medium out of a regular.</summary>
    [JsonProperty("thickening")]
    public float Thickening { get; set; }

    /// <summary>Names of the fonts to ask for characters that this one lacks; they bring their own fallbacks along.</summary>
    [JsonProperty("fallback")]
    public string[] Fallback { get; set; } = [];

    /// <summary>The inline pictures by index; see <see cref="TextPictures"/>.</summary>
    [JsonProperty("pictures")]
    public string[] Pictures { get; set; } = ["blank", "bullet"];
}
