using System;
using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Mixes for the audio device, on the device's thread. If the device does not work, the main thread advances the time.</summary>
internal sealed unsafe class DeviceSoundDriver : SoundDriver
{
    /// <summary>The time without a request for samples after which the device counts as lost.</summary>
    private const double DeviceTimeoutSeconds = 0.5;

    /// <summary>The time between two attempts to open a device.</summary>
    private const double RetrySeconds = 5;

    private readonly SoundCore _core;
    private readonly SoundStreamer _streamer;
    private readonly float[] _block = new float[VoiceMixer.MaxFrames * 2];
    private GCHandle _self;
    private SDL_AudioStream* _stream;
    private long _lastRequest;
    private double _nextTry;
    private double _advancedUntil;

    public DeviceSoundDriver(SoundCore core)
    {
        _core = core;
        _streamer = new SoundStreamer(core.Voices);
        _streamer.Start();
        _self = GCHandle.Alloc(this);
        Open();
    }

    public override bool IsStepped => false;

    private static double Now => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    private double LastRequest => Volatile.Read(ref _lastRequest) / (double)Stopwatch.Frequency;

    public override void CatchUp()
    {
        _core.Flush();
        var now = Now;
        if (now - LastRequest < DeviceTimeoutSeconds)
        {
            _advancedUntil = now;
            return;
        }

        AdvanceWithoutDevice(now);
        if (now < _nextTry)
            return;
        Close();
        Open();
    }

    public override void Dispose()
    {
        Close();
        _streamer.Dispose();
        if (_self.IsAllocated)
            _self.Free();
    }

    /// <summary>Advances the time without a device, so that sounds still end for code that waits for them.</summary>
    private void AdvanceWithoutDevice(double now)
    {
        _advancedUntil = Math.Max(_advancedUntil, now - DeviceTimeoutSeconds);
        while (now - _advancedUntil >= (double)VoiceMixer.MaxFrames / BankFile.Frequency)
        {
            _core.Advance(VoiceMixer.MaxFrames, []);
            _advancedUntil += (double)VoiceMixer.MaxFrames / BankFile.Frequency;
        }
    }

    private void Open()
    {
        _nextTry = Now + RetrySeconds;
        _advancedUntil = Now;
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, VoiceMixer.MaxFrames.ToString(CultureInfo.InvariantCulture));
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && TryOpenStream())
            return;
        // Without a sound card, SDL's dummy driver still requests samples in real time.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) || !TryOpenStream())
            EngineLog.Warning($"No sound device can be opened: {SDL_GetError()}");
    }

    private bool TryOpenStream()
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = BankFile.Frequency };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &OnSamplesNeeded, GCHandle.ToIntPtr(_self));
        if (_stream == null)
            return false;
        Volatile.Write(ref _lastRequest, Stopwatch.GetTimestamp());
        return SDL_ResumeAudioStreamDevice(_stream);
    }

    private void Close()
    {
        if (_stream == null)
            return;
        SDL_DestroyAudioStream(_stream);
        _stream = null;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnSamplesNeeded(nint self, SDL_AudioStream* stream, int additional, int total)
    {
        if (GCHandle.FromIntPtr(self).Target is DeviceSoundDriver driver)
            driver.SupplySamples(stream, total);
    }

    /// <summary>Queues one block more than requested, so that a garbage collection does not interrupt the sound.</summary>
    private void SupplySamples(SDL_AudioStream* stream, int wanted)
    {
        Volatile.Write(ref _lastRequest, Stopwatch.GetTimestamp());
        var bytes = _block.Length * sizeof(float);
        fixed (float* block = _block)
        {
            while (SDL_GetAudioStreamQueued(stream) < wanted + bytes)
            {
                _core.Advance(VoiceMixer.MaxFrames, _block);
                if (!SDL_PutAudioStreamData(stream, (nint)block, bytes))
                    return;
            }
        }
    }
}
