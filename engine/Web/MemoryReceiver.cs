using System.IO;
using System.Text;

namespace GameEngine;

/// <summary>Keeps the received content in memory.</summary>
internal sealed class MemoryReceiver : WebReceiver
{
    private readonly MemoryStream _bytes = new();

    protected internal override bool ReceiveData(byte[] data, int dataLength)
    {
        _bytes.Write(data, 0, dataLength);
        return true;
    }

    protected internal override byte[] GetData() => _bytes.ToArray();

    protected internal override string GetText()
    {
        _bytes.Position = 0;
        // The text is UTF-8 unless it begins with another byte order mark.
        using var reader = new StreamReader(_bytes, Encoding.UTF8, leaveOpen: true);
        return reader.ReadToEnd();
    }
}
