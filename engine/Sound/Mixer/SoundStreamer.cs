using System;
using System.Collections.Generic;
using System.Threading;

namespace GameEngine;

/// <summary>Decodes the <see cref="StreamedSound"/>s that play, some hundred milliseconds ahead of their voices, on a thread of its own.</summary>
internal sealed class SoundStreamer(VoiceMixer mixer) : IDisposable
{
    /// <summary>The pause between two updates. The mixer must never block, so it cannot wake the streamer when a voice needs samples.</summary>
    private const int PauseMilliseconds = 20;

    private readonly List<StreamedSound> _active = [];
    private Thread? _thread;
    private volatile bool _ends;

    public void Start()
    {
        _thread = new Thread(Run) { Name = "Sound streamer", IsBackground = true };
        _thread.Start();
    }

    public void Dispose()
    {
        _ends = true;
        _thread?.Join();
    }

    /// <summary>Decodes all that the voices need soon, and drops what they have left behind.</summary>
    /// <param name="now">The time in milliseconds.</param>
    public void Update(long now)
    {
        // Each round decodes at most one block for each voice, so that none waits for the fourth block of another.
        while (!_ends && DecodeRound(now))
        {
        }

        for (var i = _active.Count - 1; i >= 0; i--)
        {
            if (!_active[i].DropUnneeded(now))
                _active.RemoveAt(i);
        }
    }

    private void Run()
    {
        while (!_ends)
        {
            Update(Environment.TickCount64);
            Thread.Sleep(PauseMilliseconds);
        }
    }

    private bool DecodeRound(long now)
    {
        var isMissing = false;
        foreach (var voice in mixer.Voices)
        {
            // The mixer may give the voice another sound at this moment. Then one block is decoded in vain, and the next round finds the right one.
            if (voice.Sound is not StreamedSound sound || !voice.NeedsSamples || !sound.DecodeNext(voice.Frame, voice.Loops, now))
                continue;
            isMissing = true;
            if (!_active.Contains(sound))
                _active.Add(sound);
        }

        return isMissing;
    }
}
