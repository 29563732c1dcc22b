using System.Collections.Generic;

namespace WrenfoldTools.Content;

/// <summary>What a job looked at and what it made.</summary>
internal sealed class ContentResult
{
    /// <summary>What was looked at, with the digest of what was seen, in the order of looking.</summary>
    public List<(string What, string Digest)> Seen { get; } = [];

    public List<ContentPiece> Pieces { get; } = [];

    /// <summary>Sources written for later stages.</summary>
    public List<(string File, byte[] Bytes)> Sources { get; } = [];
}
