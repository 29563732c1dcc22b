using System.Collections;
using System.Collections.Generic;

namespace Client.Account;

/// <summary>The outfits that a child owns, by the keys of the catalogue.</summary>
public interface IOwnedOutfits
{
    HashSet<string> OutfitsOwned { get; }

    /// <summary>A routine that loads them.</summary>
    IEnumerator Initialise();

    void RegisterAsOwned(string key);

    void Remove(string key);
}
