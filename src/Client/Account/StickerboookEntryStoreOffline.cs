using System.Collections;
using System.Collections.Generic;
using Client.StickerBook;

namespace Client.Account;

/// <summary>Keeps a guest's stickers in memory.</summary>
public sealed class StickerboookEntryStoreOffline : IStickerbookEntryStore
{
    public List<PlayerSticker> StickerbookEntries { get; private set; } = [];

    public IEnumerator Initialise()
    {
        StickerbookEntries = [];
        yield break;
    }

    public void Save(PlayerSticker sticker) => StickerbookEntryStore.Put(StickerbookEntries, sticker);
}
