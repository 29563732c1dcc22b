namespace GameEngine;

/// <summary>An opened font file, which several fonts can share.</summary>
internal sealed class FontFile(string name, FontFace face) : EngineObject(name)
{
    public FontFace Face { get; } = face;
}
