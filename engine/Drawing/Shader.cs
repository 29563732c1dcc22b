using System.Collections.Generic;

namespace GameEngine;

/// <summary>A way to draw surfaces, known by its key.</summary>
public sealed class Shader : EngineObject
{
    private static readonly Dictionary<string, Shader> Known = [];

    public Shader(string name) : base(name)
    {
    }

    /// <summary>The shader of that name, or null.</summary>
    public static Shader? Find(string name)
    {
        if (Known.TryGetValue(name, out var shader))
            return shader;
        return Known[name] = new Shader(name);
    }
}
