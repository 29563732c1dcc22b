using System;
using System.Collections;
using System.Collections.Generic;

namespace Client.Account;

/// <summary>Stores the outfits that the player owns, by catalogue key.</summary>
public interface IOwnedOutfits
{
    HashSet<string> OutfitsOwned { get; }

    /// <summary>Whether the owned outfits have loaded. Until then the child may own outfits that are missing here.</summary>
    bool IsKnown => true;

    /// <summary>Whether the account had no outfits when they loaded, so that it gets the free ones. It is false until then.</summary>
    bool IsNew => OutfitsOwned.Count == 0;

    /// <summary>A routine that loads the owned outfits.</summary>
    IEnumerator Initialise();

    void RegisterAsOwned(string key);

    void Remove(string key);

    /// <summary>Invokes a callback if the owned outfits load only after the game has begun without them.</summary>
    void WhenLoadedLate(Action loaded)
    {
    }
}
