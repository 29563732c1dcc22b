using GameEngine;

/// <summary>Names shaders that no material refers to, so that builds keep them.</summary>
public sealed class ShaderRefs : ScriptComponent
{
    public Shader[] Shaders = [];
}
