using System;
using GameEngine;

namespace Tech.Engine.AssetBundles;

/// <summary>A request to load an asset from the open bundles.</summary>
/// <param name="path">The asset's path, which begins with the folder "Assets".</param>
public sealed class AssetRequestBundle<T>(string path) : AssetRequest where T : EngineObject
{
    private const string Folder = "Assets/ResourcesRaw/";

    private readonly AssetRequest<T> _request = ContentPack.LoadAsync<T>(Clean(path));

    public override bool IsDone => _request.IsDone;

    public override EngineObject? Asset => IsDone ? _request.Asset : null;

    /// <summary>Whether no bundle has the asset, so that a placeholder is used.</summary>
    public bool IsMissing => _request.IsMissing;

    /// <summary>Converts a bundle path to a content path.</summary>
    internal static string Clean(string path)
    {
        path = path.Replace('\\', '/');
        if (path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase))
            path = path[Folder.Length..];
        return AssetEndings.Cut(path, typeof(T));
    }
}
