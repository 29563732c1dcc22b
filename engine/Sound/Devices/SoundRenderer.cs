/*
 * Plays one event at a time through a mixer that moves only when the engine is updated, and cuts
 * the result out of the driver's collected output. Render starts an instance, updates the engine
 * in steps of a sixtieth of a second, and gathers markers through the callback. Calls registered
 * with At run between those steps. The driver's output keeps growing over several renderings, so
 * each one remembers the frame at which it began.
 */
using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Renders sound events to memory, deterministically and faster than real time.</summary>
public sealed class SoundRenderer
{
    /// <summary>
    /// A ten-thousandth of full scale, about -80 dB.
    /// </summary>
    private const float InaudiblePeak = 1e-4f;

    private readonly SteppedSoundDriver _driver;
    private readonly List<(double Seconds, Action<ISoundInstance> Call)> _scheduledCalls = [];

    public SoundRenderer(params IEnumerable<byte[]> banks)
    {
        var core = new SoundCore();
        _driver = new SteppedSoundDriver(core);
        Engine = new SoundEngine(core, _driver);
        foreach (var bank in banks)
            Engine.LoadBankMemory(bank, out _);
        Engine.Update();
    }

    /// <summary>The sound engine, for access to listeners, buses and further instances.</summary>
    public SoundEngine Engine { get; }

    /// <summary>Schedules a call for a time of the next rendering. At 0, it happens before the event starts.</summary>
    public void At(double seconds, Action<ISoundInstance> call) => _scheduledCalls.Add((seconds, call));

    /// <summary>Renders an event until it has ended and is silent, or until the time is over.</summary>
    public SoundRecording Render(Guid id, double seconds)
    {
        if (Engine.GetEventById(id, out var description) != SoundResult.OK)
            throw new ArgumentException("None of the banks contains this event.", nameof(id));
        var markers = new List<(double, string)>();
        // Holds the maximum until the instance reports its stop, so the loop below cannot end
        // early.
        var endTime = double.MaxValue;
        description.CreateInstance(out var instance);
        // Heard holds two samples per frame. This assumes that its length matches the mixer's
        // time, since marker times are measured from here.
        var start = _driver.Heard.Count / 2;
        instance.SetCallback(
            (type, _, data) =>
            {
                var time = (double)(data.Frame - start) / BankFile.Frequency;
                markers.Add((time, type == SoundCallbackType.STOPPED ? "end" : data.Marker));
                if (type == SoundCallbackType.STOPPED)
                    endTime = time;
                return SoundResult.OK;
            },
            SoundCallbackType.STOPPED | SoundCallbackType.TIMELINE_MARKER);
        RunScheduledCalls(instance, 0);
        instance.Start();
        // After the event has ended, rendering goes on until the last block is silent, so that a
        // fading tail is kept.
        for (var time = 0.0; time < seconds && !(time > endTime && IsSilent()); time += 1 / 60.0)
        {
            RunScheduledCalls(instance, time);
            Engine.Update();
        }

        // Calls whose time was not reached must not run in the next rendering.
        _scheduledCalls.Clear();
        instance.Stop(SoundStopMode.IMMEDIATE);
        instance.Release();
        return new SoundRecording(CreateClip(start), markers) { HasEnded = endTime <= seconds };
    }

    private void RunScheduledCalls(ISoundInstance instance, double time)
    {
        // Iterates over a copy, because the loop removes entries and a call may itself use At.
        // Removal makes each entry run once.
        foreach (var (seconds, call) in _scheduledCalls.ToArray())
        {
            if (seconds > time)
                continue;
            call(instance);
            _scheduledCalls.Remove((seconds, call));
        }
    }

    private bool IsSilent()
    {
        // Checks only the samples of the latest update, in both channels.
        for (var i = _driver.Heard.Count - SteppedSoundDriver.Frames * 2; i < _driver.Heard.Count; i++)
        {
            if (Math.Abs(_driver.Heard[i]) > InaudiblePeak)
                return false;
        }

        return true;
    }

    /// <summary>
    /// Skipping the delay lines the clip up with the marker times. The limit to Count gives an
    /// empty clip if less than the delay was rendered.
    /// </summary>
    private AudioClip CreateClip(int start)
    {
        // The limiter delays its output slightly.
        var from = Math.Min((start + Limiter.Delay) * 2, _driver.Heard.Count);
        var samples = _driver.Heard.GetRange(from, _driver.Heard.Count - from).ToArray();
        return AudioClip.Create("", samples, 2, BankFile.Frequency);
    }
}
