using System;
using System.Collections.Generic;

namespace WrenfoldTools.Content;

/// <summary>What a content build did.</summary>
public sealed class ContentReport
{
    /// <summary>In the order of files; empty when the pack is good.</summary>
    public required IReadOnlyList<ContentProblem> Problems { get; init; }

    /// <summary>The jobs that had to run, as "step: job", with their times; stored results are not among them.</summary>
    public required IReadOnlyList<(string Job, TimeSpan Time)> Ran { get; init; }

    public bool IsGood => Problems.Count == 0;
}
