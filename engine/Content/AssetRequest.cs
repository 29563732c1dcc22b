namespace GameEngine;

/// <summary>An asset on its way. It never arrives inside the call that asked for it, and it always arrives.</summary>
public sealed class AssetRequest<T> where T : EngineObject
{
    private T? _asset;

    internal AssetRequest(string path) => Path = path;

    public string Path { get; }

    public bool IsDone => _asset != null;

    /// <summary>The asset, or a placeholder in its place; readable once <see cref="IsDone"/>.</summary>
    public T Asset => _asset ?? throw new System.InvalidOperationException($"\"{Path}\" is still loading.");

    internal void Complete(T asset) => _asset = asset;
}
