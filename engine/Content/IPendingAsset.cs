using System.Threading.Tasks;

namespace GameEngine;

/// <summary>A request that waits for its asset to be read.</summary>
internal interface IPendingAsset
{
    Task Read { get; }

    /// <summary>Whether it has been read and can be shown without holding up a frame.</summary>
    bool IsReady { get; }

    /// <summary>Completes the request with the asset or a placeholder.</summary>
    void Deliver(ContentStore store);
}
