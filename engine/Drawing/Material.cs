using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A shader with the values of its properties. Setting a property that the shader lacks does nothing.</summary>
public sealed class Material : EngineObject
{
    private readonly Dictionary<string, Vector4> _values = [];
    private readonly Dictionary<string, Texture?> _textures = [];
    private Shader _shader;
    private int? _queue;
    private Vector2 _mainTextureScale = Vector2.One;
    private Vector2 _mainTextureOffset;

    public Material(Shader shader, string name = "") : base(name.Length > 0 ? name : shader.Name) => _shader = shader;

    public Material(Material original) : this(original._shader, original.Name)
    {
        _queue = original._queue;
        _mainTextureScale = original._mainTextureScale;
        _mainTextureOffset = original._mainTextureOffset;
        _values = new Dictionary<string, Vector4>(original._values);
        _textures = new Dictionary<string, Texture?>(original._textures);
    }

    /// <summary>The shader. Changing it keeps the values of the properties that both shaders have.</summary>
    public Shader Shader
    {
        get => _shader;
        set
        {
            _shader = value;
            Version++;
        }
    }

    /// <summary>The render queue: up to 2500 is opaque, anything higher is transparent.</summary>
    public int Queue
    {
        get => _queue ?? _shader.Kind.Queue;
        set => _queue = value;
    }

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

    /// <summary>The number of times that the main texture is repeated in each direction.</summary>
    public Vector2 MainTextureScale
    {
        get => _mainTextureScale;
        set
        {
            _mainTextureScale = value;
            Version++;
        }
    }

    public Vector2 MainTextureOffset
    {
        get => _mainTextureOffset;
        set
        {
            _mainTextureOffset = value;
            Version++;
        }
    }

    /// <summary>Whether one of the material's textures is a render texture.</summary>
    internal bool HasRenderTexture
    {
        get
        {
            foreach (var texture in _textures.Values)
            {
                if (texture is RenderTexture)
                    return true;
            }

            return false;
        }
    }

    /// <summary>Incremented when the shader, a value or a texture changes, so that unchanged values are not uploaded again.</summary>
    internal int Version { get; private set; }

    public bool Has(string name) => _shader.Has(name);

    public float GetFloat(string name) => GetVector(name).X;

    public void SetFloat(string name, float value) => SetVector(name, new Vector4(value));

    public Color GetColor(string name) => GetVector(name);

    public void SetColor(string name, Color value) => SetVector(name, value);

    public Vector4 GetVector(string name) => _values.TryGetValue(name, out var value) ? value : _shader.DefaultOf(name);

    public void SetVector(string name, Vector4 value)
    {
        if (IsDestroyed || !_shader.Has(name) || (_values.TryGetValue(name, out var old) && old == value))
            return;
        _values[name] = value;
        Version++;
    }

    public Texture? GetTexture(string name) => _textures.GetValueOrDefault(name);

    public void SetTexture(string name, Texture? value)
    {
        if (IsDestroyed || !_shader.Has(name) || (_textures.TryGetValue(name, out var old) && old == value))
            return;
        _textures[name] = value;
        Version++;
    }

    /// <summary>The value to draw with: the material's own, or else the global one, or else the shader's default.</summary>
    internal Vector4 Effective(ShaderProperty property)
    {
        if (_values.TryGetValue(property.Name, out var value) || Gpu.TryGetGlobal(property.Name, out value))
            return value;
        return property.Default;
    }

    /// <summary>The texture to draw with: the material's own, or else the global one.</summary>
    internal Texture? EffectiveTexture(string name) =>
        _textures.TryGetValue(name, out var texture) && texture != null ? texture : Gpu.GetGlobalTexture(name);
}
