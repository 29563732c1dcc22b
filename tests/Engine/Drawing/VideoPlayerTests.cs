/*
 * Plays a short test film with flashes and beeps through the engine's video player, and checks
 * picture, sound, events, refusals and the end of the decoder process. Open creates a player and
 * counts its events; UntilTexture then waits for the first picture, which StepAndRecord needs.
 * StepAndRecord runs frames and notes when flashes and beeps begin, in game time. The decoder
 * works in real time beside the game clock, so tests wait for its failures and its exit instead of
 * counting frames.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class VideoPlayerTests : EngineTest
{
    private readonly List<double> _flashes = [];
    private readonly List<double> _beeps = [];
    /// <summary>
    /// Starts far enough below zero that a beep at time 0 counts as new.
    /// </summary>
    private double _lastBeep = -1;
    private int _endCount;
    private int _failureCount;

    [Fact]
    public void VideoPlayerShowsTheFilmInItsMaterial()
    {
        var player = Open("file://" + TestFilm.Save());
        player.Material = new Material(Shader.Find("Unlit")!);
        UntilTexture(player);
        Assert.Same(player.Texture, player.Material.GetTexture("_MainTex"));
        Assert.Equal((160, 90), (player.Texture!.Width, player.Texture.Height));
    }

    [Fact]
    public void VideoPlayerKeepsPictureAndSoundInSyncAcrossAPause()
    {
        var player = Open(TestFilm.Save());
        ((ClockSoundDriver)SoundModule.Driver).Mixes = true;
        UntilTexture(player);
        player.Play();
        StepAndRecord(player, 1);
        player.Pause();
        var time = Clock.Game;
        // Frames and game time go on while the player is paused, so a sound that kept playing
        // would move _lastBeep past the time noted above.
        StepAndRecord(player, 1);
        Assert.Single(_beeps);
        Assert.True(_lastBeep < time, "The sound went on during the pause.");
        player.Play();
        StepAndRecord(player, TestFilm.Seconds);
        Assert.Equal(3, _flashes.Count);
        Assert.Equal(_flashes.Count, _beeps.Count);
        Assert.All(_flashes.Zip(_beeps), static pair => Assert.Equal(pair.First, pair.Second, 0.1));
        // Two periods of the film lie between the first and the third flash, plus the second spent
        // in the pause.
        Assert.Equal(TestFilm.Period * 2 + 1, _flashes[2] - _flashes[0], 0.1);
    }

    [Fact]
    public void VideoPlayerReportsTheEndOfTheFilmOnceAndEndsItsDecoder()
    {
        var player = Open(TestFilm.Save());
        UntilTexture(player);
        player.Play();
        // Runs a second past the end, so that a repeated report would be counted.
        StepAndRecord(player, TestFilm.Seconds + 1);
        Assert.Equal(1, _endCount);
        Assert.Equal(0, _failureCount);
        Assert.False(player.IsPlaying);
        AssertNoDecoderRuns();
    }

    [Theory]
    [InlineData("missing.mp4")]
    [InlineData("text.mp4")]
    [InlineData("list.mp4")]
    [InlineData("cut.mp4")]
    [InlineData("elsewhere.mp4")]
    public void VideoPlayerFailsIfTheFilmIsMissingDamagedOrForbidden(string address)
    {
        var film = TestFilm.Bytes;
        // The film really exists at the place to which the list and the redirect point, so those
        // two cases can't fail merely because a file is missing.
        File.WriteAllBytes(Path.Combine(Application.PersistentFolder, "film.mp4"), film);
        using var server = new LocalServer((request, response) =>
        {
            var content = request.Url!.AbsolutePath switch
            {
                "/text.mp4" => "no film"u8.ToArray(),
                "/list.mp4" => Encoding.ASCII.GetBytes($"#EXTM3U\n#EXTINF:3\nfile://{Application.PersistentFolder}/film.mp4\n#EXT-X-ENDLIST\n"),
                "/cut.mp4" => film[..(film.Length * 2 / 3)],
                _ => [],
            };
            response.StatusCode = request.Url.AbsolutePath == "/missing.mp4" ? 404 : 200;
            // Redirect sets its own status code, so it follows the assignment above, and it must
            // come before the body is written.
            if (request.Url.AbsolutePath == "/elsewhere.mp4")
                response.Redirect($"file://{Application.PersistentFolder}/film.mp4");
            response.OutputStream.Write(content);
        });
        var player = Open(server.Address + address);
        player.Play();
        UntilInRealTime(() => _failureCount == 1);
        Assert.Equal(0, _endCount);
        // A failure leaves exactly one message in the log.
        Assert.Single(TakeLog());
    }

    [Theory]
    [InlineData("/etc/hostname", "The file lies outside the program's folders.")]
    [InlineData("ftp://127.0.0.1/film.mp4", "This is not a web address.")]
    public void VideoPlayerRefusesOtherFoldersAndProtocols(string address, string reason)
    {
        Open(address).Play();
        UntilInRealTime(() => _failureCount == 1);
        Assert.EndsWith(reason, Assert.Single(TakeLog()));
    }

    [Fact]
    public void VideoPlayerDoesNotLogTheQueryOfAnAddress()
    {
        using var server = new LocalServer((_, response) => response.StatusCode = 404);
        Open(server.Address + "missing.mp4?key=secret").Play();
        UntilInRealTime(() => _failureCount == 1);
        Assert.DoesNotContain("secret", Assert.Single(TakeLog()));
    }

    [Fact]
    public void DestroyedVideoPlayerEndsItsDecoder()
    {
        var player = Open(TestFilm.Save());
        UntilTexture(player);
        player.Play();
        // Lets playback run for a frame, so that the player is destroyed while its decoder is in
        // use.
        Host.Step();
        player.SceneObject.Destroy();
        Host.Step();
        AssertNoDecoderRuns();
        Assert.Null(Host.OpeningVideo);
    }

    private VideoPlayer Open(string address)
    {
        var player = new SceneObject("screen").Add<VideoPlayer>();
        player.Address = address;
        player.EndReached += () => _endCount++;
        player.Failed += () => _failureCount++;
        // Comes after the handlers are attached, so that a failure during preparation is counted
        // too.
        player.Prepare();
        return player;
    }

    /// <summary>Runs for some seconds, and records when each flash and each beep begins.</summary>
    private void StepAndRecord(VideoPlayer player, double seconds)
    {
        // Begins as dark in each call, so a call that starts during a flash counts it again. Calls
        // that follow one another should therefore start while the picture is dark.
        var wasBright = false;
        for (var end = Clock.Game + seconds; Clock.Game < end;)
        {
            // The middle of the film's 160 by 90 pixels.
            var isBright = player.Texture!.GetPixel(80, 45).R > 0.5f;
            if (isBright && !wasBright)
                _flashes.Add(Clock.Game);
            wasBright = isBright;
            Host.Step();
            if (SoundModule.Core.Level.PeakLeft > 0.1f)
                RecordBeep();
        }
    }

    private void RecordBeep()
    {
        // Runs for each loud frame, but only one after more than 0.2 seconds of quiet starts a new
        // beep. Loud frames at 1.0, 1.1 and 1.2 seconds thus make one beep, because _lastBeep
        // moves along with them.
        if (Clock.Game - _lastBeep > 0.2)
            _beeps.Add(Clock.Game);
        _lastBeep = Clock.Game;
    }

    /// <summary>Waits for the decoder, without advancing the clock.</summary>
    private void UntilTexture(VideoPlayer player) => UntilInRealTime(() => player.Texture != null, frameSeconds: 0);

    /// <summary>
    /// Looks through Linux's process folders again and again, because a decoder takes a moment to
    /// exit.
    /// </summary>
    private static void AssertNoDecoderRuns() => RealTimeWait.Until(static () => !Directory.EnumerateDirectories("/proc", "*")
        .Select(static folder => Path.Combine(folder, "stat"))
        .Any(IsDecoder));

    private static bool IsDecoder(string processFile)
    {
        try
        {
            // The file begins with process id, name in brackets, state and parent id. "70 (ffmpeg)
            // S 50" matches only if this test process has id 50, so decoders started by other
            // programs don't count.
            return File.Exists(processFile) && File.ReadAllText(processFile).Split(' ') is [_, "(ffmpeg)", _, var parent, ..]
                && parent == $"{Environment.ProcessId}";
        }
        catch (IOException)
        {
            // The process has just ended.
            return false;
        }
    }
}
