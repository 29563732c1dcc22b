using System.Collections.Generic;
using System.Linq;

namespace GameEngine;

/// <summary>Validates templates, scenes and other JSON assets at build time.</summary>
public static class ContentCheck
{
    /// <summary>
    /// Builds every JSON asset once, and reports parse errors and broken references. Binary assets are only checked for
    /// existence. Use a dedicated host, which is unusable afterwards.
    /// </summary>
    public static IReadOnlyList<ContentFault> Run()
    {
        var store = EngineHost.Current.Content;
        store.Faults = [];
        // Held until the end, so that nothing is read and reported twice.
        var assets = store.Keys.Distinct().OrderBy(static key => key.Path, PackPath.Comparer).Select(store.Get).ToList();
        foreach (var asset in assets)
            Build(asset);
        return store.Faults.Distinct().ToArray();
    }

    internal static void Build(EngineObject? asset)
    {
        if (asset is ObjectTemplate template)
            _ = template.Root;
        if (asset is not SceneTemplate plan)
            return;
        var scene = new Scene(plan.Name, shown: false);
        plan.BuildInto(scene);
        scene.Clear();
    }
}
