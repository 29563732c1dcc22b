using System.Collections.Generic;
using System.Linq;

namespace GameEngine;

/// <summary>The references from assets to other assets. References from code, which loads assets by their paths, are not included.</summary>
public sealed class ContentLinks
{
    private readonly Dictionary<AssetKey, HashSet<AssetKey>> _links = [];

    private ContentLinks()
    {
    }

    /// <summary>The asset that is being read or built, to which new references belong.</summary>
    internal AssetKey? CurrentAsset { get; set; }

    /// <summary>Builds all templates, scenes and other JSON assets once, and returns the references between them.</summary>
    /// <remarks>Use a host of its own for this: afterwards it still replaces binary assets by placeholders, and no longer logs faults.</remarks>
    public static ContentLinks Find()
    {
        var store = EngineHost.Current.Content;
        var links = new ContentLinks();
        store.Links = links;
        // As in a content check, binary assets are not parsed. That check also reports the faults, so they are ignored here.
        store.Faults = [];
        // Keep all assets until the end, so that none is read twice.
        var assets = store.Keys.Distinct().Select(key => (Key: key, Asset: store.Get(key))).ToList();
        foreach (var (key, asset) in assets)
        {
            links.CurrentAsset = key;
            ContentCheck.Build(asset);
        }

        store.Links = null;
        return links;
    }

    /// <summary>The assets that an asset refers to directly.</summary>
    public IReadOnlyCollection<AssetKey> Of(AssetKey asset) => _links.GetValueOrDefault(asset) ?? [];

    /// <summary>The given assets together with all those that they refer to, directly or indirectly.</summary>
    public IReadOnlySet<AssetKey> Closure(IEnumerable<AssetKey> assets) => LinkSearch.FindLinked(assets, Of);

    /// <summary>Records that the current asset refers to another one.</summary>
    internal void Add(AssetKey asset)
    {
        if (CurrentAsset is not { } current || current == asset)
            return;
        if (!_links.TryGetValue(current, out var links))
        {
            links = [];
            _links.Add(current, links);
        }

        links.Add(asset);
    }
}
