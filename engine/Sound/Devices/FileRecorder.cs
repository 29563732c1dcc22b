/*
 * Feeds a decoded sound file into a clip at the pace of the engine's clock, as if it were being
 * recorded. Start converts the file to mono at the requested rate and notes the time, and each
 * Update copies the samples that have become due since the last one. A recording runs while
 * _target is set; it ends when the clip's time is over or End is called.
 */
using System;
using System.Collections.Generic;
using System.IO;

namespace GameEngine;

/// <summary>Records a sound file instead of a microphone, in real time by the engine's clock.</summary>
internal sealed class FileRecorder : IRecorder
{
    /// <summary>
    /// Kept as decoded, because each recording may ask for another sample rate.
    /// </summary>
    private readonly AudioClip _clip;
    private AudioClip? _target;
    private float[] _samples = [];
    private double _startedAt;
    private int _writtenFrames;

    /// <exception cref="UserException">The file can't be read, or its format is unknown.</exception>
    public FileRecorder(string file)
    {
        try
        {
            _clip = AudioClip.Decode(File.ReadAllBytes(file));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            throw new UserException($"\"{file}\" cannot be the microphone's input. {exception.Message}", exception);
        }

        Devices = [Path.GetFileName(file)];
    }

    public IReadOnlyList<string> Devices { get; }

    public AudioClip Start(string? device, int seconds, int frequency)
    {
        // Brings the previous clip up to date before its samples and start time are replaced.
        End();
        _samples = Resampler.ToMono(_clip, frequency);
        _target = AudioClip.Create("Microphone", seconds * frequency, 1, frequency);
        _startedAt = Clock.Real;
        _writtenFrames = 0;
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
        var recordedFrames = (int)Math.Min((Clock.Real - _startedAt) * _target.Frequency, _target.Samples);
        // A file shorter than the clip runs out first. With a 2 s clip at 16000 Hz and a 1 s file,
        // 24000 frames have passed after 1.5 s, but only 16000 are available, so nothing more is
        // copied.
        var availableFrames = Math.Min(recordedFrames, _samples.Length);
        if (availableFrames > _writtenFrames)
            _target.SetData(_samples.AsSpan(_writtenFrames, availableFrames - _writtenFrames), _writtenFrames);
        _writtenFrames = availableFrames;
        if (recordedFrames == _target.Samples)
            _target = null;
    }

    public void Dispose() => _target = null;
}
