/*
 * Feeds the account's stores replies that are valid JSON but hold no list, or a list that begins
 * with null, and checks what the client then shows and posts. Faults are registered with the test
 * backend before Connect, because the stores ask for their lists while the child signs in. One
 * test then moves time on with Pass to separate the moment before a list has loaded from the
 * moment after it; the other compares the state right after Connect.
 */
using System.Linq;
using Backend;
using Newtonsoft.Json.Linq;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.World;
using Velmont.Wrenfold.World.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests that unusable replies of the backend never cost a child saved progress.</summary>
public sealed class BrokenReplyTests : AccountTestBase
{
    private const string Service = "GET world/api/";

    private static readonly string[] Stores = ["InGameFlags", "StoryThreads", "StickerbookEntries", "Outfits"];

    private Account Child => Backend.Accounts["child"];

    [Theory]
    [InlineData("""{"Result":null,"Error":null}""")]
    [InlineData("""{"message":"maintenance"}""")]
    [InlineData("""{"Result":{"message":"maintenance"}}""")]
    public void AccountStoresRetryAReplyWithoutItsListBeforePosting(string body)
    {
        foreach (var store in Stores)
            Backend.Faults.Add(new Fault(Service + store, "body", Body: body) { Left = 2 });
        // With one broken reply, the words are expected to be complete when Connect returns; the
        // four stores above get two and still wait for their lists then.
        Backend.Faults.Add(new Fault(Service + "TrackedElement", "body", Body: body) { Left = 1 });
        // ToObject makes a separate object, so changing its State below leaves the account's
        // record as it was.
        var point = Child.List("world", "StoryThreads")[0].ToObject<StoryThread>()!;
        Connect();
        Assert.Equal(SampleWords, World.LearningData.GetAll().Count);

        World.FlagStore.Set(InGameFlags.Coins, World.FlagStore.GetValue(InGameFlags.Coins, 0) + 1);
        // The account has finished this point, which must win over an older state that is reported before the list has loaded.
        point.State = StoryState.Current;
        World.StoryThreads.StoryPointChanged(point);
        // A flag is posted after 3 s, but must wait for the second retry, which comes after 6 s.
        Pass(4);
        Assert.Equal(SampleCoins, Child.Flag((int)InGameFlags.Coins));

        Pass(10);
        Until(() => Child.Flag((int)InGameFlags.Coins) == SampleCoins + 1);
        // The loaded list says that the point is finished, so the older state must not be posted
        // at all.
        Assert.Empty(Posted("world/api/StoryThreads"));
        Assert.Equal(SampleStickers, World.StickerBooks.StickerbookEntries.Count);
        Assert.Equal(SampleOutfits, World.OwnedOutfits.OutfitsOwned.Count);
        ClaimErrors("^The backend answered a request for .* without a result.$");
    }

    [Fact]
    public void AccountStoresSkipNullEntries()
    {
        foreach (var store in Stores)
        {
            // The null comes first, so a store that gave up at it would lose the entries behind
            // it.
            var list = new JArray(Child.List("world", store).Prepend(JValue.CreateNull()));
            Backend.Faults.Add(new Fault(Service + store, "body", Body: new JObject { ["Result"] = list }.ToString()));
        }

        Connect();

        Assert.Equal(SampleCoins, World.FlagStore.GetValue(InGameFlags.Coins, 0));
        Assert.Equal(SampleStories, World.StoryThreads.StoryThreads.Count);
        Assert.Equal(SampleStickers, World.StickerBooks.StickerbookEntries.Count);
        Assert.Equal(SampleOutfits, World.OwnedOutfits.OutfitsOwned.Count);
    }
}
