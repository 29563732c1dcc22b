namespace GameEngine;

/// <summary>A font file of the content; several fonts may use one.</summary>
internal sealed class FontFile(string name, FontFace face) : EngineObject(name)
{
    public FontFace Face { get; } = face;
}
