using System.Numerics;

namespace GameEngine;

/// <summary>A value that materials may give to a shader, as its source declares it.</summary>
internal sealed record ShaderProperty(string Name, string Type, Vector4 Default)
{
    public bool IsTexture => Type == "sampler2D";

    public bool IsNumber => Type == "float";
}
