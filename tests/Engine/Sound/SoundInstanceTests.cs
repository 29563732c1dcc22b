/*
 * Checks sound instances through the engine's public calls, with time that moves only when a test
 * says so. CreateInstance puts one described event into a bank, loads it and returns an instance
 * that reports to RecordCallback. Advance then steps the host, which comes from EngineTest, and
 * updates the engine once for each tenth of a second. Tests read the state and position directly
 * and find the callbacks, in the order of their arrival, in _callbacks. Tests about banks load
 * them on their own, because they need the bank handle.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Sound;

/// <summary>Tests sound instances, and the events and banks from which they are created. One update lasts a tenth of a second.</summary>
public sealed class SoundInstanceTests : EngineTest
{
    /// <summary>
    /// One second in samples, the unit of part lengths and marker positions in a bank. Timeline
    /// positions are in milliseconds instead.
    /// </summary>
    private const int Second = BankFile.Frequency;
    /// <summary>
    /// Only these types are asked for. A test that expects another callback has to add its type
    /// here first.
    /// </summary>
    private const SoundCallbackType AllCallbacks = SoundCallbackType.STOPPED | SoundCallbackType.SOUND_STOPPED
        | SoundCallbackType.TIMELINE_MARKER | SoundCallbackType.CREATE_PROGRAMMER_SOUND;

    private readonly SoundEngine _engine;
    private readonly List<string> _callbacks = [];
    /// <summary>
    /// Handed over by RecordCallback at the next request and then cleared, so one sound serves one
    /// start. While it is null, the event gets no sound.
    /// </summary>
    private ISoundBuffer? _programmerSound;

    /// <summary>
    /// A field initializer would run before the constructor of EngineTest. The body of this
    /// constructor runs after it, when the base class is ready.
    /// </summary>
    public SoundInstanceTests() => _engine = new SoundEngine();

    [Fact]
    public void OneShotSoundPlaysToItsEndAndReportsItOnce()
    {
        var instance = CreateInstance(OneShot());
        Assert.Equal(SoundResult.OK, instance.Start());
        Assert.Equal(SoundPlaybackState.PLAYING, State(instance));
        // The event lasts ten updates. After five it stands at 500 and has reported nothing; after
        // eleven it has ended, and each of the two callbacks has come once.
        Advance(5);
        Assert.Empty(_callbacks);
        Assert.Equal(500, Position(instance));
        Advance(6);
        Assert.Equal(SoundPlaybackState.STOPPED, State(instance));
        Assert.Equal(["SOUND_STOPPED", "STOPPED"], _callbacks);
    }

    [Fact]
    public void SoundInstanceReportsAStopInTheNextUpdateButNoRestart()
    {
        var instance = CreateInstance(OneShot());
        instance.Start();
        Advance(3);
        // The restart drops the 300 ms already played, so one update later the position is 100. It
        // must not be reported as a stop, which the empty list below confirms.
        instance.Start();
        Advance(1);
        Assert.Equal(100, Position(instance));
        instance.Stop(SoundStopMode.ALLOWFADEOUT);
        // An event without a fade stops at once, so that it can be started again by a second tap.
        Assert.Equal(SoundPlaybackState.STOPPED, State(instance));
        // Stopping again must not report again. The callbacks of the first stop come with the next
        // update, and the update after that adds nothing to the two.
        instance.Stop(SoundStopMode.IMMEDIATE);
        Assert.Empty(_callbacks);
        Advance(1);
        Assert.Equal(["SOUND_STOPPED", "STOPPED"], _callbacks);
        Advance(1);
        Assert.Equal(2, _callbacks.Count);
    }

    [Fact]
    public void StoppedSoundInstanceEndsAfterTheFadeTimeOfItsEvent()
    {
        // The part repeats by its jump to itself, so only the stop can end the event. After 15
        // updates it is at 500 in its second round. Four updates later the fade of 0.5 s is still
        // running, and after six it is over.
        var instance = CreateInstance(new BankEvent { Fade = 0.5f, Parts = [new BankPart { Length = Second, Jumps = [new BankJump(0)] }] });
        instance.Start();
        Advance(15);
        Assert.Equal(500, Position(instance));
        instance.Stop(SoundStopMode.ALLOWFADEOUT);
        Advance(4);
        Assert.Equal(SoundPlaybackState.STOPPING, State(instance));
        Assert.Empty(_callbacks);
        Advance(2);
        Assert.Equal(SoundPlaybackState.STOPPED, State(instance));
        Assert.Equal(["SOUND_STOPPED", "STOPPED"], _callbacks);
    }

    [Fact]
    public void SoundInstanceKnowsItsDistanceWhenItStarts()
    {
        var instance = CreateInstance(new BankEvent
        {
            Is3D = true,
            Parameters = [new SoundParameter("Distance", 0, 30, 0, SoundParameterType.AUTOMATIC_DISTANCE)],
            Parts = [new BankPart { Length = Second }],
        });
        _engine.SetListenerAttributes(0, new SoundAttributes(Vector3.Zero));
        Advance(1);
        // No update lies between this call and the reading of the parameter, so the start itself
        // has to provide the distance. From the listener at zero to (0, 0, 5) it is 5. Otherwise
        // the event would begin with the parameter's initial 0.
        instance.Set3DAttributes(new SoundAttributes(new Vector3(0, 0, 5)));
        instance.Start();
        instance.GetParameterByName("Distance", out var distance);
        Assert.Equal(5, distance);
    }

    [Fact]
    public void PausedSoundInstanceKeepsItsTimelinePosition()
    {
        var instance = CreateInstance(OneShot());
        instance.Start();
        Advance(3);
        instance.SetPaused(true);
        // Two seconds pass here, twice the length of the event. If they counted, it would have
        // ended and reported its stop; instead it goes on from 300 to 500.
        Advance(20);
        Assert.Equal(300, Position(instance));
        instance.SetPaused(false);
        Advance(2);
        Assert.Equal(500, Position(instance));
        Assert.Empty(_callbacks);
    }

    [Fact]
    public void SoundInstanceKeepsItsTimelinePositionWhileTheMixerIsSuspended()
    {
        var instance = CreateInstance(OneShot());
        instance.Start();
        Advance(3);
        _engine.GetMixer(out var mixer);
        // The instance itself is not paused. It is the mixer that stands still, and the updates
        // made meanwhile must neither move the position nor end the event.
        mixer.MixerSuspend();
        Advance(20);
        mixer.MixerResume();
        Advance(2);
        Assert.Equal(500, Position(instance));
        Assert.Empty(_callbacks);
    }

    [Fact]
    public void SoundInstancePositionSetWhileStoppedAppliesOnlyToTheNextStart()
    {
        var instance = CreateInstance(OneShot());
        // The start takes over this position, so one update later it is 700. The later call
        // reaches the playing instance directly, 200 plus 100. After the stop a plain start begins
        // at 0, which shows that the earlier 600 was used up.
        instance.SetTimelinePosition(600);
        instance.Start();
        Advance(1);
        Assert.Equal(700, Position(instance));
        instance.SetTimelinePosition(200);
        Advance(1);
        Assert.Equal(300, Position(instance));
        instance.Stop(SoundStopMode.IMMEDIATE);
        instance.Start();
        Advance(1);
        Assert.Equal(100, Position(instance));
    }

    [Fact]
    public void ReleasedSoundLoopStopsAndItsHandleReturnsErrors()
    {
        var looping = new BankEvent { Parts = [new BankPart { Length = Second, Jumps = [new BankJump(0)] }] };
        var instance = CreateInstance(looping);
        instance.Start();
        Advance(2);
        // Releasing a loop has to stop it, as nobody could do so afterwards. Calls now return
        // ERR_INVALID_HANDLE, yet the state is still written to the out argument, so the end can
        // be followed.
        instance.Release();
        Assert.Equal(SoundResult.ERR_INVALID_HANDLE, instance.Start());
        Assert.Equal(SoundResult.ERR_INVALID_HANDLE, instance.GetPlaybackState(out var state));
        Assert.Equal(SoundPlaybackState.STOPPING, state);
        Advance(10);
        instance.GetPlaybackState(out state);
        Assert.Equal(SoundPlaybackState.STOPPED, state);
    }

    [Fact]
    public void SoundEventRepeatsAPartAndItsMarkersWhileTheConditionHolds()
    {
        var instance = CreateInstance(new BankEvent
        {
            Parameters = [new SoundParameter("Chosen", 0, 1, 0)],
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
        Advance(15);
        instance.SetParameterByName("Chosen", 1);
        Advance(15);
        Assert.Equal(["1.Intro", "Late", "1.Intro", "Late", "Outro", "SOUND_STOPPED", "STOPPED"], _callbacks);
    }

    [Fact]
    public void SoundParameterIsFoundByItsExactNameAndKeepsAnyValue()
    {
        var instance = CreateInstance(new BankEvent { Parameters = [new SoundParameter("Chosen Bool", 0, 1, 0)], Parts = [new BankPart { Length = Second }] });
        // The name without its space is not found. The value set next is above the declared
        // maximum of 1 and comes back unchanged.
        Assert.Equal(SoundResult.ERR_NOT_FOUND, instance.SetParameterByName("ChosenBool", 1));
        instance.SetParameterByName("Chosen Bool", 1.25f);
        instance.GetParameterByName("Chosen Bool", out var value);
        Assert.Equal(1.25f, value);
    }

    [Fact]
    public void ProgrammerSoundIsRequestedAtEachStartOfItsEvent()
    {
        var instance = CreateInstance(new BankEvent { HasSlot = true, Is3D = true });
        // No sound is supplied in this test, so each start ends within two updates. The list is
        // cleared between the rounds to show that the second start makes a request of its own.
        for (var start = 0; start < 2; start++)
        {
            instance.Start();
            Advance(2);
            Assert.Equal(["CREATE_PROGRAMMER_SOUND", "SOUND_STOPPED", "STOPPED"], _callbacks);
            _callbacks.Clear();
        }
    }

    [Fact]
    public void ProgrammerSoundPlaysToItsEndAlthoughItIsReleased()
    {
        var instance = CreateInstance(new BankEvent { HasSlot = true, Is3D = true });
        _engine.GetMixer(out var mixer);
        // The buffer is given in bytes. 16,000 samples of four bytes in one channel at 16,000 per
        // second make one second of sound.
        mixer.CreateSound("", SoundMode.OPENUSER, new SoundBufferInfo(16_000 * 4, 1, 16_000), out var sound);
        sound.Lock(0, 16_000 * 4, out var first, out var second);
        Assert.Equal(16_000, first.Length);
        Assert.True(second.IsEmpty);
        sound.Unlock(first, second);
        _programmerSound = sound;
        instance.Start();
        Advance(1);
        // The event has taken the sound in the update before. Releasing it now must not cut it
        // off: after ten updates it still plays, and after thirteen it has ended.
        sound.Release();
        Advance(9);
        Assert.Equal(SoundPlaybackState.PLAYING, State(instance));
        Advance(3);
        Assert.Equal(SoundPlaybackState.STOPPED, State(instance));
    }

    [Fact]
    public void BrokenSoundBankLoadsWithoutEvents()
    {
        var whole = BankFile.Write(new BankContent { Events = [OneShot()] });
        // Three arrays that are no complete bank, then the complete one. Each is LOADING until an
        // update has passed and then LOADED, and a caller sees the damage only by the empty list
        // of events.
        foreach (var bytes in new[] { [], whole[..^5], new byte[2000], whole })
        {
            _engine.LoadBankMemory(bytes, out var bank);
            bank.GetLoadingState(out var state);
            Assert.Equal(SoundLoadingState.LOADING, state);
            Advance(1);
            Assert.Equal(SoundResult.OK, bank.GetLoadingState(out state));
            Assert.Equal(SoundLoadingState.LOADED, state);
            bank.GetEventList(out var events);
            Assert.Equal(bytes == whole ? 1 : 0, events.Count);
        }

        Step();
        // The three entries match the three broken arrays; the complete bank adds none.
        Assert.Equal(3, TakeLog().Count);
    }

    [Fact]
    public void SoundEventStaysValidWhileAnyBankHoldsIt()
    {
        var bytes = BankFile.Write(new BankContent { Events = [OneShot()] });
        _engine.LoadBankMemory(bytes, out var one);
        _engine.LoadBankMemory(bytes, out var two);
        Advance(1);
        _engine.GetEventById(OneShot().Id, out var description);
        // The event is held by both banks under one id. Unloading the first leaves it in place,
        // and only the second makes the description invalid and the id unknown.
        one.Unload();
        Assert.True(description.IsValid);
        two.Unload();
        Assert.False(description.IsValid);
        Assert.Equal(SoundResult.ERR_NOT_FOUND, _engine.GetEventById(OneShot().Id, out _));
    }

    [Fact]
    public void PlayingSoundInstanceContinuesAfterItsBankIsUnloaded()
    {
        _engine.LoadBankMemory(BankFile.Write(new BankContent { Events = [OneShot()] }), out var bank);
        Advance(1);
        _engine.GetEventById(OneShot().Id, out var description);
        description.CreateInstance(out var instance);
        instance.Start();
        // Only the instance is left after this. It has to keep what it needs to play, and it
        // reaches 500 as if the bank were still loaded.
        bank.Unload();
        Advance(5);
        Assert.Equal(500, Position(instance));
    }

    /// <summary>
    /// The fixed id lets a test find the event with a second call of this method instead of keeping
    /// the first object.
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

    private ISoundInstance CreateInstance(BankEvent described)
    {
        _engine.LoadBankMemory(BankFile.Write(new BankContent { Events = [described] }), out _);
        // An event can be looked up only once its bank is loaded, which takes an update. The
        // callback is set last, before the caller can start the instance.
        Advance(1);
        _engine.GetEventById(described.Id, out var description);
        description.CreateInstance(out var instance);
        instance.SetCallback(RecordCallback, AllCallbacks);
        return instance;
    }

    /// <summary>
    /// Markers are recorded by their text and other callbacks by the name of their type, so the two
    /// share one order.
    /// </summary>
    private SoundResult RecordCallback(SoundCallbackType type, ISoundInstance instance, SoundCallbackData data)
    {
        _callbacks.Add(type == SoundCallbackType.TIMELINE_MARKER ? data.Marker : type.ToString());
        if (type == SoundCallbackType.CREATE_PROGRAMMER_SOUND)
        {
            // The answer goes back through the data object. Clearing the field keeps a later start
            // from getting a sound that the test may have released.
            data.Sound = _programmerSound;
            _programmerSound = null;
        }

        return SoundResult.OK;
    }

    private void Advance(int tenths)
    {
        for (var i = 0; i < tenths; i++)
        {
            // The step comes before the update, so that the update sees the time that has just
            // passed.
            Host.Step(0.1f);
            _engine.Update();
        }
    }
}
