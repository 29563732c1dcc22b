/*
 * Checks that two spellings of an asset name share one lower-case entry, whose places are joined
 * in the order they were added.
 */
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class NeededAssetsTests : FlowTestBase
{
    [Fact]
    public void NeededAssetsRecordsWhereAnAssetIsNeeded()
    {
        NeededAssets.Add("Client.Assets.Activities.Songs.Dog", "menu");
        NeededAssets.Add("Client.Assets.Activities.Songs.dog", "show");
        Assert.Equal("menu, show", NeededAssets.Locations["songs.dog"]);
        Assert.Contains("client.assets.activities.songs.dog", NeededAssets.All);
    }
}
