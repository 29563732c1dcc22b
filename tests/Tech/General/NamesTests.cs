/*
 * Checks how free text becomes a member name, how paths are cut, and how needed assets are
 * recorded together with their places.
 */
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class NamesTests : FlowTestBase
{
    /// <summary>
    /// A character after a separator takes the capital even if it is then dropped, so "(two)"
    /// yields "two" and "-éclair" yields "clair".
    /// </summary>
    [Theory]
    [InlineData("01 big-red_ball.v2", "N01BigRedBallV2")]
    [InlineData("a--b", "AB")]
    [InlineData("one (two) three", "OnetwoThree")]
    [InlineData("caféteria -éclair", "Cafteriaclair")]
    [InlineData("___", "")]
    [InlineData("7", "N7")]
    [InlineData(null, "")]
    public void MakesMemberNamesOfFreeText(string? text, string name) =>
        Assert.Equal(name, AssetHelper.SanitizeMemberName(text));

    /// <summary>
    /// The extension starts at the last full stop, even one in a folder name, so "a.b/c" becomes
    /// "a".
    /// </summary>
    [Theory]
    [InlineData("a/b\\c.d.png", "c.d.png", "a/b\\c.d")]
    [InlineData("pack:dog", "dog", "pack:dog")]
    [InlineData("a.b/c", "c", "a")]
    [InlineData("a/", "", "a/")]
    [InlineData(null, null, null)]
    public void CutsPaths(string? path, string? fileName, string? withoutExtension)
    {
        Assert.Equal(fileName, PathHelper.GetFileName(path));
        Assert.Equal(withoutExtension, PathHelper.GetFileNameAndPathWithoutExtension(path));
    }

    [Fact]
    public void RemembersWhoNeededAnAsset()
    {
        // The two spellings share one entry, because names are recorded in lower case.
        NeededAssets.Add("Client.Assets.Activities.Songs.Dog", "menu");
        NeededAssets.Add("Client.Assets.Activities.Songs.dog", "show");
        Assert.Equal("menu, show", NeededAssets.Locations["songs.dog"]);
        Assert.Contains("client.assets.activities.songs.dog", NeededAssets.All);
    }
}
