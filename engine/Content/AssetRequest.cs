using System;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>An asynchronous asset load. It never completes within the requesting call, and it always completes.</summary>
public sealed class AssetRequest<T> : IPendingAsset where T : EngineObject
{
    private static readonly bool MayHaveTextures = typeof(T) != typeof(AudioClip) && typeof(T) != typeof(TextAsset);

    private readonly Task<EngineObject?> _read;
    private T? _asset;
    private long? _requiredUploads;

    internal AssetRequest(string path, Task<EngineObject?> read)
    {
        Path = path;
        _read = read;
    }

    public string Path { get; }

    public bool IsDone => _asset != null;

    /// <summary>The asset, or a placeholder if it is missing. Available once <see cref="IsDone"/> is true.</summary>
    public T Asset => _asset ?? throw new InvalidOperationException($"\"{Path}\" is still loading.");

    /// <summary>Whether the asset is missing and a placeholder was delivered.</summary>
    public bool IsMissing { get; private set; }

    Task IPendingAsset.Read => _read;

    bool IPendingAsset.IsReady
    {
        get
        {
            if (!_read.IsCompleted)
                return false;
            if (!MayHaveTextures)
                return true;
            // Wait until the asset's textures have been uploaded, or showing it would delay a frame by all their uploads.
            _requiredUploads ??= DrawingModule.Current.UploadsRequested;
            return DrawingModule.Current.UploadsFinished >= _requiredUploads;
        }
    }

    void IPendingAsset.Deliver(ContentStore store)
    {
        IsMissing = _read.Result is not T found || !found.Exists();
        _asset = IsMissing ? (T)store.Placeholder(Path, typeof(T)) : (T)_read.Result!;
    }
}
