/*
 * Checks how a grid of items splits into pages and pads the last one.
 */
using Client.Screens.Fitting;
using Tests.Support;
using Xunit;

namespace Tests.Customisation;

public sealed class ItemGridTests : FlowTestBase
{
    [Theory]
    [InlineData(12, 2, 567)]
    [InlineData(10, 1, 33)]
    [InlineData(7, 1, 167)]
    [InlineData(0, 0, 33)]
    public void ItemGridPadsTheLastPageToAWholeOne(int items, int pages, int rightPadding)
    {
        // Five cells leave 200, shared by six gaps of 33.3. Seven items in two rows leave one
        // column empty: 33.3 + 133.3 gives 167.
        var grid = new ItemGrid(viewWidth: 700, cellWidth: 100, items);
        Assert.Equal((5, pages, 33, rightPadding), (grid.Columns, grid.Pages, grid.LeftPadding, grid.RightPadding));
    }
}
