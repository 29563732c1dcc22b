using System;
using System.Collections.Generic;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Records from the computer's microphones.</summary>
internal sealed unsafe class DeviceRecorder : IRecorder
{
    /// <summary>The time for which a device stays open after a recording, because opening it again can take longer than the first syllable.</summary>
    private const double KeepOpenSeconds = 30;

    /// <summary>The time after which a device that could not be opened is tried again.</summary>
    private const double RetrySeconds = 5;

    /// <summary>The sample rate with which a device is opened to find out whether that works.</summary>
    private const int TrialFrequency = 16_000;

    private readonly HashSet<SDL_AudioDeviceID> _openableDevices = [];
    private readonly Dictionary<SDL_AudioDeviceID, double> _failureTimes = [];
    private readonly float[] _block = new float[4096];
    private SDL_AudioStream* _stream;
    private SDL_AudioDeviceID _device;
    private int _frequency;
    private AudioClip? _target;
    private int _writtenFrames;
    private double _lastUsedAt;
    private bool _isSdlAudioInitialized;

    public IReadOnlyList<string> Devices => FindDevices().ConvertAll(static found => found.Name);

    public AudioClip Start(string? device, int seconds, int frequency)
    {
        End();
        var found = FindDevices();
        var index = string.IsNullOrEmpty(device) ? 0 : found.FindIndex(known => known.Name == device);
        if (index < 0 || index >= found.Count)
            throw new InvalidOperationException("There is no microphone.");
        if (_stream == null || _device != found[index].Id || _frequency != frequency)
        {
            Close();
            _stream = Open(found[index].Id, frequency);
            if (_stream == null)
                throw new InvalidOperationException($"The microphone cannot be opened: {SDL_GetError()}");
            _device = found[index].Id;
            _frequency = frequency;
        }

        SDL_ClearAudioStream(_stream);
        _writtenFrames = 0;
        _target = AudioClip.Create("Microphone", seconds * frequency, 1, frequency);
        return _target;
    }

    public void End()
    {
        Update();
        _target = null;
    }

    public void Update()
    {
        if (_stream == null)
            return;
        var now = Clock.Real;
        if (_target != null)
            _lastUsedAt = now;
        fixed (float* block = _block)
        {
            while (true)
            {
                var readBytes = SDL_GetAudioStreamData(_stream, (nint)block, _block.Length * sizeof(float));
                if (readBytes < 0)
                {
                    // Reading has failed. The rest of the clip stays silent, and the next recording opens the device again.
                    // The loss of a device is not such a failure, because SDL then supplies silence.
                    Close();
                    return;
                }

                if (readBytes == 0)
                    break;
                Write(_block.AsSpan(0, readBytes / sizeof(float)));
            }
        }

        if (now - _lastUsedAt > KeepOpenSeconds)
            Close();
    }

    public void Dispose()
    {
        _target = null;
        Close();
        if (_isSdlAudioInitialized)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _isSdlAudioInitialized = false;
    }

    private static SDL_AudioStream* Open(SDL_AudioDeviceID device, int frequency)
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = frequency };
        var stream = SDL_OpenAudioDeviceStream(device, &wanted, null, 0);
        if (stream != null)
            SDL_ResumeAudioStreamDevice(stream);
        return stream;
    }

    private void Write(ReadOnlySpan<float> samples)
    {
        if (_target == null)
            return;
        _target.SetData(samples, _writtenFrames);
        _writtenFrames += samples.Length;
        if (_writtenFrames >= _target.Samples)
            _target = null;
    }

    private void Close()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    /// <summary>Returns the devices that can be opened. Without a sound card, the system reports one that cannot.</summary>
    private List<(SDL_AudioDeviceID Id, string Name)> FindDevices()
    {
        var found = new List<(SDL_AudioDeviceID, string)>();
        if (!SoundModule.HasDevice || !TryInitializeSdlAudio() || SDL_GetCurrentAudioDriver() == "dummy")
            return found;
        using var devices = SDL_GetAudioRecordingDevices();
        for (var i = 0; i < (devices?.Count ?? 0); i++)
        {
            var id = devices![i];
            if (IsOpenable(id))
                found.Add((id, SDL_GetAudioDeviceName(id) ?? "Microphone"));
        }

        return found;
    }

    private bool TryInitializeSdlAudio()
    {
        if (!_isSdlAudioInitialized)
            _isSdlAudioInitialized = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return _isSdlAudioInitialized;
    }

    /// <summary>Returns whether a device can be opened. One that fails is tried again later, because another program may have been using it.</summary>
    private bool IsOpenable(SDL_AudioDeviceID device)
    {
        if (_openableDevices.Contains(device))
            return true;
        if (_failureTimes.TryGetValue(device, out var failedAt) && Clock.Real - failedAt < RetrySeconds)
            return false;
        var isOpenable = CanOpen(device);
        if (isOpenable)
            _openableDevices.Add(device);
        else
            _failureTimes[device] = Clock.Real;
        return isOpenable;
    }

    private static bool CanOpen(SDL_AudioDeviceID device)
    {
        var stream = Open(device, TrialFrequency);
        if (stream == null)
            return false;
        SDL_DestroyAudioStream(stream);
        return true;
    }
}
