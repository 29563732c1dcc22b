using GameEngine;

/// <summary>Names shaders that no material refers to, so that builds keep them. Not used at present.</summary>
public sealed class ShaderRefs : ScriptComponent
{
    public Shader[] Shaders = [];
}
