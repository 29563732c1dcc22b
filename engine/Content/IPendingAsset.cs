using System.Threading.Tasks;

namespace GameEngine;

/// <summary>An <see cref="AssetRequest{T}"/> of any asset type that has not completed yet.</summary>
internal interface IPendingAsset
{
    /// <summary>The task that reads the asset.</summary>
    Task Read { get; }

    /// <summary>Whether the asset has been read, and its textures have been uploaded, so that showing it does not delay a frame.</summary>
    bool IsReady { get; }

    /// <summary>Completes the request with the asset or a placeholder.</summary>
    void Deliver(ContentStore store);
}
