/*
 * Drives a SoundEngine by hand and checks what its instances report: playback state, timeline
 * position and callbacks. Make writes a bank in memory, loads it, lets one update pass and returns
 * an instance whose callbacks go to Hear. The tests then call Pass, which moves the host and the
 * engine on by tenths of a second, and compare the names gathered in _heard with the expected
 * order. xUnit creates a new object for each test, so the engine, the list and _answer start
 * afresh.
 */
using System;
using System.Collections.Generic;
using GameEngine;
using Xunit;

namespace Tests.Sound;

/// <summary>States, callbacks and positions of instances, in stepped time: one update is a tenth of a second.</summary>
public sealed class InstanceTests : IDisposable
{
    /// <summary>
    /// Bank lengths and marker positions are counted in samples, so a part of this length lasts
    /// 1000 on the timeline, which counts milliseconds.
    /// </summary>
    private const int Second = BankFile.Frequency;
    /// <summary>
    /// The mask given to SetCallback. It has to cover the types whose names the tests expect, or
    /// they would be missing from _heard.
    /// </summary>
    private const SoundCallbackType Everything = (SoundCallbackType)0x48A0;

    /// <summary>
    /// Field initializers run in the order in which they are written, so the host exists before the
    /// engine is created.
    /// </summary>
    private readonly EngineHost _host = new(new EngineOptions());
    private readonly SoundEngine _engine = new();
    private readonly List<string> _heard = [];
    /// <summary>
    /// The sound that Hear hands over at the next CREATE_PROGRAMMER_SOUND. It is given once; later
    /// requests get null until a test sets it again.
    /// </summary>
    private ISoundBuffer? _answer;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void OneShotPlaysToItsEndAndTellsOnce()
    {
        var instance = Make(OneShot());
        Assert.Equal(SoundResult.OK, instance.Start());
        Assert.Equal(SoundPlaybackState.PLAYING, State(instance));
        // Five updates of 100 ms reach 500 of 1000 ms. The six that follow carry the instance past
        // its end, where the sound reports its stop before the event does.
        Pass(5);
        Assert.Empty(_heard);
        Assert.Equal(500, Position(instance));
        Pass(6);
        Assert.Equal(SoundPlaybackState.STOPPED, State(instance));
        Assert.Equal(["SOUND_STOPPED", "STOPPED"], _heard);
    }

    [Fact]
    public void StoppingTellsInTheNextUpdateAndARestartTellsNothing()
    {
        var instance = Make(OneShot());
        instance.Start();
        Pass(3);
        // Starting a playing instance puts it back to 0, so the next update gives 100 and not 400,
        // and no stop is reported for the run that was cut off.
        instance.Start();
        Pass(1);
        Assert.Equal(100, Position(instance));
        instance.Stop(SoundStopMode.ALLOWFADEOUT);
        // Without a fade of its own it is over at once, so that a second tap is heard.
        Assert.Equal(SoundPlaybackState.STOPPED, State(instance));
        // The instance is stopped already, so this call must not add a second pair of callbacks.
        // Both wait for an update, which is why the list is still empty here.
        instance.Stop(SoundStopMode.IMMEDIATE);
        Assert.Empty(_heard);
        Pass(2);
        Assert.Equal(["SOUND_STOPPED", "STOPPED"], _heard);
    }

    [Fact]
    public void FadeTakesItsTime()
    {
        // The jump back to part 0 makes a loop: 15 updates are 1500 ms, which is position 500 in
        // the second round. After the stop, 0.4 s is still within the fade of 0.5 s, and 0.6 s is
        // beyond it.
        var instance = Make(new BankEvent { Fade = 0.5f, Parts = [new BankPart { Length = Second, Jumps = [new BankJump(0)] }] });
        instance.Start();
        Pass(15);
        Assert.Equal(500, Position(instance));
        instance.Stop(SoundStopMode.ALLOWFADEOUT);
        Pass(4);
        Assert.Equal(SoundPlaybackState.STOPPING, State(instance));
        Assert.Empty(_heard);
        Pass(2);
        Assert.Equal(SoundPlaybackState.STOPPED, State(instance));
        Assert.Equal(["SOUND_STOPPED", "STOPPED"], _heard);
    }

    [Fact]
    public void PausedTimeStandsStill()
    {
        var instance = Make(OneShot());
        instance.Start();
        Pass(3);
        instance.SetPaused(true);
        Pass(20);
        Assert.Equal(300, Position(instance));
        instance.SetPaused(false);
        _engine.GetMixer(out var mixer);
        // A suspended mixer holds the timeline just as a pause does. Of the 45 updates in this
        // test only the first three and the last two count, which gives 500.
        mixer.MixerSuspend();
        Pass(20);
        mixer.MixerResume();
        Pass(2);
        Assert.Equal(500, Position(instance));
        Assert.Empty(_heard);
    }

    [Fact]
    public void PositionSetWhileStoppedCountsOnce()
    {
        var instance = Make(OneShot());
        // A position set before the start is used by that start: 600 plus one update is 700. Set
        // during play it acts at once, 200 plus 100. The restart below begins at 0 again, as
        // neither value is kept.
        instance.SetTimelinePosition(600);
        instance.Start();
        Pass(1);
        Assert.Equal(700, Position(instance));
        instance.SetTimelinePosition(200);
        Pass(1);
        Assert.Equal(300, Position(instance));
        instance.Stop(SoundStopMode.IMMEDIATE);
        instance.Start();
        Pass(1);
        Assert.Equal(100, Position(instance));
    }

    [Fact]
    public void ReleasedLoopFadesAndDeadHandlesAnswer()
    {
        var looping = new BankEvent { Path = "event:/loop", Parts = [new BankPart { Length = Second, Jumps = [new BankJump(0)] }] };
        var instance = Make(looping);
        instance.Start();
        Pass(2);
        // A loop has no end of its own, so the release has to stop it. The handle is invalid from
        // here on, but GetPlaybackState still fills in the state beside its error, first STOPPING
        // and later STOPPED.
        instance.Release();
        Assert.Equal(SoundResult.ERR_INVALID_HANDLE, instance.Start());
        Assert.Equal(SoundResult.ERR_INVALID_HANDLE, instance.GetPlaybackState(out var state));
        Assert.Equal(SoundPlaybackState.STOPPING, state);
        Pass(10);
        instance.GetPlaybackState(out state);
        Assert.Equal(SoundPlaybackState.STOPPED, state);
    }

    [Fact]
    public void PartsFollowTheirConditionsAndRepeatTheirMarkers()
    {
        var instance = Make(new BankEvent
        {
            Parameters = [new SoundParameter("Chosen Bool", 0, 1, 0)],
            Parts =
            [
                new BankPart
                {
                    Length = Second,
                    Markers = [new BankMarker(0, "1.Intro"), new BankMarker(Second - 1, "Late")],
                    Jumps = [new BankJump(0, new BankCondition(0, 0))],
                },
                new BankPart { Length = Second / 2, Markers = [new BankMarker(Second / 4, "Outro")] },
            ],
        });
        instance.Start();
        // At 1.5 s the first part is in its second round, so "1.Intro" was heard twice and "Late"
        // once. The new value no longer meets the condition: the round ends at 2 s without a jump,
        // "Outro" follows at 2.25 s and the end at 2.5 s.
        Pass(15);
        Assert.Equal(SoundResult.ERR_NOT_FOUND, instance.SetParameterByName("ChosenBool", 1));
        // The value lies above the 1 with which the parameter was declared, and it is read back
        // without being cut to that range.
        instance.SetParameterByName("Chosen Bool", 1.25f);
        instance.GetParameterByName("Chosen Bool", out var value);
        Assert.Equal(1.25f, value);
        Pass(15);
        Assert.Equal(["1.Intro", "Late", "1.Intro", "Late", "Outro", "SOUND_STOPPED", "STOPPED"], _heard);
    }

    [Fact]
    public void SuppliedSoundIsAskedForBeforeAnythingSounds()
    {
        var instance = Make(new BankEvent { HasSlot = true, Is3D = true });
        _engine.GetMixer(out var mixer);
        // The length is in bytes: 64,000 bytes are 16,000 samples of four bytes, one second at
        // this rate. The lock covers the buffer from its beginning, so nothing is left for the
        // second span.
        mixer.CreateSound("", SoundMode.OPENUSER, new SoundBufferInfo(16_000 * 4, 1, 16_000), out var sound);
        sound.Lock(0, 16_000 * 4, out var first, out var second);
        Assert.Equal(16_000, first.Length);
        Assert.True(second.IsEmpty);
        sound.Unlock(first, second);
        _answer = sound;
        instance.Start();
        Pass(1);
        Assert.Equal(["CREATE_PROGRAMMER_SOUND"], _heard);
        // The samples stay until the last voice has ended.
        sound.Release();
        Pass(9);
        Assert.Equal(SoundPlaybackState.PLAYING, State(instance));
        Pass(3);
        Assert.Equal(["CREATE_PROGRAMMER_SOUND", "SOUND_STOPPED", "STOPPED"], _heard);

        _heard.Clear();
        // Hear has already given its sound away and now answers null. The event asks again all the
        // same, and ends within two updates as there is nothing to play.
        instance.Start();
        Pass(2);
        Assert.Equal(["CREATE_PROGRAMMER_SOUND", "SOUND_STOPPED", "STOPPED"], _heard);
    }

    [Fact]
    public void BrokenBankLoadsWithoutEvents()
    {
        var whole = BankFile.Write(new BankContent { Events = [OneShot()] });
        // An empty array, a cut one and one of zeros must also go from LOADING to LOADED with the
        // result OK, but with no events. The comparison with whole below is by reference, so only
        // the last array expects one.
        foreach (var bytes in new[] { [], whole[..^5], new byte[2000], whole })
        {
            _engine.LoadBankMemory(bytes, out var bank);
            bank.GetLoadingState(out var state);
            Assert.Equal(SoundLoadingState.LOADING, state);
            Pass(1);
            Assert.Equal(SoundResult.OK, bank.GetLoadingState(out state));
            Assert.Equal(SoundLoadingState.LOADED, state);
            bank.GetEventList(out var events);
            Assert.Equal(bytes == whole ? 1 : 0, events.Count);
        }
    }

    [Fact]
    public void EventLivesWhileAnyBankHoldsIt()
    {
        var bytes = BankFile.Write(new BankContent { Events = [OneShot()] });
        _engine.LoadBankMemory(bytes, out var one);
        _engine.LoadBankMemory(bytes, out var two);
        Pass(1);
        _engine.GetEventById(OneShot().Id, out var description);
        description.CreateInstance(out var instance);
        instance.Start();
        // Both banks hold an event with the same id, so the description stays valid until the
        // second one is unloaded. The instance started before that plays on to 500.
        one.Unload();
        Assert.True(description.IsValid);
        two.Unload();
        Assert.False(description.IsValid);
        Assert.Equal(SoundResult.ERR_NOT_FOUND, _engine.GetEventById(OneShot().Id, out _));
        Pass(5);
        Assert.Equal(500, Position(instance));
    }

    /// <summary>
    /// Each call builds a new object with the same id, so a test can call it again just to look the
    /// event up.
    /// </summary>
    private static BankEvent OneShot() => new() { Id = new Guid(1, 2, 3, new byte[8]), Parts = [new BankPart { Length = Second }] };

    private static SoundPlaybackState State(ISoundInstance instance)
    {
        instance.GetPlaybackState(out var state);
        return state;
    }

    private static int Position(ISoundInstance instance)
    {
        instance.GetTimelinePosition(out var position);
        return position;
    }

    private ISoundInstance Make(BankEvent described)
    {
        // Loading finishes in an update, so the event can be looked up only after Pass. The bank
        // handle is dropped, as these tests never unload it.
        _engine.LoadBankMemory(BankFile.Write(new BankContent { Events = [described] }), out _);
        Pass(1);
        _engine.GetEventById(described.Id, out var description);
        description.CreateInstance(out var instance);
        instance.SetCallback(Hear, Everything);
        return instance;
    }

    /// <summary>
    /// Writes down the marker's text for a marker and the type's name for anything else, so that
    /// one list shows the order of both.
    /// </summary>
    private SoundResult Hear(SoundCallbackType type, ISoundInstance instance, SoundCallbackData data)
    {
        _heard.Add(type == SoundCallbackType.TIMELINE_MARKER ? data.Marker : type.ToString());
        if (type == SoundCallbackType.CREATE_PROGRAMMER_SOUND)
        {
            data.Sound = _answer;
            _answer = null;
        }

        return SoundResult.OK;
    }

    private void Pass(int tenths)
    {
        for (var i = 0; i < tenths; i++)
        {
            // The host has to move first, so that the engine's update finds the tenth of a second
            // already passed.
            _host.Step(0.1f);
            _engine.Update();
        }
    }
}
