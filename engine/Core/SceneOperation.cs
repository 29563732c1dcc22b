namespace GameEngine;

/// <summary>An asynchronous scene load or unload, which callers poll each frame.</summary>
public sealed class SceneOperation
{
    internal SceneOperation(Scene? scene) => Scene = scene;

    public bool IsDone { get; internal set; }

    /// <summary>The scene concerned. That of a load is null until its content has arrived, and stays null if the load was abandoned before.</summary>
    public Scene? Scene { get; internal set; }

    internal bool IsAbandoned { get; private set; }

    /// <summary>Cancels a load, unloading the scene if it has already arrived.</summary>
    public void Abandon()
    {
        IsAbandoned = true;
        if (Scene is { IsLoaded: true })
            Scenes.UnloadAsync(Scene);
    }
}
