using System;

namespace WrenfoldTools.Content;

/// <summary>A problem that ends a content job or a tool, such as an error in a source file or a missing package.</summary>
public sealed class ContentException(string reason, string? file = null, int line = 0, string place = "") : Exception(reason)
{
    /// <summary>The file with the problem; null for the first file of a content job, or if a tool's problem belongs to no file.</summary>
    public string? File { get; } = file;

    public int Line { get; } = line;

    public string Place { get; } = place;
}
