using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Renders events to memory, deterministically and faster than real time, for tests and tools.</summary>
public sealed class SoundRenderer
{
    private readonly SteppedSoundDriver _drive;
    private readonly List<(double Seconds, Action<ISoundInstance> Call)> _calls = [];

    public SoundRenderer(params IEnumerable<byte[]> banks)
    {
        var core = new SoundCore();
        _drive = new SteppedSoundDriver(core);
        Engine = new SoundEngine(core, _drive);
        foreach (var bank in banks)
            Engine.LoadBankMemory(bank, out _);
        Engine.Update();
    }

    /// <summary>The sound engine, for access to listeners, buses and further instances.</summary>
    public SoundEngine Engine { get; }

    /// <summary>Calls the instance at that time of the next rendering; 0 is before its start.</summary>
    public void At(double seconds, Action<ISoundInstance> call) => _calls.Add((seconds, call));

    /// <summary>Plays one event until it has ended and died away, or until the time is over.</summary>
    public SoundRecording Render(Guid id, double seconds)
    {
        if (Engine.GetEventById(id, out var description) != SoundResult.OK)
            throw new ArgumentException("None of the banks has this event.", nameof(id));
        var notes = new List<(double, string)>();
        var ended = double.MaxValue;
        description.CreateInstance(out var instance);
        var start = _drive.Heard.Count / 2;
        instance.SetCallback(
            (type, _, data) =>
            {
                var time = (double)(data.Frame - start) / BankFile.Frequency;
                notes.Add((time, type == SoundCallbackType.STOPPED ? "end" : data.Marker));
                if (type == SoundCallbackType.STOPPED)
                    ended = time;
                return SoundResult.OK;
            },
            SoundCallbackType.STOPPED | SoundCallbackType.TIMELINE_MARKER);
        Call(instance, 0);
        instance.Start();
        for (var time = 0.0; time < seconds && !(time > ended && IsSilent()); time += 1 / 60.0)
        {
            Call(instance, time);
            Engine.Update();
        }

        _calls.Clear();
        instance.Stop(SoundStopMode.IMMEDIATE);
        instance.Release();
        return new SoundRecording(Take(start), notes) { HasEnded = ended <= seconds };
    }

    private void Call(ISoundInstance instance, double time)
    {
        foreach (var (seconds, call) in _calls.ToArray())
        {
            if (seconds > time)
                continue;
            call(instance);
            _calls.Remove((seconds, call));
        }
    }

    private bool IsSilent()
    {
        for (var i = _drive.Heard.Count - SteppedSoundDriver.Frames * 2; i < _drive.Heard.Count; i++)
        {
            if (Math.Abs(_drive.Heard[i]) > 1e-4f)
                return false;
        }

        return true;
    }

    private AudioClip Take(int start)
    {
        // The limiter delays its output slightly.
        var from = Math.Min((start + Limiter.Delay) * 2, _drive.Heard.Count);
        var samples = _drive.Heard.GetRange(from, _drive.Heard.Count - from).ToArray();
        return AudioClip.Create("", samples, 2, BankFile.Frequency);
    }
}
