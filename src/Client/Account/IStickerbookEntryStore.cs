using System.Collections;
using System.Collections.Generic;
using Client.StickerBook;

namespace Client.Account;

/// <summary>The stickers that the child has earned.</summary>
public interface IStickerbookEntryStore
{
    List<PlayerSticker> StickerbookEntries { get; }

    /// <summary>A routine that loads them.</summary>
    IEnumerator Initialise();

    void Save(PlayerSticker sticker);
}
