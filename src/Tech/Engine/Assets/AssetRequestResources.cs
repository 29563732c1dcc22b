using GameEngine;

namespace Tech.Engine;

/// <summary>The load of an asset that came with the program.</summary>
/// <param name="path">With or without the ending of the file.</param>
public sealed class AssetRequestResources<T>(string path) : AssetRequest where T : EngineObject
{
    private readonly AssetRequest<T> _request = ContentPack.LoadAsync<T>(AssetEndings.Cut(path, typeof(T)));

    public override bool IsDone => _request.IsDone;

    public override EngineObject? Asset => IsDone ? _request.Asset : null;
}
