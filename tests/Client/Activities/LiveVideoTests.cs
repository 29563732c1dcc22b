/*
 * Plays a film from a local server and checks the loading dots, the pause, the end and the report
 * of a missing file. Downloading and decoding take real time, so the tests wait for the player
 * with UntilInRealTime and use game time only for what follows. Player and LoadingText look up
 * their objects at each use, so they need those objects to be on the screen.
 */
using System.Linq;
using System.Threading;
using Client.Activities;
using Client.Activities.LiveVideo;
using Client.Learning;
using GameEngine;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Xunit;

namespace Tests.Activities;

public sealed class LiveVideoTests : PlayedActivity
{
    /// <summary>
    /// The index throws while there is no screen, so callers first wait until one exists.
    /// </summary>
    private static VideoPlayer Player => All("Screen")[0].Get<VideoPlayer>()!;

    private static string LoadingText => All<TeacherDashboardText>().First(static text => text.Name == "LoadingEllipsis").Text;

    [Fact]
    public void LiveVideoShowsLoadingDotsAndThenPlaysToItsEnd()
    {
        var film = TestFilm.Bytes;
        // The server holds its answer until this event is set, which keeps the activity loading
        // for as long as the dots are checked.
        using var mayRespond = new ManualResetEventSlim();
        using var server = new LocalServer((_, response) =>
        {
            mayRespond.Wait();
            response.OutputStream.Write(film);
        });
        try
        {
            Play<LiveVideoActivity>(EngineActivityType.LiveVideo, VideoAt(server.Address + "film.mp4"));
            Until(static () => All("Screen").Count == 1);
            // The dots grow from one to three and start again. Each wait is slightly longer than a
            // second, so the checks come at about 0, 1.02, 2.04 and 3.06 seconds, just after each
            // change.
            foreach (var dots in new[] { ".", "..", "...", "." })
            {
                Assert.Equal(dots, LoadingText);
                // The dots change each second.
                Wait(1.02f);
            }
        }
        finally
        {
            // Even if the test fails, because the server's thread waits for it.
            mayRespond.Set();
        }

        UntilInRealTime(static () => Player.IsPlaying);
        Assert.Empty(All("LoadingEllipsis"));
        ShotAfter("film", seconds: 1);
        // One second has gone by for the picture, so this wait ends about half a second before the
        // film does. The activity must still be open then and close soon afterwards.
        Wait((float)TestFilm.Seconds - 1.5f);
        Assert.False(Sequence.IsDeleted);
        UntilOver(seconds: 5);
    }

    [Fact]
    public void LiveVideoPausesWhileItsActivityIsSuspended()
    {
        var film = TestFilm.Bytes;
        using var server = new LocalServer((_, response) => response.OutputStream.Write(film));
        Play<LiveVideoActivity>(EngineActivityType.LiveVideo, VideoAt(server.Address + "film.mp4"));
        UntilInRealTime(static () => All("Screen").Count == 1 && Player.IsPlaying);
        Sequence.MainLoop.Suspend();
        Assert.False(Player.IsPlaying);
        // This is longer than the whole film, so a film that ran on would have ended the activity.
        Wait((float)TestFilm.Seconds + 5);
        Assert.False(Sequence.IsDeleted);
        Sequence.MainLoop.Resume();
        Assert.True(Player.IsPlaying);
        Quit();
    }

    [Fact]
    public void LiveVideoReportsAMissingFileAndCanBeQuit()
    {
        // This test does not use the film's bytes, so it states its need for ffmpeg itself.
        TestFilm.RequireFfmpeg();
        using var server = new LocalServer(static (_, response) => response.StatusCode = 404);
        Play<LiveVideoActivity>(EngineActivityType.LiveVideo, VideoAt(server.Address + "film.mp4"));
        // The count is checked first, because LoadingText throws when the label is missing.
        UntilInRealTime(static () => All("LoadingEllipsis").Count == 1 && LoadingText.Contains("cannot be played"));
        ShotAfter("no-film", seconds: 5);
        // The message stays until the user quits; a failed film does not close the activity.
        Assert.False(Sequence.IsDeleted);
        Assert.Contains("404", Assert.Single(TakeErrors()));
        Quit();
    }

    private static VideoActivityData VideoAt(string address) => new(new VideoDataSourceDocument { StandardDefinitionURL = address });
}
