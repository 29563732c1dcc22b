using System.Collections.Generic;
using System.Linq;

namespace GameEngine;

/// <summary>Finds what the authors of templates, scenes and other readable assets got wrong, before anybody plays with it.</summary>
public static class ContentCheck
{
    /// <summary>
    /// Builds everything that is written as JSON once, and says what can't be understood or refers to nothing. Pictures, sounds and the
    /// like are only looked for, not read. The host must have no other work: it is fit for nothing else afterwards.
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
