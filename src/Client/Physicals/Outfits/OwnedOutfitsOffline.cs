using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Keeps a guest's outfits in memory, until the guest signs in or the program ends.</summary>
public sealed class OwnedOutfitsOffline : IOwnedOutfits
{
    public HashSet<string> OutfitsOwned { get; private set; } = [];

    public IEnumerator Initialise()
    {
        OutfitsOwned = [];
        yield return Transient.DeletedTransient();
    }

    public void RegisterAsOwned(string key) => OutfitsOwned.Add(key);

    public void Remove(string key) => OutfitsOwned.Remove(key);
}
