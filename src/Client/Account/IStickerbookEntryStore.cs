using System;
using System.Collections;
using System.Collections.Generic;
using Client.StickerBook;

namespace Client.Account;

/// <summary>Stores the player's stickers, including locked ones, which still lack points.</summary>
public interface IStickerbookEntryStore
{
    List<PlayerSticker> StickerbookEntries { get; }

    /// <summary>A routine that loads the stickers.</summary>
    IEnumerator Initialise();

    void Save(PlayerSticker sticker);

    /// <summary>Invokes a callback if the account's stickers load only after the game has begun without them.</summary>
    void WhenLoadedLate(Action loaded)
    {
    }
}
