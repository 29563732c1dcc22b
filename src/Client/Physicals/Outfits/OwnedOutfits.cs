/*
 * Holds the owned outfit keys in memory and passes local additions and removals to the backend
 * through the outbox. Initialise fills the set from unsent posts, then begins the load, whose
 * reply Loaded merges in. IsNew stays false until that reply arrives.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Physicals;

/// <summary>The outfits that an account owns, stored in the backend.</summary>
public sealed class OwnedOutfits : IOwnedOutfits
{
    private const string Url = "Outfits/";

    private readonly Outbox _outbox;
    private readonly FirstLoad _load;

    internal OwnedOutfits(Outbox outbox)
    {
        _outbox = outbox;
        _load = FirstLoad.Of<string[]>(outbox, () => outbox.Client.Get<string[]>(Url), Loaded);
    }

    public HashSet<string> OutfitsOwned { get; private set; } = [];

    public bool IsKnown => _load.IsDone;

    public bool IsNew { get; private set; }

    /// <summary>Loads the owned outfits. A failed load is repeated, because the player could otherwise pay for an outfit twice.</summary>
    public IEnumerator Initialise()
    {
        OutfitsOwned = [.. _outbox.Unsent<Outfit>(Url).Select(static outfit => outfit.OutfitKey!)];
        return _load.Begin();
    }

    public void RegisterAsOwned(string key)
    {
        // Add returns false for a key already in the set, so registering it twice posts once.
        if (OutfitsOwned.Add(key))
            _outbox.Post<object>(Url, new Outfit { OutfitKey = key }, key);
    }

    public void Remove(string key)
    {
        if (OutfitsOwned.Remove(key))
            _outbox.SendDelete($"{Url}?outfitKey={Uri.EscapeDataString(key)}", key);
    }

    public void WhenLoadedLate(Action loaded) => _load.WhenLoadedLate(loaded);

    private void Loaded(string[] keys)
    {
        // Replacing the set instead would drop unsent keys and those registered during the load.
        OutfitsOwned.UnionWith(keys);
        // Judged by the reply alone, so unsent keys in the set do not make this false.
        IsNew = keys.Length == 0;
    }
}
