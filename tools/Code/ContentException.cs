using System;

namespace WrenfoldTools.Content;

/// <summary>A problem in the sources that ends the job.</summary>
public sealed class ContentException(string reason, string? file = null, int line = 0, string place = "") : Exception(reason)
{
    /// <summary>The file with the problem; null for the job's first one.</summary>
    public string? File { get; } = file;

    public int Line { get; } = line;

    public string Place { get; } = place;
}
