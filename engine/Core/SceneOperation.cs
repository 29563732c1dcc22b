namespace GameEngine;

/// <summary>The loading or unloading of a scene, asked once a frame by whoever waits for it.</summary>
public sealed class SceneOperation
{
    internal SceneOperation(Scene? scene) => Scene = scene;

    public bool IsDone { get; internal set; }

    /// <summary>From 0 to 1.</summary>
    public float Progress { get; internal set; }

    /// <summary>The scene concerned; while loading, null until it is built.</summary>
    public Scene? Scene { get; internal set; }

    internal bool IsAbandoned { get; private set; }

    /// <summary>Gives a load up: its scene never comes, or goes again if it has.</summary>
    public void Abandon()
    {
        IsAbandoned = true;
        if (Scene is { IsLoaded: true })
            Scenes.UnloadAsync(Scene);
    }
}
