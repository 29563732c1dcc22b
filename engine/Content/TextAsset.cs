using System.Text;

namespace GameEngine;

/// <summary>An asset that holds the raw content of a text or binary file.</summary>
public sealed class TextAsset(string name, byte[] bytes) : EngineObject(name)
{
    private string? _text;

    public byte[] Bytes { get; } = bytes;

    public string Text => _text ??= Encoding.UTF8.GetString(Bytes);
}
