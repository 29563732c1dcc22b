using System.Collections;
using GameEngine;

namespace Tech.Engine;

/// <summary>Wraps an engine asset load that is in progress.</summary>
public abstract class AssetRequest
{
    public abstract bool IsDone { get; }

    /// <summary>The loaded asset; null until the load completes.</summary>
    public abstract EngineObject? Asset { get; }

    /// <summary>A routine that ends when the load completes.</summary>
    public IEnumerator Load()
    {
        while (!IsDone)
            yield return null;
    }
}
