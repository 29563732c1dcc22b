using System.Text;

namespace GameEngine;

/// <summary>A text or any other file of the content, as it is.</summary>
public sealed class TextAsset(string name, byte[] bytes) : EngineObject(name)
{
    private string? _text;

    public byte[] Bytes { get; } = bytes;

    public string Text => _text ??= Encoding.UTF8.GetString(Bytes);
}
