using GameEngine;

namespace Tests.Content;

/// <summary>An object that a template writes as a nested value.</summary>
public sealed class TemplateTestSize
{
    public int Width;

    public Color Tint { get; set; }
}
