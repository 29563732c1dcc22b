using System;
using System.Text;

namespace GameEngine;

/// <summary>Loads the program's content by path. Paths have no extension, and ignore case and the kind of slash.</summary>
/// <remarks>An asset is identified by its path and type. The cache is weak: a path yields the same object for as long as that object is referenced.</remarks>
public static class ContentPack
{
    /// <summary>Whether any pack file is mounted. Tools that run before the content is built have none.</summary>
    public static bool IsOpen => Store.HasPacks;

    private static ContentStore Store => EngineHost.Current.Content;

    /// <summary>Registers an asset type. Each subsystem registers its own, once.</summary>
    /// <param name="read">
    /// Makes an asset from its path and bytes. Runs on any thread and may load other assets with <see cref="LoadOrPlaceholder{T}"/>.
    /// </param>
    /// <param name="placeholder">Creates the placeholder for a missing asset; runs on the main thread, or within a read.</param>
    public static void Register<T>(Func<string, byte[], T> read, Func<string, T> placeholder) where T : EngineObject =>
        AssetKind.Register(new AssetKind(typeof(T), read, (_, path) => placeholder(path)));

    /// <summary>Mounts a pack file, whose assets override the same paths in earlier packs.</summary>
    public static void Mount(string file) => Store.Mount(file);

    /// <summary>Adds an asset created in code, overriding all packs for the life of the host.</summary>
    public static void Put(string path, EngineObject asset) =>
        Store.Put(new AssetKey(PackPath.Clean(path), AssetKind.Of(asset.GetType()).Name), asset);

    /// <summary>Adds an asset from its bytes in pack format.</summary>
    public static void Put<T>(string path, byte[] source) where T : EngineObject =>
        Store.Put(new AssetKey(PackPath.Clean(path), AssetKind.Of(typeof(T)).Name), source);

    /// <summary>Adds an asset from its text in pack format.</summary>
    public static void Put<T>(string path, string source) where T : EngineObject => Put<T>(path, Encoding.UTF8.GetBytes(source));

    /// <summary>Starts to load an asset; poll the request each frame.</summary>
    public static AssetRequest<T> LoadAsync<T>(string path) where T : EngineObject => Store.LoadAsync<T>(path);

    /// <summary>Loads an asset synchronously; null if there is none.</summary>
    public static T? Load<T>(string path) where T : EngineObject => (T?)Store.Load(path, typeof(T));

    /// <summary>Loads an asset synchronously, or logs a warning and returns a placeholder.</summary>
    public static T LoadOrPlaceholder<T>(string path) where T : EngineObject =>
        (T)LoadOrPlaceholder(path, typeof(T));

    /// <summary>Destroys an asset immediately, even if it is still referenced. Loading it again creates a new one.</summary>
    /// <remarks>An asset that was added as an object counts as missing from then on.</remarks>
    public static void Release(EngineObject asset) => asset.Destroy();

    /// <summary>Frees unreferenced assets in the background.</summary>
    public static void ReleaseUnused() => Store.ReleaseUnused();

    /// <summary>Returns an asset's packed bytes, or null.</summary>
    internal static byte[]? Source<T>(string path) where T : EngineObject =>
        EngineHost.IsRunning ? Store.Source(new AssetKey(PackPath.Clean(path), AssetKind.Of(typeof(T)).Name)) : null;

    /// <summary>Reports an asset error to the running content check, or else to the log.</summary>
    internal static void Report(ContentFault fault) => Store.Report(fault);

    internal static EngineObject LoadOrPlaceholder(string path, Type type) =>
        Store.Load(path, type) ?? Store.Placeholder(PackPath.Clean(path), type);
}
