/*
 * Checks how WordTrail spreads the letters of a word over crumbs, without a world or a player. Lay
 * writes into the crumbs it is given, and the tests read back their types and texts.
 */
using System.Linq;
using Client.Areas.Guidance;
using Tests.Support;
using Xunit;

namespace Tests.Areas;

public sealed class WordTrailTests : FlowTestBase
{
    [Theory]
    [InlineData(19, "...................")]
    [InlineData(20, "....c....a....t....#")]
    [InlineData(47, "....c....a....t....#....c....a....t....#.......")]
    public void WordTrailSpellsOnlyWholeWords(int length, string expected)
    {
        var crumbs = Enumerable.Range(0, length).Select(static _ => new BreadCrumbs.Crumb()).ToArray();
        new WordTrail([("c", null), ("a", null), ("t", null)], null).Lay(crumbs);
        // Read from the player to the destination.
        Assert.Equal(expected, string.Concat(crumbs.Reverse().Select(static crumb =>
            crumb.Type switch { BreadCrumbPhysical.CrumbType.Dot => ".", BreadCrumbPhysical.CrumbType.Icon => "#", _ => crumb.Text })));
    }

    [Fact]
    public void WordTrailContinuesTheWordThatIsPartlyOnTheTrail()
    {
        var crumbs = Enumerable.Range(0, 20).Select(static _ => new BreadCrumbs.Crumb()).ToArray();
        var word = new WordTrail([("c", null), ("a", null), ("t", null)], null);
        // Four letters are one whole word and the t of a second, as the word is laid backwards
        // from the first crumb. So a and c are still due, and the crumbs left after them are too
        // few for another whole word.
        word.ContinueAfter(lettersOnTrail: 4);
        word.Lay(crumbs);
        Assert.Equal("ac", string.Concat(crumbs.Select(static crumb => crumb.Text)));
    }
}
