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

    private readonly Outbox _outbox;
    private readonly FirstLoad<List<StickerbookEntry>> _load;

    /// <summary>The account's stickers by id, if they loaded after the game had already started without them.</summary>
    private readonly Dictionary<string, PlayerSticker> _lateStickers = [];

    internal StickerbookEntryStore(Outbox outbox)
    {
        _outbox = outbox;
        _load = new FirstLoad<List<StickerbookEntry>>(outbox, () => outbox.GetList<StickerbookEntry>(StorePath), Loaded);
    }

    public List<PlayerSticker> StickerbookEntries { get; private set; } = [];

    public IEnumerator Initialise() => _load.Begin();

    public void Save(PlayerSticker sticker)
    {
        MergeLateSticker(sticker);
        Put(StickerbookEntries, sticker);
        if (_load.IsDone)
            _outbox.Post<object>(StorePath, ToRecord(sticker), sticker.Id ?? "");
    }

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

    /// <summary>
    /// Merges a sticker that was created before the account's stickers had loaded with the account's sticker:
    /// the points are added, and the position is the account's.
    /// </summary>
    private void MergeLateSticker(PlayerSticker sticker)
    {
        var id = sticker.Id ?? "";
        if (!_lateStickers.TryGetValue(id, out var known) || known == sticker)
            return;
        _lateStickers[id] = sticker;
        sticker.Progression += known.Progression;
        sticker.Page = known.Page;
        sticker.Position = known.Position;
        sticker.PanelOrder = known.PanelOrder;
    }

    private void Loaded(List<StickerbookEntry> entries)
    {
        var earlyStickers = StickerbookEntries;
        StickerbookEntries = [];
        foreach (var entry in entries)
            Put(StickerbookEntries, ToSticker(entry));
        if (_load.IsLate)
        {
            foreach (var sticker in StickerbookEntries)
                _lateStickers[sticker.Id ?? ""] = sticker;
        }

        foreach (var sticker in earlyStickers)
            Save(sticker);
    }
}
