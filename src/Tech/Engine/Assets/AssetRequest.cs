using System.Collections;
using GameEngine;

namespace Tech.Engine;

/// <summary>One load of the engine under way.</summary>
public abstract class AssetRequest
{
    public abstract bool IsDone { get; }

    /// <summary>What was loaded; null until then.</summary>
    public abstract EngineObject? Asset { get; }

    /// <summary>A routine that ends when the load has.</summary>
    public IEnumerator Load()
    {
        while (!IsDone)
            yield return null;
    }
}
