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
        Each(path, source, "colours", material, static (material, name, value) => material.SetColor(name, Color.FromHex((string)value!)));
        Each(path, source, "numbers", material, static (material, name, value) => material.SetFloat(name, (float)value));
        Each(path, source, "vectors", material, static (material, name, value) => material.SetVector(name, new Vector4(AuthoredValues.Numbers(value, 4))));
        Each(path, source, "textures", material, static (material, name, value) =>
            SetTexture(material, name, ContentPack.LoadOrPlaceholder<Texture>((string)value!)));
        if (source["scale"] is { } scale)
            material.MainTextureScale = new Vector2(AuthoredValues.Numbers(scale, 2));
        if (source["offset"] is { } offset)
            material.MainTextureOffset = new Vector2(AuthoredValues.Numbers(offset, 2));
        return material;
    }

    private static void SetTexture(Material material, string name, Texture texture)
    {
        material.SetTexture(name, texture);
        if (material.Shader.Kind.IsLit)
            texture.BelongToLitSurface();
    }

    private static void Each(string path, JObject source, string group, Material material, Action<Material, string, JToken> set)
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
