using System.Collections.Generic;
using System.Linq;

namespace GameEngine;

/// <summary>Validates templates, scenes and other JSON assets at build time.</summary>
public static class ContentCheck
{
    /// <summary>Builds every JSON asset once, and returns all parse errors and broken references.</summary>
    /// <remarks>
    /// Binary assets are only checked for existence. Run this in a host of its own, because that host then gives placeholders for all binary assets,
    /// and no longer logs faults.
    /// </remarks>
    public static IReadOnlyList<ContentFault> Run()
    {
        var store = EngineHost.Current.Content;
        store.Faults = [];
        // Keep all assets until the end, so that none is read and reported twice.
        var assets = store.Keys.Distinct().OrderBy(static key => key.Path, PackPath.Comparer).Select(store.Get).ToList();
        foreach (var asset in assets)
            Build(asset);
        return store.Faults.Distinct().ToArray();
    }

    /// <summary>Builds the objects of a template or scene, which reports its faults.</summary>
    internal static void Build(EngineObject? asset)
    {
        if (asset is ObjectTemplate objectTemplate)
            _ = objectTemplate.Root;
        else if (asset is SceneTemplate sceneTemplate)
            sceneTemplate.Preview().Clear();
    }
}
