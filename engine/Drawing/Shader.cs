using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A way to draw surfaces, known by its key.</summary>
public sealed class Shader : EngineObject
{
    private static readonly ConcurrentDictionary<string, Shader?> Known = new();

    /// <summary>Makes the shader of a key; an unknown key draws flat.</summary>
    public Shader(string name) : this(name, ShaderTable.Kinds.GetValueOrDefault(name) ?? ShaderTable.Kinds["Unlit"])
    {
    }

    private Shader(string name, ShaderKind kind) : base(name)
    {
        Kind = kind;
        Source = ShaderSource.Of(kind.Source);
    }

    /// <summary>The keys of all shaders.</summary>
    public static IEnumerable<string> Keys => ShaderTable.Kinds.Keys;

    internal ShaderKind Kind { get; }

    internal ShaderSource Source { get; }

    /// <summary>The one shader of that key, or null.</summary>
    public static Shader? Find(string name) => Known.GetOrAdd(
        name, static key => ShaderTable.Kinds.TryGetValue(key, out var kind) ? new Shader(key, kind) : null);

    internal bool Has(string property) => Source.Properties.ContainsKey(property);

    internal Vector4 DefaultOf(string property) => Source.Properties.TryGetValue(property, out var known) ? known.Default : Vector4.Zero;
}
