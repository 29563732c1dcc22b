using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>The content of one host: its packs, the assets that were added in memory, and those that are loaded.</summary>
internal sealed class ContentStore : IDisposable
{
    private readonly ConcurrentDictionary<AssetKey, EngineObject> _assets = new();
    private readonly ConcurrentDictionary<AssetKey, byte[]> _sources = new();
    private readonly ConcurrentDictionary<AssetKey, EngineObject> _placeholders = new();
    private readonly AssetReader _reader;
    private readonly List<IPendingAsset> _pending = [];

    // Newest first. The array is replaced as a whole, because other threads read from it.
    private volatile PackFile[] _packs = [];

    public ContentStore(IEnumerable<string> packs)
    {
        _reader = new AssetReader(Read);
        foreach (var pack in packs)
            Mount(pack);
    }

    /// <summary>The faults found by a running content check; null during normal use.</summary>
    public List<ContentFault>? Faults { get; set; }

    /// <summary>The keys of all assets in the packs, and of those that were added in packed form. Duplicates are possible.</summary>
    public IEnumerable<AssetKey> Keys =>
        _sources.Keys.Concat(_packs.SelectMany(static pack => pack.Entries).Select(static entry => new AssetKey(entry.Path, entry.Type)));

    /// <summary>Records references between assets; null unless they are being collected.</summary>
    public ContentLinks? Links { get; set; }

    public bool HasPacks => _packs.Length > 0;

    public PackFile Mount(string file)
    {
        var pack = new PackFile(file);
        _packs = [pack, .. _packs];
        return pack;
    }

    public void Put(AssetKey key, EngineObject asset) => _assets[key] = asset;

    public void Put(AssetKey key, byte[] source) => _sources[key] = source;

    public AssetRequest<T> LoadAsync<T>(string path) where T : EngineObject
    {
        var clean = PackPath.Clean(path);
        var request = new AssetRequest<T>(clean, KeyOf(clean, typeof(T)) is { } key ? Start(key) : Task.FromResult<EngineObject?>(null));
        _pending.Add(request);
        return request;
    }

    public EngineObject? Load(string path, Type type)
    {
        if (KeyOf(PackPath.Clean(path), type) is not { } key)
            return null;
        Links?.Add(key);
        var asset = Get(key);
        return asset.Exists() && type.IsInstanceOfType(asset) ? asset : null;
    }

    /// <summary>Returns an asset's packed bytes, or null.</summary>
    public byte[]? Source(AssetKey key) => Find(key)?.Bytes;

    public EngineObject? Get(AssetKey key) => _assets.TryGetValue(key, out var put) ? put : _reader.Get(key);

    /// <summary>Completes the requests whose assets have been read; runs at the start of a frame.</summary>
    /// <param name="wait">Whether to wait for the assets that are still being read.</param>
    public void Deliver(bool wait)
    {
        var remaining = 0;
        for (var i = 0; i < _pending.Count; i++)
        {
            var request = _pending[i];
            if (wait)
                request.Read.Wait();
            if (wait || request.IsReady)
                request.Deliver(this);
            else
                _pending[remaining++] = request;
        }

        _pending.RemoveRange(remaining, _pending.Count - remaining);
    }

    /// <summary>Finds the path of a scene by its name. Returns the name itself if there is no such scene.</summary>
    public string PathOfScene(string name)
    {
        foreach (var key in _assets.Keys.Concat(_sources.Keys))
        {
            if (key.Type == nameof(SceneTemplate) && PackPath.Comparer.Equals(PackPath.NameOf(key.Path), name))
                return key.Path;
        }

        foreach (var pack in _packs)
        {
            if (pack.FindByName(name, nameof(SceneTemplate)) is { } entry)
                return entry.Path;
        }

        return name;
    }

    /// <summary>Returns the placeholder for a missing asset, creating it and warning once for each path and type.</summary>
    /// <exception cref="FormatException">The asset is missing during a content check.</exception>
    public EngineObject Placeholder(string path, Type type)
    {
        var key = new AssetKey(path, type.Name);
        if (_placeholders.TryGetValue(key, out var known) && known.Exists())
            return known;
        if (Faults != null)
            throw new FormatException($"there is no {type.Name} at \"{path}\"");
        // A request for any type gets an empty text asset.
        var placeholder = AssetKind.Of(type == typeof(EngineObject) ? typeof(TextAsset) : type).Placeholder(type, path);
        if (known != null)
            _placeholders[key] = placeholder;
        else if (_placeholders.TryAdd(key, placeholder))
            EngineLog.Warning($"Asset {path} either doesn't exist, or it's not of the type: {type.Name}");
        return _placeholders[key];
    }

    public void Report(ContentFault fault)
    {
        if (Faults != null)
            Faults.Add(fault);
        else
            EngineLog.Warning(fault.ToString());
    }

    public void ReleaseUnused()
    {
        _reader.Sweep();
        // The collection frees unreferenced assets. The next sweep removes their cache entries.
        Task.Run(static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false));
    }

    public void Dispose()
    {
        _reader.Finish();
        foreach (var pack in _packs)
            pack.Dispose();
    }

    private Task<EngineObject?> Start(AssetKey key) =>
        _assets.TryGetValue(key, out var put) ? Task.FromResult<EngineObject?>(put) : _reader.GetAsync(key);

    // A request for EngineObject matches an asset of any type at the path.
    private AssetKey? KeyOf(string path, Type type)
    {
        if (type != typeof(EngineObject))
            return new AssetKey(path, AssetKind.Of(type).Name);
        foreach (var key in _assets.Keys.Concat(_sources.Keys))
        {
            if (PackPath.Comparer.Equals(key.Path, path))
                return key;
        }

        foreach (var pack in _packs)
        {
            if (pack.Find(path) is { } entry)
                return new AssetKey(path, entry.Type);
        }

        return null;
    }

    private EngineObject? Read(AssetKey key)
    {
        var previousAsset = Links?.CurrentAsset;
        try
        {
            Links?.CurrentAsset = key;
            if (Find(key) is not { } source || AssetKind.Named(key.Type) is not { } kind)
                return null;
            // A content check parses only JSON assets. For the others it is enough that they exist.
            var mustRead = Faults == null || source.Bytes is [(byte)'{', ..];
            return mustRead ? kind.Read(source.Path, source.Bytes) : SharedPlaceholder(kind);
        }
        catch (Exception exception)
        {
            Report(new ContentFault(key.Path, 0, "can't be read: " + exception.Message));
            return null;
        }
        finally
        {
            Links?.CurrentAsset = previousAsset;
        }
    }

    private EngineObject SharedPlaceholder(AssetKind kind) =>
        _placeholders.GetOrAdd(new AssetKey("", kind.Name), _ => kind.Placeholder(kind.Type, ""));

    // Returns the path of an asset in a pack in its authored case, because assets take their names from it.
    private (string Path, byte[] Bytes)? Find(AssetKey key)
    {
        if (_sources.TryGetValue(key, out var source))
            return (key.Path, source);
        foreach (var pack in _packs)
        {
            if (pack.Find(key.Path, key.Type) is { } entry)
                return (entry.Path, pack.Read(entry));
        }

        return null;
    }
}
