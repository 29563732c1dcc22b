using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.StickerBook;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the player's stickers on the backend.</summary>
public sealed class StickerbookEntryStore : IStickerbookEntryStore
{
    private const string StorePath = "StickerbookEntries";

    private static readonly RecordMerger<StickerbookEntry> Merger = new(static entry => entry.Key ?? "")
    {
        Create = static () => ToRecord(new PlayerSticker { PanelOrder = PlayerSticker.NeverOrdered }),
        Inseparable = [nameof(StickerbookEntry.Page), nameof(StickerbookEntry.PositionX), nameof(StickerbookEntry.PositionY)],
        Progress = nameof(StickerbookEntry.Progression),
        AddProgress = static (_, stored, changed, original) => stored + changed - original,
    };

    private readonly AccountRecords<StickerbookEntry> _records;

    internal StickerbookEntryStore(Outbox outbox) => _records = new AccountRecords<StickerbookEntry>(outbox, StorePath, Merger, TakeOver);

    public List<PlayerSticker> StickerbookEntries { get; private set; } = [];

    public IEnumerator Initialise()
    {
        TakeOver(_records.Unsent);
        return _records.Begin();
    }

    public void Save(PlayerSticker sticker)
    {
        Put(StickerbookEntries, sticker);
        _records.Save(ToRecord(sticker));
    }

    public void WhenLoadedLate(Action loaded) => _records.WhenLoadedLate(loaded);

    internal static void Put(List<PlayerSticker> stickers, PlayerSticker sticker)
    {
        var index = stickers.FindIndex(known => known.Id == sticker.Id);
        if (index < 0)
            stickers.Add(sticker);
        else
            stickers[index] = sticker;
    }

    private static StickerbookEntry ToRecord(PlayerSticker sticker) => new()
    {
        Key = sticker.Id,
        Page = sticker.Page,
        PanelOrder = sticker.PanelOrder,
        PositionX = sticker.Position.X,
        PositionY = sticker.Position.Y,
        Progression = sticker.Progression,
    };

    /// <summary>Takes over stickers that the account has brought. The sticker book shares the objects, so those that exist are changed.</summary>
    private void TakeOver(List<StickerbookEntry> entries)
    {
        foreach (var entry in entries)
        {
            var sticker = StickerbookEntries.Find(known => known.Id == entry.Key);
            if (sticker == null)
                StickerbookEntries.Add(sticker = new PlayerSticker { Id = entry.Key });
            sticker.Progression = entry.Progression;
            sticker.Page = entry.Page;
            sticker.Position = new Vector2(entry.PositionX, entry.PositionY);
            sticker.PanelOrder = entry.PanelOrder;
        }
    }
}
