using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A shader, identified by its key in <see cref="ShaderTable"/>.</summary>
public sealed class Shader : EngineObject
{
    private static readonly ConcurrentDictionary<string, Shader?> Known = new();

    private Shader(string name, ShaderKind kind) : base(name)
    {
        Kind = kind;
        Source = ShaderSource.Of(kind.Source);
    }

    /// <summary>The keys of all shaders.</summary>
    public static IEnumerable<string> Keys => ShaderTable.Kinds.Keys;

    internal ShaderKind Kind { get; }

    internal ShaderSource Source { get; }

    /// <summary>Returns the shared shader with a key, or null.</summary>
    public static Shader? Find(string name) => Known.GetOrAdd(
        name, static key => ShaderTable.Kinds.TryGetValue(key, out var kind) ? new Shader(key, kind) : null);

    internal bool Has(string property) => Source.Properties.ContainsKey(property);

    internal Vector4 DefaultOf(string property) => Source.Properties.TryGetValue(property, out var declared) ? declared.Default : Vector4.Zero;
}
