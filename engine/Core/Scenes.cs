using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Gives access to the loaded scenes.</summary>
public static class Scenes
{
    /// <summary>The scenes in load order, excluding any that have begun to unload.</summary>
    public static IReadOnlyList<Scene> Loaded => Set.Loaded;

    /// <summary>The scene that receives new objects, and whose environment takes precedence.</summary>
    public static Scene Active
    {
        get => Set.Active;
        set => Set.Active = value;
    }

    /// <summary>The current lighting and fog: the active scene's, or else that of the last loaded visible scene that defines any.</summary>
    public static SceneEnvironment Environment => Set.Environment;

    private static SceneSet Set => EngineHost.Current.Scenes;

    public static Scene? Find(string name) => Set.Find(name);

    /// <summary>Starts to load a scene by name or path. When the operation is done, the scene's components have woken and begun.</summary>
    public static SceneOperation LoadAsync(string nameOrPath, bool additive = true) => Set.Load(nameOrPath, additive);

    /// <summary>Removes a scene from all lookups immediately, and destroys its objects in the next frame.</summary>
    public static SceneOperation UnloadAsync(Scene scene) => Set.Unload(scene);

    /// <summary>Creates an empty scene.</summary>
    public static Scene Create(string name) => Set.Create(name);

    /// <summary>Moves a root object into another scene.</summary>
    public static void Move(SceneObject root, Scene scene) => Set.Move(root, scene);

    /// <summary>Keeps an object when its scene is unloaded.</summary>
    public static void Keep(SceneObject sceneObject) => Set.Keep(sceneObject);

    internal static SceneObject? FindActive(string nameOrPath) => Set.FindActive(nameOrPath);

    internal static List<SceneObject> WithTag(string tag) => Set.WithTag(tag);

    internal static List<T> AllOf<T>() where T : class => Set.AllOf<T>();

    internal static void ChangeGuid(SceneObject sceneObject, Guid oldGuid, Guid newGuid) => Set.ChangeGuid(sceneObject, oldGuid, newGuid);

    internal static SceneObject? WithGuid(Guid guid) => Set.WithGuid(guid);
}
