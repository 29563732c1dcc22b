using System.Numerics;

namespace GameEngine;

/// <summary>A material property, as declared in a shader source.</summary>
internal sealed record ShaderProperty(string Name, string Type, Vector4 Default)
{
    public bool IsTexture => Type == "sampler2D";

    public bool IsNumber => Type == "float";
}
