using System;
using System.Text;

namespace GameEngine;

/// <summary>All content of the program, by path: without ending, whatever the case of the letters and the kind of slash.</summary>
/// <remarks>
/// Path and class together choose the asset. One path is one object for as long as anybody holds it; nobody else keeps it in memory.
/// </remarks>
public static class ContentPack
{
    private static ContentStore Store => EngineHost.Current.Content;

    /// <summary>Whether any pack file is mounted. Tools that run before the content is built have none.</summary>
    public static bool IsOpen => Store.HasPacks;

    /// <summary>Teaches the content a class of assets. Each area registers its own, once.</summary>
    /// <param name="read">
    /// Makes an asset from its path and bytes. Runs on any thread and may load other assets with <see cref="LoadOrPlaceholder{T}"/>.
    /// </param>
    /// <param name="placeholder">Makes the visible or audible stand-in for a missing asset; runs on the main thread, or within a read.</param>
    public static void Register<T>(Func<string, byte[], T> read, Func<string, T> placeholder) where T : EngineObject =>
        AssetKind.Register(new AssetKind(typeof(T), read, (_, path) => placeholder(path)));

    /// <summary>Adds a pack file to the content. What it holds hides the same paths of earlier packs.</summary>
    public static void Mount(string file) => Store.Mount(file);

    /// <summary>Puts a finished asset at a path, before all packs, for as long as the host runs: for content made in code.</summary>
    public static void Put(string path, EngineObject asset) =>
        Store.Put(new AssetKey(PackPath.Clean(path), AssetKind.Of(asset.GetType()).Name), asset);

    /// <summary>Puts the bytes of an asset at a path, as they would stand in a pack.</summary>
    public static void Put<T>(string path, byte[] source) where T : EngineObject =>
        Store.Put(new AssetKey(PackPath.Clean(path), AssetKind.Of(typeof(T)).Name), source);

    /// <summary>Puts the text of an asset at a path, as it would stand in a pack.</summary>
    public static void Put<T>(string path, string source) where T : EngineObject => Put<T>(path, Encoding.UTF8.GetBytes(source));

    /// <summary>Starts to load an asset; ask the request once a frame.</summary>
    public static AssetRequest<T> LoadAsync<T>(string path) where T : EngineObject => Store.LoadAsync<T>(path);

    /// <summary>The asset at once, or null when there is none.</summary>
    public static T? Load<T>(string path) where T : EngineObject => (T?)Store.Load(path, typeof(T));

    /// <summary>The asset at once, or what stands in for it, with a warning: for assets that need others.</summary>
    public static T LoadOrPlaceholder<T>(string path) where T : EngineObject =>
        (T)LoadOrPlaceholder(path, typeof(T));

    /// <summary>The bytes of an asset as they lie in the packs, or null.</summary>
    internal static byte[]? Source<T>(string path) where T : EngineObject =>
        EngineHost.IsRunning ? Store.Source(new AssetKey(PackPath.Clean(path), AssetKind.Of(typeof(T)).Name)) : null;

    /// <summary>Frees an asset at once, whoever holds it; who asks for its path again gets a new one.</summary>
    public static void Release(EngineObject asset) => asset.Destroy();

    /// <summary>Frees what nobody holds any more, in the background.</summary>
    public static void ReleaseUnused() => Store.ReleaseUnused();

    /// <summary>Says what is wrong with an asset: to the log, or to the check that is running.</summary>
    internal static void Report(ContentFault fault) => Store.Report(fault);

    internal static EngineObject LoadOrPlaceholder(string path, Type type) =>
        Store.Load(path, type) ?? Store.Placeholder(PackPath.Clean(path), type);
}
