using System;
using GameEngine;

namespace Tech.Engine.AssetBundles;

/// <summary>The load of an asset out of the open bundles.</summary>
/// <param name="path">In the form that bundles use.</param>
public sealed class AssetRequestBundle<T>(string path) : AssetRequest where T : EngineObject
{
    private const string Folder = "Assets/ResourcesRaw/";

    private readonly AssetRequest<T> _request = ContentPack.LoadAsync<T>(Clean(path));

    public override bool IsDone => _request.IsDone;

    public override EngineObject? Asset => IsDone ? _request.Asset : null;

    /// <summary>Whether something stands in for the asset, because no bundle has it.</summary>
    public bool IsMissing => _request.IsMissing;

    /// <summary>The path as the content knows it.</summary>
    internal static string Clean(string path)
    {
        path = path.Replace('\\', '/');
        if (path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase))
            path = path[Folder.Length..];
        return AssetEndings.Cut(path, typeof(T));
    }
}
