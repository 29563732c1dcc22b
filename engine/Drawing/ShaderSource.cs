using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Numerics;
using System.Text.RegularExpressions;

namespace GameEngine;

/// <summary>The text of a shader file, and the properties that it declares: its uniforms that begin with "_".</summary>
internal sealed partial class ShaderSource
{
    private static readonly ConcurrentDictionary<string, ShaderSource> Known = new();

    private ShaderSource(string name)
    {
        // In most variants of lit.glsl, the alpha of a texture is not its opacity but a mask for the tint, so its colours must not be premultiplied.
        UsesStraightAlpha = name == "lit";
        Text = Read(name);
        Features = ShaderFeatureNames.UsedIn(Text) | ShaderFeatures.Skinned | ShaderFeatures.AlphaTest;
        foreach (Match match in Declaration().Matches(Text))
        {
            var property = match.Groups["name"].Value;
            Properties[property] = new ShaderProperty(property, match.Groups["type"].Value, ParseDefault(match.Groups["value"].Value));
        }
    }

    public string Text { get; }

    /// <summary>Whether the shader expects textures with straight alpha.</summary>
    public bool UsesStraightAlpha { get; }

    /// <summary>The features that the source supports. Skinning and the alpha test are in frame.glsl, so all sources support them.</summary>
    public ShaderFeatures Features { get; }

    public Dictionary<string, ShaderProperty> Properties { get; } = [];

    public static ShaderSource Of(string name) => Known.GetOrAdd(name, static key => new ShaderSource(key));

    /// <summary>Reads the text of a shader file.</summary>
    public static string Read(string name)
    {
        using var stream = typeof(ShaderSource).Assembly.GetManifestResourceStream($"Shaders/{name}.glsl")
            ?? throw new FileNotFoundException($"There is no shader source \"{name}\".");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    /// <summary>Parses the default value of a uniform. A single number, as in "0.5" or "vec4(1)", fills all four channels.</summary>
    private static Vector4 ParseDefault(string text)
    {
        if (text.Length == 0)
            return Vector4.Zero;
        var parts = text.Replace("vec4(", "", StringComparison.Ordinal).TrimEnd(')').Split(',');
        var numbers = Array.ConvertAll(parts, static part => float.Parse(part, CultureInfo.InvariantCulture));
        return numbers.Length == 4 ? new Vector4(numbers[0], numbers[1], numbers[2], numbers[3]) : new Vector4(numbers[0]);
    }

    [GeneratedRegex(@"^uniform (?<type>\w+) (?<name>_\w+)(?: = (?<value>[^;]+))?;", RegexOptions.Multiline)]
    private static partial Regex Declaration();
}
