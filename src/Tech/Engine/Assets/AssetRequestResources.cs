using GameEngine;

namespace Tech.Engine;

/// <summary>A request to load an asset that ships with the program.</summary>
/// <param name="path">The asset's path, with or without its extension.</param>
public sealed class AssetRequestResources<T>(string path) : AssetRequest where T : EngineObject
{
    private readonly AssetRequest<T> _request = ContentPack.LoadAsync<T>(AssetEndings.Cut(path, typeof(T)));

    public override bool IsDone => _request.IsDone;

    public override EngineObject? Asset => IsDone ? _request.Asset : null;
}
