using System;
using System.Collections.Generic;

namespace WrenfoldTools.Content;

/// <summary>The outcome of a content build.</summary>
public sealed class ContentReport
{
    /// <summary>The problems of the sources, ordered by file. The pack is written only if there are none.</summary>
    public required IReadOnlyList<ContentProblem> Problems { get; init; }

    /// <summary>The jobs that ran, as "step: job", with their times. Jobs with a stored result are not included.</summary>
    public required IReadOnlyList<(string Job, TimeSpan Time)> Ran { get; init; }

    /// <summary>What the jobs noted for the person who builds, if anything was built.</summary>
    public IReadOnlyList<string> Notes { get; init; } = [];

    public bool IsGood => Problems.Count == 0;
}
