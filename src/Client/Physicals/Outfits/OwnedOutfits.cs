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

    public HashSet<string> OutfitsOwned { get; private set; } = [];

    public IEnumerator Initialise()
    {
        OutfitsOwned = [];
        var reply = client.Get<string[]>(Url).AsFuture();
        yield return reply;
        if (reply.Succeeded(out var keys))
            OutfitsOwned.UnionWith(keys ?? []);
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
}
