using System;
using System.Numerics;
using System.Text;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads materials, which are stored in the pack as their JSON source.</summary>
/// <remarks>
/// <c>{ "shader": "UnlitTransparent", "queue": 3004, "colours": { "_Color": "#FFFFFF" }, "numbers": { "_CloudsInfluence": 0.4 },
/// "vectors": { … }, "textures": { "_MainTex": "World/UI/Star" }, "scale": [2, 2], "offset": [0, 0] }</c>
/// </remarks>
internal static class MaterialFile
{
    public static Material Read(string path, byte[] bytes)
    {
        var source = JObject.Parse(Encoding.UTF8.GetString(bytes));
        var key = (string?)source["shader"] ?? "VaskelShader";
        var shader = Shader.Find(key);
        if (shader == null)
            EngineLog.Warning($"Material {path}: there is no shader \"{key}\".");
        var material = new Material(shader ?? Shader.Find("Unlit")!, PackPath.NameOf(path));
        if (source["queue"] is { } queue)
            material.Queue = (int)queue;
        ReadValues(path, source, "colours", material, SetColor);
        ReadValues(path, source, "numbers", material, SetNumber);
        ReadValues(path, source, "vectors", material, SetVector);
        ReadValues(path, source, "textures", material, SetTexture);
        if (source["scale"] is { } scale)
            material.MainTextureScale = new Vector2(AuthoredValues.Numbers(scale, 2));
        if (source["offset"] is { } offset)
            material.MainTextureOffset = new Vector2(AuthoredValues.Numbers(offset, 2));
        return material;
    }

    private static void SetColor(Material material, string name, JToken value) => material.SetColor(name, Color.FromHex((string)value!));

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

    /// <summary>Sets all properties of one group, and warns of those that the shader lacks.</summary>
    private static void ReadValues(string path, JObject source, string group, Material material, Action<Material, string, JToken> set)
    {
        if (source[group] is not JObject values)
            return;
        foreach (var value in values.Properties())
        {
            if (material.Has(value.Name))
                set(material, value.Name, value.Value);
            else
                EngineLog.Warning($"Material {path}: the shader {material.Shader} has no \"{value.Name}\".");
        }
    }
}
