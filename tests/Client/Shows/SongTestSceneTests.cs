/*
 * Plays the development scene from its waiting loop to the end of the song, using only the space
 * key. The harness's verse counter paces the test, and the music's parameter confirms each verse.
 */
using Client.Activities.Songs.Authoring;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Shows;

/// <summary>Tests of the development scene that plays the farm song with its own timeline.</summary>
public sealed class SongTestSceneTests() : EndToEndTestBase("SongTest")
{
    [Fact]
    public void SongTestSceneLoopsUntilTheSpaceKeyAndThenSingsFourVerses()
    {
        Until(static () => TestSongsActivity.Instance is { IsLoading: false });
        var harness = TestSongsActivity.Instance!;
        ShotAfter("song-test-waiting", seconds: 16);
        Assert.True(Sees("Waiting"));
        Assert.Equal(0, harness.VersesBegun);

        InputFeed.Key(Key.Space);
        for (var verse = 1; verse <= 4; verse++)
        {
            // Verses count from 1, and three seconds into each one "Animal Type" must hold the
            // same number, so verse 2 expects 2.
            Until(() => harness.VersesBegun == verse);
            Wait(3);
            Assert.True(Sees("Verse"));
            Assert.Equal(verse, harness.Song.GetFloat("Animal Type"));
        }

        Shot("song-test-verse");
        Until(() => !harness.Song.IsPlaying);
        Assert.Equal(4, harness.VersesBegun);
        Assert.False(Sees("Verse"));
    }
}
