using System;
using System.Collections.Generic;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Records from the machine's microphones.</summary>
internal sealed unsafe class DeviceRecorder : IRecorder
{
    /// <summary>The seconds for which a device stays open after a recording, because reopening it can lose the first syllable.</summary>
    private const double KeptOpen = 30;

    private readonly Dictionary<SDL_AudioDeviceID, bool> _canOpen = [];
    private readonly float[] _block = new float[4096];
    private SDL_AudioStream* _stream;
    private SDL_AudioDeviceID _device;
    private int _frequency;
    private AudioClip? _target;
    private int _written;
    private double _usedLast;
    private bool _isReady;

    public IReadOnlyList<string> Devices => Find().ConvertAll(static found => found.Name);

    public bool IsRecording => _target != null;

    public AudioClip Start(string? device, int seconds, int frequency)
    {
        End();
        var found = Find();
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
        _written = 0;
        return _target = AudioClip.Create("Microphone", seconds * frequency, 1, frequency);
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
            _usedLast = now;
        fixed (float* block = _block)
        {
            // A lost device answers -1: the clip stays silent from there on.
            for (int read; (read = SDL_GetAudioStreamData(_stream, (nint)block, _block.Length * sizeof(float))) > 0;)
                Write(_block.AsSpan(0, read / sizeof(float)));
        }

        if (now - _usedLast > KeptOpen)
            Close();
    }

    public void Dispose()
    {
        _target = null;
        Close();
        if (_isReady)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _isReady = false;
    }

    private static SDL_AudioStream* Open(SDL_AudioDeviceID device, int frequency)
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = frequency };
        var stream = SDL_OpenAudioDeviceStream(device, &wanted, null, 0);
        if (stream != null)
            SDL_ResumeAudioStreamDevice(stream);
        return stream;
    }

    private void Write(ReadOnlySpan<float> heard)
    {
        if (_target == null)
            return;
        _target.SetData(heard, _written);
        _written += heard.Length;
        if (_written >= _target.Samples)
            _target = null;
    }

    private void Close()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    /// <summary>Lists the devices that can be opened. Without a sound card, one is reported that cannot.</summary>
    private List<(SDL_AudioDeviceID Id, string Name)> Find()
    {
        var found = new List<(SDL_AudioDeviceID, string)>();
        if (!SoundModule.HasDevice || !Prepare() || SDL_GetCurrentAudioDriver() == "dummy")
            return found;
        using var devices = SDL_GetAudioRecordingDevices();
        for (var i = 0; i < (devices?.Count ?? 0); i++)
        {
            var id = devices![i];
            if (!_canOpen.TryGetValue(id, out var canOpen))
                _canOpen.Add(id, canOpen = TryOpen(id));
            if (canOpen)
                found.Add((id, SDL_GetAudioDeviceName(id) ?? "Microphone"));
        }

        return found;
    }

    private bool Prepare() => _isReady = _isReady || SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

    private static bool TryOpen(SDL_AudioDeviceID device)
    {
        var stream = Open(device, 16_000);
        if (stream == null)
            return false;
        SDL_DestroyAudioStream(stream);
        return true;
    }
}
