/*
 * Turns the JSON source of a material into a Material in one pass. Read picks the shader first,
 * because every later value is checked against it, then applies the queue, the four groups of
 * values and the main texture's scale and offset. Each step runs inside SourceReader.Try, so an
 * entry that fails leaves the value set before it.
 */
using System;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads materials, which are stored in the pack as their JSON source.</summary>
/// <remarks>
/// <c>{ "shader": "UnlitTransparent", "queue": 3004, "colours": { "_Color": "#FFFFFF" }, "numbers": { "_CloudsInfluence": 0.4 },
/// "vectors": { … }, "textures": { "_MainTex": "World/UI/Star" }, "scale": [2, 2], "offset": [0, 0] }</c>
/// </remarks>
internal static class MaterialFile
{
    private const string DefaultShader = "VaskelShader";

    /// <summary>The shader of a material whose source names an unknown shader.</summary>
    private const string FallbackShader = "Unlit";

    public static Material Read(string path, byte[] bytes)
    {
        var source = SourceReader.Parse(bytes);
        var reader = new SourceReader(path);
        var shader = Shader.Find(FallbackShader)!;
        // A source without "shader" gets DefaultShader. An unknown name throws before the
        // assignment, so the fallback stays.
        reader.Try(source["shader"] ?? source, () => shader = FindShader((string?)source["shader"] ?? DefaultShader));
        var material = new Material(shader, PackPath.NameOf(path));
        // Without this key the material's queue stays unset and follows its shader; 3004 would
        // make it transparent, being above 2500.
        if (source["queue"] is { } queue)
            reader.Try(queue, () => material.Queue = (int)queue);
        ReadValues(reader, source, "colours", material, SetColor);
        ReadValues(reader, source, "numbers", material, SetNumber);
        ReadValues(reader, source, "vectors", material, SetVector);
        ReadValues(reader, source, "textures", material, SetTexture);
        if (source["scale"] is { } scale)
            reader.Try(scale, () => material.MainTextureScale = new Vector2(AuthoredValues.Numbers(scale, 2)));
        if (source["offset"] is { } offset)
            reader.Try(offset, () => material.MainTextureOffset = new Vector2(AuthoredValues.Numbers(offset, 2)));
        return material;
    }

    private static void SetColor(Material material, string name, JToken value) => material.SetColor(name, Color.FromHex((string)value!));

    /// <summary>
    /// SetFloat fills all four components, so 0.4 is stored as (0.4, 0.4, 0.4, 0.4).
    /// </summary>
    private static void SetNumber(Material material, string name, JToken value) => material.SetFloat(name, (float)value);

    private static void SetVector(Material material, string name, JToken value) =>
        material.SetVector(name, new Vector4(AuthoredValues.Numbers(value, 4)));

    private static void SetTexture(Material material, string name, JToken value)
    {
        var texture = ContentPack.LoadOrPlaceholder<Texture>((string)value!);
        material.SetTexture(name, texture);
        if (material.Shader.Kind.IsLit)
            texture.MarkUsedByLitSurface();
    }

    private static Shader FindShader(string key) => Shader.Find(key) ?? throw new FormatException($"there is no shader \"{key}\"");

    private static void ReadValues(SourceReader reader, JObject source, string group, Material material, Action<Material, string, JToken> set)
    {
        // A group that is absent or not an object is skipped without an error.
        if (source[group] is not JObject values)
            return;
        foreach (var value in values.Properties())
        {
            // Each property has its own Try, so that a bad one does not stop those after it.
            reader.Try(value, () =>
            {
                // The material's setters silently ignore names that the shader lacks, so a
                // misspelt name has to be caught here.
                if (!material.Has(value.Name))
                    throw new FormatException($"the shader {material.Shader} has no \"{value.Name}\"");
                set(material, value.Name, value.Value);
            });
        }
    }
}
