using System;
using System.Security.Cryptography;
using System.Text;

namespace WrenfoldTools.Content;

/// <summary>Computes short digests that identify the content of files and texts.</summary>
internal static class Digests
{
    public static string Of(ReadOnlySpan<byte> bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes).AsSpan(0, 16));

    public static string Of(string text) => Of(Encoding.UTF8.GetBytes(text));
}
