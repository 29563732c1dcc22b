using System;
using System.Collections;
using System.Collections.Generic;

namespace Client.Account;

/// <summary>Stores the outfits that the player owns, by catalogue key.</summary>
public interface IOwnedOutfits
{
    HashSet<string> OutfitsOwned { get; }

    /// <summary>Whether the account has said what it owns. Until then an outfit that is missing here may be the child's all the same.</summary>
    bool IsKnown => true;

    /// <summary>A routine that loads the owned outfits.</summary>
    IEnumerator Initialise();

    void RegisterAsOwned(string key);

    void Remove(string key);

    /// <summary>Calls back as soon as it is known what the account owns, with whether that is nothing at all.</summary>
    void WhenKnown(Action<bool> known) => known(OutfitsOwned.Count == 0);
}
