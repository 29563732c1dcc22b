using System.Collections.Generic;

namespace Tests.Support;

/// <summary>Checks lists in which tests record what happens.</summary>
internal static class TraceAssertions
{
    /// <summary>Compares what has been recorded since the last call, and clears it.</summary>
    public static void AssertAndClear(this List<string> trace, params string[] expected)
    {
        Assert.Equal(expected, trace);
        trace.Clear();
    }
}
