using System;
using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Mixes for the audio device, on the device's thread. While no device works, the main thread advances the time, and tries to open one.</summary>
internal sealed unsafe class DeviceSoundDriver : SoundDriver
{
    /// <summary>The time without a request for samples after which the device counts as lost.</summary>
    private const double DeviceTimeoutSeconds = 0.5;

    /// <summary>The time between two checks whether there is a device, and whether it works.</summary>
    private const double CheckSeconds = 5;

    private const int Channels = 2;
    private const int FrameBytes = Channels * sizeof(float);

    /// <summary>
    /// The number of frames that are queued beyond those requested. SDL reads a few frames ahead to convert the sound for a device with another sample
    /// rate, but does not request them.
    /// </summary>
    private const int ReadAheadFrames = 16;

    private const double BlockSeconds = (double)VoiceMixer.MaxFrames / BankFile.Frequency;

    private readonly SoundCore _core;
    private readonly SoundStreamer _streamer;
    private readonly float[] _block = new float[VoiceMixer.MaxFrames * Channels];
    private GCHandle _self;
    private SDL_AudioStream* _stream;
    private long _lastRequest;
    private double _nextCheck;
    private double _advancedUntil;
    private bool _isMissing;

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
        var isRequesting = now - LastRequest < DeviceTimeoutSeconds;
        if (isRequesting)
            _advancedUntil = now;
        else
            AdvanceWithoutDevice(now);
        if (now >= _nextCheck)
            ReopenLostDevice(isRequesting);
    }

    public override void Dispose()
    {
        Close();
        _streamer.Dispose();
        if (_self.IsAllocated)
            _self.Free();
    }

    /// <summary>Opens a device again if the last one has stopped requesting samples or is gone.</summary>
    private void ReopenLostDevice(bool isRequesting)
    {
        _nextCheck = Now + CheckSeconds;
        // After the last device has gone, SDL goes on requesting samples, which nobody hears.
        if (isRequesting && CountDevices() > 0)
            return;
        Close();
        Open();
    }

    /// <summary>Advances the time without a device, so that sounds still end for code that waits for them.</summary>
    private void AdvanceWithoutDevice(double now)
    {
        _advancedUntil = Math.Max(_advancedUntil, now - DeviceTimeoutSeconds);
        while (now - _advancedUntil >= BlockSeconds)
        {
            _core.Advance(VoiceMixer.MaxFrames, []);
            _advancedUntil += BlockSeconds;
        }
    }

    private void Open()
    {
        _nextCheck = Now + CheckSeconds;
        _advancedUntil = Now;
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, VoiceMixer.MaxFrames.ToString(CultureInfo.InvariantCulture));
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && (!_isMissing || HasNewDevice()) && TryOpenStream())
        {
            _isMissing = false;
            return;
        }

        if (!_isMissing)
            EngineLog.Warning($"There is no sound until a device can be opened: {SDL_GetError()}");
        _isMissing = true;
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private static int CountDevices()
    {
        using var devices = SDL_GetAudioPlaybackDevices();
        return devices?.Count ?? 0;
    }

    /// <summary>Whether a device may have been connected. ALSA always lists one, and prints many lines if there is no sound card behind it.</summary>
    private static bool HasNewDevice() => CountDevices() > (SDL_GetCurrentAudioDriver() == "alsa" ? 1 : 0);

    private bool TryOpenStream()
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = BankFile.Frequency };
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

    /// <summary>Queues what is requested, and what SDL reads ahead. Any more would only delay the sound.</summary>
    private void SupplySamples(SDL_AudioStream* stream, int wantedBytes)
    {
        Volatile.Write(ref _lastRequest, Stopwatch.GetTimestamp());
        var missingFrames = (wantedBytes - SDL_GetAudioStreamQueued(stream)) / FrameBytes + ReadAheadFrames;
        fixed (float* block = _block)
        {
            while (missingFrames > 0)
            {
                var frames = Math.Min(missingFrames, VoiceMixer.MaxFrames);
                _core.Advance(frames, _block.AsSpan(0, frames * Channels));
                if (!SDL_PutAudioStreamData(stream, (nint)block, frames * FrameBytes))
                    return;
                missingFrames -= frames;
            }
        }
    }
}
