/*
 * Checks that text becomes an identifier: separators start a new capital, brackets and accented
 * letters vanish, a leading digit gets an N, and null gives an empty text.
 */
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class AssetHelperTests : FlowTestBase
{
    [Theory]
    [InlineData("01 big-red_ball.v2", "N01BigRedBallV2")]
    [InlineData("a--b", "AB")]
    [InlineData("one (two) three", "OnetwoThree")]
    [InlineData("caféteria -éclair", "Cafteriaclair")]
    [InlineData("___", "")]
    [InlineData("7", "N7")]
    [InlineData(null, "")]
    public void SanitizeMemberNameTurnsTextIntoAnIdentifier(string? text, string name) =>
        Assert.Equal(name, AssetHelper.SanitizeMemberName(text));
}
