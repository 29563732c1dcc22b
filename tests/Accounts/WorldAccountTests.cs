/*
 * Signs in once through the account test base and compares what the stores then hold with the
 * backend's sample account, down to the number of pages shown.
 */
using System.Linq;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

/// <summary>What a signed-in child finds, and what the backend hears of it.</summary>
public sealed class WorldAccountTests : AccountTest
{
    [Fact]
    public void AChildFindsEverythingAgain()
    {
        Connect();

        Assert.Equal("Charlie Child", World.Account!.FullName);
        Assert.Equal(250, World.FlagStore.GetValue(InGameFlags.Coins, 0));
        // The sum of 500 over 250 elements also notices words that arrive without their points.
        Assert.Equal((250, 500), (World.LearningData.GetAll().Count, World.LearningData.GetAll().Sum(static element => element.Points)));
        Assert.Equal((4, 3, 12, 8), (World.OwnedOutfits.OutfitsOwned.Count, World.StoryThreads.StoryThreads.Count,
            World.StickerBooks.StickerbookEntries.Count, World.ClassMates.ClassmatesData.Count));
        Assert.Equal(1, PagesShown);
    }
}
