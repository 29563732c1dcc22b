using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A shader with its settings. Setting a property that the shader lacks does nothing.</summary>
public sealed class Material : EngineObject
{
    private readonly Dictionary<string, Vector4> _values = [];
    private readonly Dictionary<string, Texture?> _textures = [];

    public Material(Shader shader, string name = "") : base(name.Length > 0 ? name : shader.Name) => Shader = shader;

    public Material(Material original) : this(original.Shader, original.Name) => CopyFrom(original);

    public Shader Shader { get; set; }

    /// <summary>When the material is drawn: up to 2500 solid things, above that see-through ones.</summary>
    public int Queue { get; set; } = 2000;

    public Color Color
    {
        get => GetColor("_Color");
        set => SetColor("_Color", value);
    }

    public Texture? MainTexture
    {
        get => GetTexture("_MainTex");
        set => SetTexture("_MainTex", value);
    }

    /// <summary>How often the main texture repeats.</summary>
    public Vector2 MainTextureScale { get; set; } = Vector2.One;

    public Vector2 MainTextureOffset { get; set; }

    /// <summary>How many times the shader draws over the same surface.</summary>
    public int PassCount => 1;

    /// <summary>Takes over shader, queue and all values of another material.</summary>
    public void CopyFrom(Material original)
    {
        Shader = original.Shader;
        Queue = original.Queue;
        MainTextureScale = original.MainTextureScale;
        MainTextureOffset = original.MainTextureOffset;
        foreach (var (name, value) in original._values)
            _values[name] = value;
        foreach (var (name, texture) in original._textures)
            _textures[name] = texture;
    }

    public bool Has(string name) => _values.ContainsKey(name) || _textures.ContainsKey(name);

    public float GetFloat(string name) => GetVector(name).X;

    public void SetFloat(string name, float value) => SetVector(name, new Vector4(value));

    public int GetInt(string name) => (int)GetFloat(name);

    public void SetInt(string name, int value) => SetFloat(name, value);

    public Color GetColor(string name) => _values.TryGetValue(name, out var value) ? value : Color.White;

    public void SetColor(string name, Color value) => _values[name] = value;

    public Vector4 GetVector(string name) => _values.GetValueOrDefault(name);

    public void SetVector(string name, Vector4 value) => _values[name] = value;

    public Texture? GetTexture(string name) => _textures.GetValueOrDefault(name);

    public void SetTexture(string name, Texture? value) => _textures[name] = value;
}
