/*
 * Checks that AutoMapper copies properties between two unrelated types by name, converting values
 * where needed and leaving lists out.
 */
using System.Collections.Generic;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class AutoMapperTests : FlowTestBase
{
    [Fact]
    public void AutoMapperCopiesPropertiesByNameExceptLists()
    {
        var copy = AutoMapper.TypeToTypeReflection<Source, Target>(new Source());
        // The int 12 arrives as text because the target property is a string.
        Assert.Equal("12", copy.Count);
        Assert.Equal(0.5f, copy.Size);
        Assert.Null(copy.Items);
    }

    private sealed class Source
    {
        public int Count { get; set; } = 12;

        public float Size { get; set; } = 0.5f;

        public List<int> Items { get; set; } = [1];
    }

    /// <summary>
    /// The order differs from Source, so matching by position would fail.
    /// </summary>
    private sealed class Target
    {
        public float Size { get; set; }

        public string? Count { get; set; }

        public List<int>? Items { get; set; }
    }
}
