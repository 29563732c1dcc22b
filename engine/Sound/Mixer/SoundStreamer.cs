using System;
using System.Collections.Generic;
using System.Threading;

namespace GameEngine;

/// <summary>A thread that decodes the playing <see cref="StreamedSound"/>s, several hundred milliseconds ahead of their voices.</summary>
internal sealed class SoundStreamer(VoiceMixer mixer) : IDisposable
{
    /// <summary>The time between two updates. They run regularly, because the mixer must never block, not even to wake the streamer.</summary>
    private const int PauseMilliseconds = 20;

    private readonly List<StreamedSound> _decodedSounds = [];
    private Thread? _thread;
    private volatile bool _isStopping;

    public void Start()
    {
        _thread = new Thread(Run) { Name = "Sound streamer", IsBackground = true };
        _thread.Start();
    }

    public void Dispose()
    {
        _isStopping = true;
        _thread?.Join();
    }

    /// <summary>Decodes all blocks that the voices need soon, and releases those that they have played.</summary>
    /// <param name="now">The time in milliseconds.</param>
    public void Update(long now)
    {
        // Decode only one block for each voice in turn, so that no voice waits for several blocks of another.
        while (!_isStopping && DecodeNextBlocks(now))
        {
        }

        for (var i = _decodedSounds.Count - 1; i >= 0; i--)
        {
            if (!_decodedSounds[i].DropUnneeded(now))
                _decodedSounds.RemoveAt(i);
        }
    }

    private void Run()
    {
        while (!_isStopping)
        {
            Update(Environment.TickCount64);
            Thread.Sleep(PauseMilliseconds);
        }
    }

    /// <summary>Decodes at most one block for each voice, and returns whether any was missing.</summary>
    private bool DecodeNextBlocks(long now)
    {
        var isMissing = false;
        foreach (var voice in mixer.Voices)
        {
            // The mixer may change the voice's sound at any moment. At worst, one block is then decoded for nothing.
            if (voice.Sound is not StreamedSound sound || !voice.NeedsSamples || !sound.DecodeNext(voice.Frame, voice.Loops, now))
                continue;
            isMissing = true;
            if (!_decodedSounds.Contains(sound))
                _decodedSounds.Add(sound);
        }

        return isMissing;
    }
}
