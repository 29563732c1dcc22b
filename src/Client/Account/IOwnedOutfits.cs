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

    /// <summary>A routine that loads the owned outfits.</summary>
    IEnumerator Initialise();

    void RegisterAsOwned(string key);

    void Remove(string key);

    /// <summary>Invokes a callback when the owned outfits have loaded. Its argument tells whether there are none.</summary>
    void WhenKnown(Action<bool> known) => known(OutfitsOwned.Count == 0);
}
