/*
 * Measures the sound engine from single mixed blocks to a complete build of all sounds. Measure
 * first reads the banks into memory, and the later steps create their engines or renderers from
 * those bytes. OpenEngine, Load and Start are the common path: create an engine, update it until
 * each bank has loaded, then start sounds by their path. The order within Measure matters, because
 * the sounds of one figure keep playing into the next and the second build relies on the output of
 * the first.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Bench;

/// <summary>Measures mixing, updating, loading and starting sounds, and building them all.</summary>
public sealed class SoundBenchmark : Benchmark
{
    /// <summary>
    /// At 48,000 samples a second, 1,024 samples last about 21 ms.
    /// </summary>
    private const int DeviceBlockSamples = 1024;
    private const int Voices = 32;

    /// <summary>The sounds that play at the same time in the middle of the hub.</summary>
    private static readonly string[] HubSounds =
    [
        "bgm/World/bgm_World_Exploration", "sfx/Ambience/Forest_Woodland_Loop_2a", "sfx/Ambience/Fountain", "sfx/Ambience/TreeAmbienceTransmitter",
        "sfx/Ambience/TreeAmbienceReceiver", "sfx/Ambience/TreeRustleCloseOnly", "sfx/Ambience/Waterfall", "sfx/Ambience/Corn",
        "sfx/Ambience/sfx_Windmill", "sfx/Ambience/sfx_FireplaceLoop", "sfx/World/TeslaCoils", "sfx/World/sfx_RadarTower", "sfx/World/sfx_WorldGlobe",
    ];

    /// <summary>
    /// Measure fills this before anything else, and the instance methods read from it. Add throws
    /// on a key that exists, so Measure can be enumerated only once for each instance.
    /// </summary>
    private readonly Dictionary<string, byte[]> _banks = [];

    public override string Area => "sound";

    public override IEnumerable<Figure> Measure()
    {
        // The pack is closed again before the first measurement, so no figure includes reading
        // from it.
        using (var pack = new PackFile(BuiltContent.Pack))
        {
            foreach (var bank in new[] { "MasterBank", "World", "UI", "Student", "Numbers" })
                _banks.Add(bank, pack.Read(pack.Find(SoundStep.BankFolder + bank) ?? throw new FileNotFoundException($"The pack has no bank {bank}.")));
        }

        yield return new Figure($"A block of 21 ms: {Voices} voices, reverb, limiter", MixBlock(), 1, "ms");
        yield return new Figure("60 s of song into a WAV file", RenderSong(), 2, "s");
        using (var host = new EngineHost(new EngineOptions { Boot = static () => { } }))
        {
            // This engine serves both the updates and the programmer sound, so the 200 sounds
            // started by MeasureUpdates have not been stopped when SupplyClip runs.
            var engine = OpenEngine(_banks.Values);
            foreach (var figure in MeasureUpdates(host, engine))
                yield return figure;
            yield return new Figure("A clip of 1 s as programmer sound", SupplyClip(engine), 1, "ms");
        }

        yield return new Figure("Sound memory in the hub", HubMemory(), 60, "MB");
        // Only a host with a window opens the audio device.
        using (new EngineHost(new EngineOptions { HasWindow = true, Boot = static () => { } }))
        {
            var engine = OpenEngine(_banks.Values);
            yield return new Figure("The bank World, from bytes to loaded", Stopwatches.Median(times: 9, () => LoadWorld(engine)), 20, "ms");
            yield return new Figure("From a start to the first sample for the device", Stopwatches.Median(times: 15, () => StartClick(engine)), 40, "ms");
        }

        // Both builds write to this folder. The first finds it empty, and the second finds the
        // results of the first, so that it shows the cost of a single change. The two must not be
        // swapped.
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        try
        {
            var sources = SoundSources.In("content");
            yield return new Figure("All sounds built from nothing", Build(sources, folder), 90, "s");
            yield return new Figure("All sounds after one changed effect", Build(WithChangedEffect(sources), folder), 2, "s");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>
    /// Returns a copy of the sources that swaps one tune while a file is read, and leaves the files
    /// on disk as they are. It throws if the tune is missing, because the second build would
    /// otherwise measure a run without any change.
    /// </summary>
    private static SoundSources WithChangedEffect(SoundSources sources)
    {
        const string Tune = "\"notes\": \"C5 E5 G5 C6\"";
        const string ChangedTune = "\"notes\": \"C5 E5 G5 D6\"";
        if (sources.ReadRequired(EffectCatalog.EffectsFile).Contains(Tune, StringComparison.Ordinal))
            return sources with { Read = file => sources.Read(file)?.Replace(Tune, ChangedTune) };
        throw new InvalidOperationException($"{EffectCatalog.EffectsFile} no longer contains {Tune}: choose another tune to change.");
    }

    /// <summary>
    /// Looks a sound up by its path and starts a new instance of it. An unknown path throws, since
    /// a misspelt one would otherwise measure silence. The caller decides whether to stop and
    /// release the instance.
    /// </summary>
    private static ISoundInstance Start(SoundEngine engine, string path)
    {
        if (engine.GetEventById(AudioEvent.IdOf(path), out var description) != SoundResult.OK)
            throw new InvalidOperationException($"There is no sound {path}.");
        description.CreateInstance(out var instance);
        instance.Start();
        return instance;
    }

    private static SoundEngine OpenEngine(IEnumerable<byte[]> banks)
    {
        var engine = new SoundEngine();
        engine.Initialize(Voices, SoundSystemFlags.DEFERRED_CALLBACKS);
        foreach (var bank in banks)
            Load(engine, bank);
        return engine;
    }

    /// <summary>
    /// Updates the engine until the bank reports that it is loaded, so callers may use its sounds
    /// at once. LoadWorld times this whole wait.
    /// </summary>
    private static ISoundBank Load(SoundEngine engine, byte[] bytes)
    {
        engine.LoadBankMemory(bytes, out var bank);
        RunUntil(IsLoaded, () => engine.Update());
        return bank;

        bool IsLoaded()
        {
            bank.GetLoadingState(out var state);
            return state == SoundLoadingState.LOADED;
        }
    }

    private double MixBlock()
    {
        var renderer = new SoundRenderer(_banks.Values);
        // The snapshot brings the reverb into the mix that the figure's title promises.
        Start(renderer.Engine, "sfx/Ambience/ReverbTunnelSnapshot");
        for (var i = 0; i < Voices; i++)
            Start(renderer.Engine, i % 2 == 0 ? "sfx/Ambience/Fountain2" : "sfx/Ambience/Waterfall");
        // The renderer mixes a sixtieth of a second in each update.
        var updateSamples = BankFile.Frequency / 60.0;
        // An update mixes fewer samples than a device block, so its time is scaled up. At 48,000
        // samples a second an update has 800, the factor is 1,024 / 800 = 1.28, and 0.5 ms become
        // 0.64 ms.
        return Stopwatches.MedianMilliseconds(() => renderer.Engine.Update(), calls: 300) * DeviceBlockSamples / updateSamples;
    }

    private double RenderSong()
    {
        var file = Path.GetTempFileName();
        try
        {
            // Rendering, encoding and writing the file are timed together, and the division turns
            // milliseconds into seconds.
            return Stopwatches.Milliseconds(() =>
            {
                var clip = new SoundRenderer(_banks["Numbers"]).Render(AudioEvent.IdOf("bgm/Songs/Numbers"), 60).Clip;
                File.WriteAllBytes(file, WaveFile.Write(clip.Data, clip.Channels, clip.Frequency));
            }) / 1000;
        }
        finally
        {
            File.Delete(file);
        }
    }

    private static IEnumerable<Figure> MeasureUpdates(EngineHost host, SoundEngine engine)
    {
        // This must run before the first sound starts. It is the cost of the host and the idle
        // engine, which is subtracted below so that only the 50 sounds remain.
        var empty = Stopwatches.Median(times: 5, StepMinute);
        for (var i = 0; i < 50; i++)
            Start(engine, "sfx/Ambience/Fountain2").Set3DAttributes(new SoundAttributes(new Vector3(i, 0, 0)));
        yield return new Figure("A stepped minute of 50 sounds, without a listener", Stopwatches.Median(times: 5, StepMinute) - empty, 50, "ms");
        // These 150 join the 50 that are still there, which makes 200 in a row along the x axis.
        for (var i = 50; i < 200; i++)
            Start(engine, "sfx/Ambience/Fountain2").Set3DAttributes(new SoundAttributes(new Vector3(i, 0, 0)));
        yield return new Figure("An update with 200 sounds", Stopwatches.MedianMilliseconds(Update, calls: 500), 0.1, "ms");
        // The total is divided by the number of calls. The cast keeps fractions, which an integer
        // division would round down to zero and so hide small amounts.
        yield return new Figure("Garbage of an update with 200 sounds", Stopwatches.AllocatedBytes(Update) / (double)Stopwatches.AllocationCalls, 0, "bytes");

        void Update()
        {
            // Only this function sets a listener. It is first used after the stepped minutes,
            // which therefore run without one.
            engine.SetListenerAttributes(0, new SoundAttributes(Vector3.Zero));
            engine.Update();
        }

        double StepMinute() => Stopwatches.Milliseconds(() =>
        {
            // 3,600 frames are a minute at 60 frames a second.
            for (var frame = 0; frame < 3600; frame++)
            {
                host.Step();
                engine.Update();
            }
        });
    }

    private static double SupplyClip(SoundEngine engine)
    {
        engine.GetMixer(out var mixer);
        engine.GetEventById(AudioEvent.IdOf("vo/voProgrammerSound"), out var description);
        // 16,000 samples at 16,000 a second are the one second of the title.
        var clip = AudioClip.Create("word", 16_000, 1, 16_000);
        return Stopwatches.MedianMilliseconds(
            () =>
            {
                description.CreateInstance(out var instance);
                instance.SetCallback(
                    (_, _, data) =>
                    {
                        // A sample is one float of 4 bytes, and the clip has a single channel, so
                        // this gives 64,000.
                        var bytes = clip.Samples * sizeof(float);
                        mixer.CreateSound(clip.Name, SoundMode.OPENUSER, new SoundBufferInfo(bytes, clip.Channels, clip.Frequency), out var sound);
                        // The lock starts at 0 and spans the whole sound, so the first part has
                        // room for all the data.
                        sound.Lock(0, bytes, out var first, out var second);
                        clip.Data.CopyTo(first.Span);
                        sound.Unlock(first, second);
                        data.Sound = sound;
                        return SoundResult.OK;
                    },
                    SoundCallbackType.CREATE_PROGRAMMER_SOUND);
                instance.Start();
                // The engine was opened with deferred callbacks, so the updates belong to the
                // measured time.
                engine.Update();
                engine.Update();
                // Without this, the instances of 100 calls would pile up and slow down the later
                // ones.
                instance.Stop(SoundStopMode.IMMEDIATE);
                instance.Release();
            },
            calls: 100);
    }

    private double HubMemory()
    {
        using var host = new EngineHost(new EngineOptions { Boot = static () => { } });
        // Full collections before and after leave only memory that is still in use, so the
        // difference is what the engine, its banks and the playing sounds hold.
        var before = GC.GetTotalMemory(forceFullCollection: true);
        string[] banks = ["MasterBank", "World", "UI", "Student"];
        // Copies, so that the bytes of the banks are counted, too.
        var engine = OpenEngine(banks.Select(bank => _banks[bank].ToArray()));
        foreach (var path in HubSounds)
            Start(engine, path);
        engine.Update();
        var after = GC.GetTotalMemory(forceFullCollection: true);
        // Without this use, the collector could free the engine before the second reading, and the
        // result would be far too small.
        GC.KeepAlive(engine);
        return (after - before) / 1e6;
    }

    private double LoadWorld(SoundEngine engine)
    {
        var start = Stopwatch.GetTimestamp();
        var bank = Load(engine, _banks["World"]);
        var milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // The bank is unloaded after the clock has stopped, so that each of the nine rounds loads
        // it anew.
        bank.Unload();
        return milliseconds;
    }

    /// <summary>The milliseconds from the start of a short sound until its first samples are mixed for the device.</summary>
    private static double StartClick(SoundEngine engine)
    {
        engine.GetMixer(out var mixer);
        mixer.SetMeteringEnabled(input: false, output: true);
        // The meter must first fall to zero, or the rest of an earlier sound would be taken for
        // the new one and end the wait at once.
        RunUntil(() => mixer.Level.PeakLeft == 0, Update);
        var start = Stopwatch.GetTimestamp();
        var instance = Start(engine, "sfx/World/ConfirmButton");
        RunUntil(() => mixer.Level.PeakLeft > 0, Update);
        var milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        instance.Stop(SoundStopMode.IMMEDIATE);
        instance.Release();
        return milliseconds;

        void Update() => engine.Update();
    }

    private static double Build(SoundSources sources, string folder) =>
        Stopwatches.Milliseconds(() => new SoundBuild(sources, folder).BuildAll()) / 1000;
}
