using System.Collections;
using System.Collections.Generic;

namespace Client.Account;

/// <summary>Stores the outfits that the player owns, by catalogue key.</summary>
public interface IOwnedOutfits
{
    HashSet<string> OutfitsOwned { get; }

    /// <summary>A routine that loads the owned outfits.</summary>
    IEnumerator Initialise();

    void RegisterAsOwned(string key);

    void Remove(string key);
}
