using System;
using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Mixes on the audio device's thread. Without a working device, the main thread advances the time.</summary>
internal sealed unsafe class DeviceSoundDriver : SoundDriver
{
    private const double SilentTooLong = 0.5;
    private const double TriesAgainAfter = 5;

    private readonly SoundCore _core;
    private readonly SoundStreamer _streamer;
    private readonly float[] _block = new float[VoiceMixer.MaxFrames * 2];
    private GCHandle _self;
    private SDL_AudioStream* _stream;
    private long _lastCall;
    private double _nextTry;
    private double _counted;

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

    private double LastCall => Volatile.Read(ref _lastCall) / (double)Stopwatch.Frequency;

    public override void CatchUp()
    {
        _core.Flush();
        var now = Now;
        if (now - LastCall < SilentTooLong)
        {
            _counted = now;
            return;
        }

        Count(now);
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

    /// <summary>Advances time without a device, so that waits for sounds still end.</summary>
    private void Count(double now)
    {
        _counted = Math.Max(_counted, now - SilentTooLong);
        while (now - _counted >= (double)VoiceMixer.MaxFrames / BankFile.Frequency)
        {
            _core.Advance(VoiceMixer.MaxFrames, []);
            _counted += (double)VoiceMixer.MaxFrames / BankFile.Frequency;
        }
    }

    private void Open()
    {
        _nextTry = Now + TriesAgainAfter;
        _counted = Now;
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, VoiceMixer.MaxFrames.ToString(CultureInfo.InvariantCulture));
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && TryOpenStream())
            return;
        // Without a sound card this driver still calls back in real time.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) || !TryOpenStream())
            EngineLog.Warning($"No sound device can be opened: {SDL_GetError()}");
    }

    private bool TryOpenStream()
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = BankFile.Frequency };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Called, GCHandle.ToIntPtr(_self));
        if (_stream == null)
            return false;
        Volatile.Write(ref _lastCall, Stopwatch.GetTimestamp());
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
    private static void Called(nint self, SDL_AudioStream* stream, int additional, int total)
    {
        if (GCHandle.FromIntPtr(self).Target is DeviceSoundDriver drive)
            drive.Supply(stream, total);
    }

    /// <summary>Keeps one block more than is asked for, so that a garbage collection is not heard.</summary>
    private void Supply(SDL_AudioStream* stream, int wanted)
    {
        Volatile.Write(ref _lastCall, Stopwatch.GetTimestamp());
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
