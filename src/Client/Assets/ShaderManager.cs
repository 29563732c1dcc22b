using System.Collections;
using System.Collections.Generic;
using Client.Assets;
using GameEngine;
using Tech.Engine;

namespace Client;

/// <summary>Loads all shaders at start-up and provides them by key.</summary>
public static class ShaderManager
{
    private static Dictionary<Shaders, Shader> _shaders = [];

    /// <summary>Not used at present.</summary>
    public static Shader VaskelShader => Get(Shaders.VaskelShader);

    public static Shader UnlitTransparent => Get(Shaders.UnlitTransparent);

    /// <summary>A routine that loads the shaders. They cannot be used until it has ended.</summary>
    public static IEnumerator Load()
    {
        var shaders = Asset.LoadGroupAsync<Shader, Shaders>();
        yield return shaders;
        _shaders = shaders.Value;
    }

    public static Shader Get(Shaders shaderName) => _shaders[shaderName];
}
