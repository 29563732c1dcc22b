using System.Collections.Generic;
using System.Linq;

namespace GameEngine;

/// <summary>Which assets refer to which others. Links that only running code follows are not known.</summary>
public sealed class ContentLinks
{
    private readonly Dictionary<AssetKey, HashSet<AssetKey>> _links = [];

    private ContentLinks()
    {
    }

    /// <summary>The asset that is being read or built.</summary>
    internal AssetKey? CurrentAsset { get; set; }

    /// <summary>Reads all templates, scenes and other JSON assets once. Use a dedicated host, which is unusable afterwards.</summary>
    public static ContentLinks Find()
    {
        var store = EngineHost.Current.Content;
        var links = store.Links = new ContentLinks();
        store.Faults = [];
        // Held until the end, so that nothing is read twice.
        var assets = store.Keys.Distinct().Select(key => (Key: key, Asset: store.Get(key))).ToList();
        foreach (var (key, asset) in assets)
        {
            links.CurrentAsset = key;
            ContentCheck.Build(asset);
        }

        store.Links = null;
        return links;
    }

    /// <summary>The assets that one refers to.</summary>
    public IReadOnlyCollection<AssetKey> Of(AssetKey asset) => _links.GetValueOrDefault(asset) ?? [];

    /// <summary>Some assets with all that they refer to, however indirectly.</summary>
    public IReadOnlySet<AssetKey> Closure(IEnumerable<AssetKey> assets)
    {
        var closure = assets.ToHashSet();
        var open = new Stack<AssetKey>(closure);
        while (open.TryPop(out var next))
        {
            foreach (var link in Of(next))
            {
                if (closure.Add(link))
                    open.Push(link);
            }
        }

        return closure;
    }

    internal void Add(AssetKey asset)
    {
        if (CurrentAsset is not { } reader || reader == asset)
            return;
        if (!_links.TryGetValue(reader, out var links))
            _links[reader] = links = [];
        links.Add(asset);
    }
}
