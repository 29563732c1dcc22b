using System;
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Physicals;

/// <summary>The outfits that an account owns, stored in the backend.</summary>
public sealed class OwnedOutfits(SecuredHttpClient client) : IOwnedOutfits
{
    private const string Url = "Outfits/";

    /// <summary>The pause between a failed write and its repetition, in milliseconds.</summary>
    private const int FirstPause = 5000;
    private const int LongestPause = 60000;

    private FirstLoad<string[]>? _load;
    private Action<bool>? _known;
    private bool _isClosed;

    public HashSet<string> OutfitsOwned { get; private set; } = [];

    public bool IsKnown => _load is { IsDone: true };

    /// <summary>Loads the owned outfits. A failed load is repeated, because the player could otherwise pay for an outfit twice.</summary>
    public IEnumerator Initialise()
    {
        Close();
        _isClosed = false;
        OutfitsOwned = [];
        _load = new FirstLoad<string[]>(() => client.Get<string[]>(Url), Loaded);
        return _load.Begin();
    }

    public void RegisterAsOwned(string key)
    {
        if (OutfitsOwned.Add(key))
            _ = new Coroutine(() => Write(key, isOwned: true));
    }

    public void Remove(string key)
    {
        if (OutfitsOwned.Remove(key))
            _ = new Coroutine(() => Write(key, isOwned: false));
    }

    public void WhenKnown(Action<bool> known)
    {
        if (IsKnown)
            known(OutfitsOwned.Count == 0);
        else
            _known += known;
    }

    internal void Close()
    {
        _load?.Close();
        _known = null;
        _isClosed = true;
    }

    private void Loaded(string[] keys)
    {
        OutfitsOwned.UnionWith(keys);
        var known = _known;
        _known = null;
        known?.Invoke(keys.Length == 0);
    }

    /// <summary>Writes a change to the account, and repeats that until it has succeeded, because the player may have paid.</summary>
    private IEnumerator Write(string key, bool isOwned)
    {
        // If the ownership has changed back in the meantime, another write reports that.
        for (var pause = FirstPause; !_isClosed && OutfitsOwned.Contains(key) == isOwned; pause = Math.Min(2 * pause, LongestPause))
        {
            var reply = isOwned
                ? client.Post<object>(Url, new Outfit { OutfitKey = key }).AsFuture()
                : client.Delete<object>(Url, new ParameterBuilder().With("outfitKey", key).BuildParams()).AsFuture();
            yield return reply;
            if (reply.Available && (reply.Value.Success || reply.Value.IsForbidden))
                yield break;
            yield return pause;
        }
    }
}
