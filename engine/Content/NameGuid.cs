using System;
using System.Security.Cryptography;
using System.Text;

namespace GameEngine;

/// <summary>Derives GUIDs from names (version 5 of RFC 9562), with the same result in every program and on every machine.</summary>
public static class NameGuid
{
    private const int GuidBytes = 16;

    private static readonly Guid Namespace = new("5b0f6d1e-7c43-4f0a-9a1e-3d9c2b84e6a7");

    /// <summary>Derives a GUID from the exact text; callers that ignore case must lower-case it first.</summary>
    public static Guid From(string text)
    {
        var name = Encoding.UTF8.GetBytes(text);
        var input = new byte[GuidBytes + name.Length];
        Namespace.TryWriteBytes(input, bigEndian: true, out _);
        name.CopyTo(input, GuidBytes);
        var hash = SHA1.HashData(input);
        // The version and variant bits of the standard.
        hash[6] = (byte)((hash[6] & 0x0F) | 0x50);
        hash[8] = (byte)((hash[8] & 0x3F) | 0x80);
        return new Guid(hash.AsSpan(0, GuidBytes), bigEndian: true);
    }
}
