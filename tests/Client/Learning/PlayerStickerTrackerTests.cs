/*
 * Tests how points become sticker levels and how stickers are stored. The tracker works on a
 * store, which each test fills with stickers or parsed lines before it creates the tracker.
 */
using System.Numerics;
using Client.Account;
using Client.StickerBook;
using Tests.Support;
using Xunit;
using static Client.StickerBook.StickerOptions;

namespace Tests.Learning;

public sealed class PlayerStickerTrackerTests : FlowTestBase
{
    private readonly StickerboookEntryStoreOffline _store = new();

    /// <summary>
    /// The cases fit levels that start at 2, 7, 12, 17 and 26 points: 13 points give (13 - 12) / 5
    /// = 0.2. On a threshold the fill depends on new points: 6 + 1 shows a full bar, but 7 + 0 an
    /// empty one. A negative sum counts as none, and the top level stays full.
    /// </summary>
    [Theory]
    [InlineData(0, 0, StickerLevel.Locked, 0)]
    [InlineData(0, 1, StickerLevel.Locked, 0.5f)]
    [InlineData(1, -5, StickerLevel.Locked, 0)]
    [InlineData(0, 2, StickerLevel.Level1, 1)]
    [InlineData(4, 0, StickerLevel.Level1, 0.4f)]
    [InlineData(6, 1, StickerLevel.Level2, 1)]
    [InlineData(7, 0, StickerLevel.Level2, 0)]
    [InlineData(5, 8, StickerLevel.Level3, 0.2f)]
    [InlineData(25, 0, StickerLevel.Level4, 8 / 9f)]
    [InlineData(26, 0, StickerLevel.Level5, 1)]
    [InlineData(1000, 1, StickerLevel.Level5, 1)]
    public void PlayerStickerTrackerDerivesLevelAndFillFromPoints(int stored, int more, StickerLevel level, float fill)
    {
        _store.Save(new PlayerSticker { Id = "cat", Progression = stored });
        var tracker = new PlayerStickerTracker(_store);
        Assert.Equal(level, tracker.FindStickerLevel("cat", more));
        Assert.Equal(fill, tracker.FindFillValue("cat", more));
    }

    [Fact]
    public void PlayerStickerTrackerStoresNewPointsAndPutsNewStickersInTheTray()
    {
        _store.Save(PlayerSticker.Parse("cat\t3\t4\t10\t-20\t1")!);
        // "cat" goes from 3 to 4 points and keeps its other fields, while "dog" is appended with
        // -1 in its third and sixth fields.
        new PlayerStickerTracker(_store).AddProgression(new() { ["dog"] = 2, ["cat"] = 1 });
        Assert.Equal(["cat\t4\t4\t10\t-20\t1", "dog\t2\t-1\t0\t0\t-1"], _store.StickerbookEntries.ConvertAll(PlayerSticker.Stringify));
    }

    [Fact]
    public void PlayerStickerIsNotReadFromALineWithFewerThanSixFields()
    {
        // The fourth and fifth fields are the position.
        Assert.Equal(new Vector2(10, -20), PlayerSticker.Parse("cat\t3\t4\t10\t-20\t1")!.Position);
        Assert.Null(PlayerSticker.Parse("cat\t3\t4\t10\t-20"));
    }
}
