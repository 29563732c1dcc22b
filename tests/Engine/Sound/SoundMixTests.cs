/*
 * Renders events to clips without a sound device and measures how loud they are. A test builds a
 * bank from Tone and other events, plans calls with SoundRenderer.At, and renders one event for
 * some seconds. Levels turns a stretch of the clip into decibels, and Audible asks only whether a
 * tone is there at given times. To hear other instances alone, tests render the Silence event and
 * start those instances through At. Times are in seconds from the start of the rendering.
 */
using System;
using System.Linq;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Sound;

/// <summary>Tests the mixed sound by the levels of rendered clips. Most events play one steady tone.</summary>
public sealed class SoundMixTests
{
    private const int Second = BankFile.Frequency;

    /// <summary>
    /// It has no cues, so what is heard in its clip comes from other instances. Its ten seconds
    /// outlast the renderings that use it.
    /// </summary>
    private static readonly BankEvent Silence = new() { Id = Id("event:/silence"), Parts = [new BankPart { Length = 10 * Second }] };

    /// <summary>A part that plays the first sound once.</summary>
    private static readonly BankPart PlayedOnce = new() { Length = Second, Cues = [new BankCue { Choices = [new BankChoice(0)] }] };

    [Theory]
    [InlineData(5, 0, 1)]
    [InlineData(5, 180, -1)]
    [InlineData(-5, 0, -1)]
    public void PositionedSoundIsLouderOnItsSideOfTheListener(float x, float listenerYaw, int side)
    {
        var (left, right) = MeasureBothSides(new Vector3(x, 0, 0), listenerYaw);
        // The sign of side turns the difference round where the left must be louder. With a yaw of
        // 180 degrees the listener looks the other way, so a sound at x = 5 is on the left.
        Assert.True((right - left) * side >= 6, $"left {left:0.0} dB, right {right:0.0} dB");
    }

    [Theory]
    [InlineData(0, 5)]
    [InlineData(0.2f, 0)]
    public void PositionedSoundAheadOrVeryNearIsEquallyLoudOnBothSides(float x, float z)
    {
        var (left, right) = MeasureBothSides(new Vector3(x, 0, z), listenerYaw: 0);
        Assert.InRange(right - left, -1, 1);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(17, -12.04)]
    public void PositionedSoundGetsQuieterWithDistance(float metres, double decibels) =>
        Assert.Equal(decibels, MeasureAhead(metres) - MeasureAhead(0), 0.3);

    [Fact]
    public void PositionedSoundIsSilentAtItsMaximumDistance() => Assert.InRange(MeasureAhead(30), double.NegativeInfinity, -80);

    [Fact]
    public void MusicReturnsAfterTheLastMutingSoundHasStopped()
    {
        // The muting event has no cues, so it works by being active and not by its sound. At 2.0 s
        // one of its two instances has stopped, but the other still mutes; only after 2.5 s may
        // the music return.
        var renderer = new SoundRenderer(Bank(
            Tone("event:/music", BusKind.Music),
            new BankEvent
            {
                Id = Id("event:/mute"),
                BusEffects = BusEffects.MuteMusic,
                Parts = [new BankPart { Length = Second, Jumps = [new BankJump(0)] }],
            }));
        var one = CreateInstance(renderer, "event:/mute");
        var two = CreateInstance(renderer, "event:/mute");
        renderer.At(0.5, _ => one.Start());
        renderer.At(0.5, _ => two.Start());
        renderer.At(1.5, _ => one.Stop(SoundStopMode.IMMEDIATE));
        renderer.At(2.5, _ => two.Stop(SoundStopMode.IMMEDIATE));
        Assert.Equal([true, false, false, true], Audible(renderer, "event:/music", 0.1, 1.0, 2.0, 3.0));
    }

    [Fact]
    public void LatestMusicSilencesTheMusicBelowIt()
    {
        // The upper music has no cues, so any tone in the clip is that of the lower one. Pausing
        // the upper music must not bring the lower one back; stopping it must.
        var renderer = new SoundRenderer(Bank(
            Tone("event:/hub", BusKind.Music),
            new BankEvent { Id = Id("event:/game"), Bus = BusKind.Music, Parts = [new BankPart { Length = 10 * Second }] }));
        var game = CreateInstance(renderer, "event:/game");
        renderer.At(0.5, _ => game.Start());
        renderer.At(1.5, _ => game.SetPaused(true));
        renderer.At(2.5, _ => game.Stop(SoundStopMode.ALLOWFADEOUT));
        Assert.Equal([true, false, false, true], Audible(renderer, "event:/hub", 0.1, 1.2, 2.2, 3.5));
    }

    [Theory]
    [InlineData(BusKind.Music, -12)]
    [InlineData(BusKind.Effects, -13)]
    [InlineData(BusKind.World, -13)]
    public void OtherSoundsAreLoweredWhileAVoiceSpeaks(BusKind bus, double decibels)
    {
        // With a gain of 0.001 the voice is 60 dB down and adds next to nothing to the measured
        // level. The change is therefore that of the background: lowered while the voice plays,
        // and back to full within 0.9 s of its stop.
        var renderer = new SoundRenderer(Bank(Tone("event:/background", bus), Tone("event:/voice", BusKind.Voice, gain: 0.001f)));
        var voice = CreateInstance(renderer, "event:/voice");
        renderer.At(1, _ => voice.Start());
        renderer.At(2, _ => voice.Stop(SoundStopMode.IMMEDIATE));
        var clip = renderer.Render(Id("event:/background"), 3.4).Clip;
        var full = Levels(clip, 0.5, 0.9).Left;
        Assert.Equal(decibels, Levels(clip, 1.2, 1.9).Left - full, 0.5);
        Assert.Equal(0, Levels(clip, 2.9, 3.3).Left - full, 0.5);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MusicFadesOutWhenItIsStoppedOrPausedAtOnce(bool isPaused)
    {
        var renderer = new SoundRenderer(Bank(
            Tone("event:/music", BusKind.Music),
            Silence));
        var music = CreateInstance(renderer, "event:/music");
        renderer.At(0, _ => music.Start());
        // Even an immediate stop must not cut music off. Shortly after it the tone is 4 to 9 dB
        // lower but still there, and from 0.4 s on it is gone. A pause has to sound the same.
        renderer.At(1, _ =>
        {
            if (isPaused)
                music.SetPaused(true);
            else
                music.Stop(SoundStopMode.IMMEDIATE);
        });
        var clip = renderer.Render(Id("event:/silence"), 2).Clip;
        var full = Levels(clip, 0.5, 0.9).Left;
        Assert.InRange(Levels(clip, 1.14, 1.18).Left - full, -9, -4);
        Assert.True(Levels(clip, 1.4, 1.9).Left < -80);
    }

    [Fact]
    public void MusicPausedJustBeforeTheEndOfItsSoundPlaysTheRestAfterThePause()
    {
        var renderer = new SoundRenderer(Bank(
            new BankEvent { Id = Id("event:/jingle"), Bus = BusKind.Music, Parts = [PlayedOnce] },
            Silence));
        var jingle = CreateInstance(renderer, "event:/jingle");
        renderer.At(0, _ => jingle.Start());
        // The sound lasts one second, so 0.2 s of it are left at the pause. They must not be lost
        // to the fade: the last measurement, from 2.05 to 2.15 s, lies within the rest that plays
        // from 2 s.
        renderer.At(0.8, _ => jingle.SetPaused(true));
        renderer.At(2, _ => jingle.SetPaused(false));
        Assert.Equal([true, false, true], Audible(renderer, "event:/silence", 0.5, 1.5, 2.05));
    }

    [Fact]
    public void StoppedSoundGetsQuieterDuringTheFadeTimeOfItsEvent()
    {
        var renderer = new SoundRenderer(Bank(
            Tone("event:/loop", BusKind.World) with { Fade = 1 },
            Silence));
        var loop = CreateInstance(renderer, "event:/loop");
        renderer.At(0, _ => loop.Start());
        renderer.At(1, _ => loop.Stop(SoundStopMode.ALLOWFADEOUT));
        var clip = renderer.Render(Id("event:/silence"), 2.5).Clip;
        var full = Levels(clip, 0.5, 0.9).Left;
        // Halfway through the fade of one second the amplitude is about one half, which is -6 dB.
        // After 2 s nothing may be left.
        Assert.Equal(-6, Levels(clip, 1.45, 1.55).Left - full, 1.0);
        Assert.True(Levels(clip, 2.1, 2.4).Left < -80);
    }

    [Fact]
    public void RenderedSoundIsReproducible()
    {
        // The event varies, yet two new renderers must give exactly the same samples. Variation
        // must therefore not depend on anything that differs from run to run.
        var bank = Bank(Tone("event:/a", BusKind.World) with { Varies = true });
        var one = new SoundRenderer(bank).Render(Id("event:/a"), 3.5).Clip.Data.ToArray();
        Assert.Equal(one, new SoundRenderer(bank).Render(Id("event:/a"), 3.5).Clip.Data.ToArray());
    }

    [Fact]
    public void SoundLoopHasNoSeam()
    {
        // The number of samples from one wave to the next: the frames of one wave times the two
        // channels, which alternate in the clip. It is exact only if the frequency is a multiple
        // of 480.
        const int WaveSamples = Second / 480 * 2;
        var clip = new SoundRenderer(Bank(Tone("event:/a", BusKind.World))).Render(Id("event:/a"), 3.5).Clip;
        // Silence has no seam either.
        Assert.True(Levels(clip, 3.1, 3.4).Left > -60);
        var samples = clip.Data.ToArray();
        // Each wave must be like the one before it. So a gap shows even where the tone crosses zero.
        var largestChange = samples.Skip(WaveSamples).Zip(samples, static (sample, before) => Math.Abs(sample - before)).Max();
        Assert.True(largestChange < 0.002f, $"largest change {largestChange}");
    }

    [Fact]
    public void SoundLoopThatIsRestartedAndStoppedIsSilent()
    {
        var renderer = new SoundRenderer(Bank(
            Tone("event:/loop", BusKind.World, isPositioned: true),
            Silence));
        var loop = CreateInstance(renderer, "event:/loop");
        renderer.At(0.5, _ => loop.Start());
        renderer.At(1.5, _ =>
        {
            // The second start must also end what the first one began. If its voice stayed, the
            // loop would go on after the stop with no instance left to end it.
            loop.Start();
            loop.Stop(SoundStopMode.IMMEDIATE);
        });
        Assert.Equal([false, true, false], Audible(renderer, "event:/silence", 0.1, 1.0, 2.0));
    }

    [Fact]
    public void SoundMixStaysBelowThePeakLimit()
    {
        var renderer = new SoundRenderer(Bank(Tone("event:/a", BusKind.Voice), Tone("event:/b", BusKind.Voice)));
        // With the rendered one, 21 tones sound together. At 0.25 each they could reach 5.25, far
        // beyond full scale. The upper bound is about -1 dB, and the lower one shows that the mix
        // is not turned down more than needed.
        var others = Enumerable.Range(0, 20).Select(_ => CreateInstance(renderer, "event:/b")).ToList();
        renderer.At(0.5, _ => others.ForEach(static other => other.Start()));
        var clip = renderer.Render(Id("event:/a"), 1).Clip;
        var peak = clip.Data.ToArray().Max(Math.Abs);
        Assert.InRange(peak, 0.8f, 0.892f);
    }

    [Fact]
    public void EffectsThatStartTogetherAreAsLoudAsOne()
    {
        var renderer = new SoundRenderer(Bank(Tone("event:/coin", BusKind.Effects) with { Parts = [PlayedOnce] }));
        // This has to be rendered before the others are planned, as the same renderer is used
        // again with ten starts at time 0.
        var alone = Levels(renderer.Render(Id("event:/coin"), 1).Clip, 0.2, 0.8).Left;
        var others = Enumerable.Range(0, 9).Select(_ => CreateInstance(renderer, "event:/coin")).ToList();
        renderer.At(0, _ => others.ForEach(static other => other.Start()));
        Assert.Equal(alone, Levels(renderer.Render(Id("event:/coin"), 1).Clip, 0.2, 0.8).Left, 0.1);
    }

    [Theory]
    [InlineData(6, 0)]
    [InlineData(12, 0)]
    [InlineData(12, 2)]
    public void EffectIsHeardAtMostSixTimesAtOnce(int starts, int silentSeconds)
    {
        // The low gain keeps six tones at 6 x 0.025 = 0.15, away from the peak limit, which would
        // falsify the sum. With a late cue, all twelve instances have started before the first is
        // heard, so the limit has to hold for sounds and not just for starts.
        var cue = new BankCue { At = silentSeconds * Second, Gain = 0.1f, Loops = true, Choices = [new BankChoice(0)] };
        var once = new BankPart { Length = 10 * Second, Cues = [cue] };
        var renderer = new SoundRenderer(Bank(Tone("event:/bell", BusKind.Effects) with { Parts = [once] }));
        var alone = Levels(renderer.Render(Id("event:/bell"), silentSeconds + 1).Clip, silentSeconds + 0.2, silentSeconds + 0.8).Left;
        for (var i = 1; i < starts; i++)
        {
            var other = CreateInstance(renderer, "event:/bell");
            // The rendered event is the first start, so the loop begins at 1. A delay of 0.1 s is
            // 48 whole waves of 480 Hz, which keeps the tones in phase so that their amplitudes
            // add up.
            renderer.At(i * 0.1, _ => other.Start());
        }

        // Six waves in phase have six times the amplitude, which is 15.6 dB more.
        var together = Levels(renderer.Render(Id("event:/bell"), silentSeconds + 2).Clip, silentSeconds + 1.5, silentSeconds + 1.9).Left;
        Assert.Equal(alone + 15.6, together, 0.1);
    }

    [Fact]
    public void EffectThatIsStoppedAndStartedAgainAtOnceIsHeard()
    {
        var renderer = new SoundRenderer(Bank(
            Tone("event:/coin", BusKind.Effects) with { Fade = 0.2f, Parts = [PlayedOnce] },
            Silence));
        var first = CreateInstance(renderer, "event:/coin");
        var second = CreateInstance(renderer, "event:/coin");
        renderer.At(0.5, _ =>
        {
            // Effects that start together count as one, so the second could be taken for a copy of
            // the first, which is already fading. At 1.2 s that fade of 0.2 s is long over, and a
            // tone can only come from the second.
            first.Start();
            first.Stop(SoundStopMode.ALLOWFADEOUT);
            second.Start();
        });
        Assert.Equal([false, true], Audible(renderer, "event:/silence", 0.1, 1.2));
    }

    [Fact]
    public void SoundsStoppedWhilePausedLeaveRoomForOthers()
    {
        var renderer = new SoundRenderer(Bank(
            Tone("event:/a", BusKind.World),
            Silence));
        var paused = Enumerable.Range(0, 300).Select(_ => CreateInstance(renderer, "event:/a")).ToList();
        var last = CreateInstance(renderer, "event:/a");
        renderer.At(0.2, _ => paused.ForEach(static instance => instance.Start()));
        renderer.At(0.5, _ => paused.ForEach(static instance => instance.SetPaused(true)));
        // The instances are stopped without being resumed. Their voices have to be given up all
        // the same, so that one more instance can sound at 1.5 s.
        renderer.At(1, _ => paused.ForEach(static instance => instance.Stop(SoundStopMode.IMMEDIATE)));
        renderer.At(1.5, _ => last.Start());
        Assert.Equal([true, false, true], Audible(renderer, "event:/silence", 0.3, 1.2, 2));
    }

    /// <summary>Long music loads only the sounds of its current part and of those that can follow it.</summary>
    [Fact]
    public void LongMusicPlaysInEachPartAndAfterAJump()
    {
        // Each part plays a sound of its own, chosen by its index, so a sound that is not loaded
        // in time would show as silence.
        var parts = Enumerable.Range(0, 3).Select(static part => new BankPart
        {
            Length = part == 0 ? 61 * Second : Second,
            Cues = [new BankCue { Loops = true, Choices = [new BankChoice(part)] }],
        }).ToArray();
        var renderer = new SoundRenderer(Bank(new BankEvent { Id = Id("event:/long"), Bus = BusKind.Music, Parts = parts }));
        // Starting at 60.5 s leaves half a second of the first part. The second then plays from
        // 0.5 to 1.5 s and the third from there on, until the jump at 2.2 s leads back to the
        // first. Each of the four measurements falls into one of these stretches.
        renderer.At(0, static instance => instance.SetTimelinePosition(60_500));
        renderer.At(2.2, static instance => instance.SetTimelinePosition(1_000));
        Assert.Equal([true, true, true, true], Audible(renderer, "event:/long", 0.2, 1, 2, 2.6));
    }

    private static (double Left, double Right) MeasureBothSides(Vector3 position, float listenerYaw)
    {
        var renderer = new SoundRenderer(Bank(Tone("event:/a", BusKind.Effects, isPositioned: true)));
        // The listener looks along +Z at a yaw of 0, so that +X is on the right. The yaw turns
        // this direction about the upright axis.
        var forward = Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(0, listenerYaw, 0));
        renderer.Engine.SetListenerAttributes(0, new SoundAttributes(Vector3.Zero, Vector3.Zero, forward, Vector3.UnitY));
        renderer.At(0, instance => instance.Set3DAttributes(new SoundAttributes(position)));
        return Levels(renderer.Render(Id("event:/a"), 1).Clip, 0.5, 0.9);
    }

    private static double MeasureAhead(float metres) => MeasureBothSides(new Vector3(0, 0, metres), listenerYaw: 0).Left;

    private static Guid Id(string path) => NameGuid.From(path);

    private static ISoundInstance CreateInstance(SoundRenderer renderer, string path)
    {
        // No update is made here, so the renderer has to have loaded its bank already when it was
        // created.
        renderer.Engine.GetEventById(Id(path), out var description);
        description.CreateInstance(out var instance);
        return instance;
    }

    private static bool[] Audible(SoundRenderer renderer, string path, params double[] times)
    {
        // The last time sets the length of the clip, so the times must be in rising order. The 0.2
        // s leave room for the last window of 0.1 s.
        var clip = renderer.Render(Id(path), times[^1] + 0.2).Clip;
        return times.Select(time => Levels(clip, time, time + 0.1).Left > -60).ToArray();
    }

    /// <summary>
    /// Takes the mean of the squared samples of each channel from one time up to, but not
    /// including, the other. Full silence gives negative infinity, which still passes the tests for
    /// low levels; an empty stretch would give NaN.
    /// </summary>
    private static (double Left, double Right) Levels(AudioClip clip, double from, double to)
    {
        var left = 0.0;
        var right = 0.0;
        var frames = 0;
        for (var i = (int)(from * Second); i < (int)(to * Second); i++, frames++)
        {
            // Left and right samples alternate, so frame i lies at i * 2 and i * 2 + 1.
            left += clip.Data[i * 2] * clip.Data[i * 2];
            right += clip.Data[i * 2 + 1] * clip.Data[i * 2 + 1];
        }

        return (Decibels(left / frames), Decibels(right / frames));

        static double Decibels(double power) => 10 * Math.Log10(power);
    }

    /// <summary>Creates a looping event of 480 Hz, whose waves fit into a second without a seam.</summary>
    private static BankEvent Tone(string path, BusKind bus, bool isPositioned = false, float gain = 1) => new()
    {
        Id = Id(path),
        Path = path,
        Bus = bus,
        Is3D = isPositioned,
        MinimumDistance = 4,
        MaximumDistance = 30,
        Parts =
        [
            new BankPart
            {
                // The part and the cue both repeat, so the tone goes on until the instance is
                // stopped.
                Length = Second,
                Jumps = [new BankJump(0)],
                Cues = [new BankCue { Loops = true, Gain = gain, Choices = [new BankChoice(0)] }],
            },
        ],
    };

    private static byte[] Bank(params BankEvent[] events)
    {
        var samples = new float[Second];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = MathF.Sin(i * MathF.Tau * 480 / Second) * 0.25f;
        // The bank takes bare samples with their format given beside them, so the header of the
        // wave file is cut off.
        var plain = WaveFile.Write(samples, 1, Second)[WaveFile.HeaderBytes..];
        var sound = new BankSound(SoundEncoding.Pcm16, 1, Second, Second, plain);
        // Three entries of the same tone let a test choose the sounds 0 to 2 and still expect the
        // same level from each.
        return BankFile.Write(new BankContent { Events = events, Sounds = [.. Enumerable.Repeat(sound, 3)] });
    }
}
