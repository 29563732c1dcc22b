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
        Add = static (stored, changed, original) => stored.Progression += changed.Progression - (original?.Progression ?? 0),
    };

    private readonly AccountRecords<StickerbookEntry> _records;

    internal StickerbookEntryStore(Outbox outbox) => _records = new AccountRecords<StickerbookEntry>(outbox, StorePath, Merger, Loaded);

    public List<PlayerSticker> StickerbookEntries { get; private set; } = [];

    public IEnumerator Initialise()
    {
        StickerbookEntries = _records.Unmerged.ConvertAll(ToSticker);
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

    private static PlayerSticker ToSticker(StickerbookEntry entry) => new()
    {
        Id = entry.Key,
        Progression = entry.Progression,
        Page = entry.Page,
        Position = new Vector2(entry.PositionX, entry.PositionY),
        PanelOrder = entry.PanelOrder,
    };

    private static StickerbookEntry ToRecord(PlayerSticker sticker) => new()
    {
        Key = sticker.Id,
        Page = sticker.Page,
        PanelOrder = sticker.PanelOrder,
        PositionX = sticker.Position.X,
        PositionY = sticker.Position.Y,
        Progression = sticker.Progression,
    };

    /// <summary>Takes over the account's stickers, and merges those that were earned or placed before they had loaded.</summary>
    private void Loaded(List<StickerbookEntry> entries)
    {
        var earlyStickers = StickerbookEntries;
        StickerbookEntries = [];
        foreach (var entry in entries)
            Put(StickerbookEntries, ToSticker(entry));
        foreach (var early in earlyStickers)
        {
            if (StickerbookEntries.Find(sticker => sticker.Id == early.Id) is { } known)
                Merge(early, known);
            Save(early);
        }
    }

    /// <summary>Adds the account's points to an early sticker. If the child has not placed it yet, it also takes its saved place.</summary>
    private static void Merge(PlayerSticker early, PlayerSticker known)
    {
        early.Progression += known.Progression;
        if (early.Page != PlayerSticker.Unused)
            return;
        early.Page = known.Page;
        early.Position = known.Position;
        early.PanelOrder = known.PanelOrder;
    }
}
