/*
 * Checks two pieces of storybook logic without opening a book: the conversion between a sub level
 * and its series and book numbers, in both directions, and the repair of page data whose clip
 * lists do not fit.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Storybook2;
using Tests.Support;
using Velmont.Curriculum.Data;
using Xunit;

namespace Tests.Activities;

/// <summary>Tests of the levels and page data of storybooks.</summary>
public sealed class Storybook2DataTests : FlowTestBase
{
    [Theory]
    [InlineData(WrenfoldStorybookSubLevel.Introductions, 0, 1)]
    [InlineData(WrenfoldStorybookSubLevel.A1, 1, 1)]
    [InlineData(WrenfoldStorybookSubLevel.C4, 3, 4)]
    [InlineData(WrenfoldStorybookSubLevel.I6, 9, 6)]
    public void StorybookSubLevelHelperConvertsBetweenLevelAndBook(WrenfoldStorybookSubLevel level, int series, int book)
    {
        Assert.Equal((series, book), StorybookSubLevelHelper.FromSubLevel(level));
        Assert.Equal(level, StorybookSubLevelHelper.FromSeriesNumberAndBookNumber(series, book));
    }

    /// <summary>
    /// The page has two lines and three clips. In "5 0 1 1" the 5 is beyond the last line and
    /// becomes 1, and the fourth entry is dropped. Missing lines become 0, and missing delays
    /// become 0 for the first clip and 200 for later ones.
    /// </summary>
    [Theory]
    [InlineData("0", "", "0 0 0", "0 200 200")]
    [InlineData("5 0 1 1", "500", "1 0 1", "500 200 200")]
    [InlineData("0 1 1", "0 100 300", "0 1 1", "0 100 300")]
    public void PageDataRepairGivesEachClipALineAndADelay(string lines, string delays, string repairedLines, string repairedDelays)
    {
        var page = new PageData { Text = ["One.", "Two."], Clips = [null, null, null], ClipsIndex = Numbers(lines), AudioClipDelays = Numbers(delays) };
        page.Repair();
        Assert.Equal(Numbers(repairedLines), page.ClipsIndex);
        Assert.Equal(Numbers(repairedDelays), page.AudioClipDelays);
    }

    /// <summary>
    /// Dropping empty entries turns "" into an empty list, where int.Parse would otherwise throw.
    /// </summary>
    private static List<int> Numbers(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
