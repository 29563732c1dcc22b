using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Physicals;

/// <summary>The outfits that an account owns.</summary>
public sealed class OwnedOutfits(SecuredHttpClient client) : IOwnedOutfits
{
    private const string Url = "Outfits/";

    private FirstLoad<string[]>? _load;

    public HashSet<string> OutfitsOwned { get; private set; } = [];

    /// <summary>A failed load is repeated, or the child would pay again for what she owns.</summary>
    public IEnumerator Initialise()
    {
        Close();
        OutfitsOwned = [];
        _load = new FirstLoad<string[]>(() => client.Get<string[]>(Url), OutfitsOwned.UnionWith);
        return _load.Begin();
    }

    public void RegisterAsOwned(string key)
    {
        if (OutfitsOwned.Add(key))
            client.Post<object>(Url, new Outfit { OutfitKey = key }).AsFuture();
    }

    public void Remove(string key)
    {
        if (OutfitsOwned.Remove(key))
            client.Delete<object>(Url, new ParameterBuilder().With("outfitKey", key).BuildParams()).AsFuture();
    }

    internal void Close() => _load?.Close();
}
