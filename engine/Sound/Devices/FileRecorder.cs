using System;
using System.Collections.Generic;
using System.IO;

namespace GameEngine;

/// <summary>Plays a file as microphone input in step with the engine's clock, for automated runs.</summary>
internal sealed class FileRecorder : IRecorder
{
    private readonly AudioClip _spoken;
    private AudioClip? _target;
    private float[] _samples = [];
    private double _began;
    private int _written;

    public FileRecorder(string file)
    {
        _spoken = AudioClip.Decode(File.ReadAllBytes(file));
        Devices = [Path.GetFileName(file)];
    }

    public IReadOnlyList<string> Devices { get; }

    public bool IsRecording => _target != null;

    public AudioClip Start(string? device, int seconds, int frequency)
    {
        End();
        _samples = Resampler.ToMono(_spoken, frequency);
        _target = AudioClip.Create("Microphone", seconds * frequency, 1, frequency);
        _began = Clock.Real;
        _written = 0;
        return _target;
    }

    public void End()
    {
        Update();
        _target = null;
    }

    public void Update()
    {
        if (_target == null)
            return;
        var heard = (int)Math.Min((Clock.Real - _began) * _target.Frequency, _target.Samples);
        var until = Math.Min(heard, _samples.Length);
        if (until > _written)
            _target.SetData(_samples.AsSpan(_written, until - _written), _written);
        _written = Math.Max(_written, until);
        if (heard == _target.Samples)
            _target = null;
    }

    public void Dispose() => _target = null;
}
