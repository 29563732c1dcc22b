using System;

namespace WrenfoldTools.Content;

/// <summary>Ends a job because of a fault in its sources.</summary>
public sealed class ContentException(string reason, string? file = null, int line = 0, string place = "") : Exception(reason)
{
    /// <summary>Null: the job's first file.</summary>
    public string? File { get; } = file;

    public int Line { get; } = line;

    public string Place { get; } = place;
}
