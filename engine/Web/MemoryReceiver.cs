/*
 * Appends each received block to a growing memory stream and copies the whole content into a new
 * array on request.
 */
using System.IO;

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
}
