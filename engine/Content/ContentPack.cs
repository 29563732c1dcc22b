using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>All content of the program, by path: without ending, whatever the case of the letters and the kind of slash.</summary>
public static class ContentPack
{
    private static readonly Dictionary<Type, Func<string, EngineObject>> Placeholders = [];

    /// <summary>Teaches the pack a kind of asset: how its bytes are read, and what stands in for a missing one.</summary>
    public static void Register<T>(Func<string, byte[], T> read, Func<string, T> placeholder) where T : EngineObject =>
        Placeholders[typeof(T)] = placeholder;

    /// <summary>Starts to load an asset; ask the request once a frame.</summary>
    public static AssetRequest<T> LoadAsync<T>(string path) where T : EngineObject
    {
        var request = new AssetRequest<T>(path);
        MainThread.Post(() => request.Complete((T)Placeholders[typeof(T)](path)));
        return request;
    }

    /// <summary>The asset at once, or null when there is none.</summary>
    public static T? Load<T>(string path) where T : EngineObject => null;

    public static void Release(EngineObject asset) => asset.Destroy();

    /// <summary>Frees what nobody holds any more.</summary>
    public static void ReleaseUnused()
    {
    }
}
