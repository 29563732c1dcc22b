using System;
using System.Collections.Generic;
using System.Threading;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>Reads assets on any thread, reading each only once even if it is requested concurrently.</summary>
/// <remarks>
/// An asset may load others while it is read, and a thread waits for any that another thread is reading. Two threads waiting for each other
/// would mean a circular reference, so that is detected first and the asset is treated as missing.
/// </remarks>
internal sealed class AssetReader(Func<AssetKey, EngineObject?> read)
{
    [ThreadStatic]
    private static Chain? _chain;

    private readonly Lock _gate = new();
    private readonly Dictionary<AssetKey, WeakReference<EngineObject>> _cache = [];
    private readonly Dictionary<AssetKey, Job> _jobs = [];

    /// <summary>Loads an asset synchronously; null if there is none.</summary>
    public EngineObject? Get(AssetKey key)
    {
        var chain = _chain ??= new Chain();
        Job job;
        lock (_gate)
        {
            if (Cached(key) is { } known)
                return known;
            job = JobFor(key);
            if (job.MustWaitFor(chain))
            {
                EngineLog.Warning($"Asset {key.Path} needs itself.");
                return null;
            }

            chain.WaitsFor = job;
        }

        job.Run();
        job.Task.Wait();
        lock (_gate)
            chain.WaitsFor = null;
        return job.Task.Result;
    }

    /// <summary>Starts to read an asset in the background, unless it is cached.</summary>
    public Task<EngineObject?> GetAsync(AssetKey key)
    {
        Job job;
        lock (_gate)
        {
            if (Cached(key) is { } known)
                return Task.FromResult<EngineObject?>(known);
            job = JobFor(key);
        }

        Task.Run(job.Run);
        return job.Task;
    }

    /// <summary>Removes the cache entries whose assets have been collected or destroyed.</summary>
    public void Sweep()
    {
        lock (_gate)
        {
            foreach (var (key, reference) in _cache)
            {
                if (!reference.TryGetTarget(out var asset) || asset.IsDestroyed)
                    _cache.Remove(key);
            }
        }
    }

    /// <summary>Waits for all reads that are under way.</summary>
    public void Finish()
    {
        Job[] jobs;
        lock (_gate)
            jobs = [.. _jobs.Values];
        foreach (var job in jobs)
            job.Task.Wait();
    }

    private EngineObject? Cached(AssetKey key) =>
        _cache.TryGetValue(key, out var reference) && reference.TryGetTarget(out var asset) && !asset.IsDestroyed ? asset : null;

    private Job JobFor(AssetKey key)
    {
        if (_jobs.TryGetValue(key, out var running))
            return running;
        var job = new Job(this, key);
        _jobs.Add(key, job);
        return job;
    }

    private EngineObject? Read(Job job)
    {
        var chain = _chain ??= new Chain();
        lock (_gate)
        {
            job.Reader = chain;
            // The thread that requested this job runs it itself.
            if (chain.WaitsFor == job)
                chain.WaitsFor = null;
        }

        var asset = read(job.Key);
        lock (_gate)
        {
            job.Reader = null;
            _jobs.Remove(job.Key);
            if (asset != null)
                _cache[job.Key] = new WeakReference<EngineObject>(asset);
        }

        return asset;
    }

    /// <summary>A thread that reads assets, possibly one within another.</summary>
    private sealed class Chain
    {
        /// <summary>The job of another thread that this one is waiting for, or null.</summary>
        public Job? WaitsFor { get; set; }
    }

    private sealed class Job(AssetReader owner, AssetKey key)
    {
        private readonly TaskCompletionSource<EngineObject?> _result = new();
        private bool _isStarted;

        public AssetKey Key { get; } = key;

        public Task<EngineObject?> Task => _result.Task;

        /// <summary>The chain of the thread that is running this job; null before and after.</summary>
        public Chain? Reader { get; set; }

        /// <summary>Reads the asset on this thread, unless another one has already started to.</summary>
        public void Run()
        {
            if (!Interlocked.Exchange(ref _isStarted, true))
                _result.SetResult(owner.Read(this));
        }

        /// <summary>Whether this job can't end before the thread of a chain continues, so that it would never end if that thread waited for it.</summary>
        public bool MustWaitFor(Chain chain)
        {
            for (var job = this; job != null; job = job.Reader?.WaitsFor)
            {
                if (job.Reader == chain)
                    return true;
            }

            return false;
        }
    }
}
