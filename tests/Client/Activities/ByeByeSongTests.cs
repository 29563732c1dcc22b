/*
 * Plays the short goodbye song and checks pausing, repeating and the singer's mouth. PlaySong
 * starts the activity and returns its sound event, whose IsPlaying tells whether the song is
 * heard, while the mouth is followed by the name of the singer's sprite.
 */
using System;
using Client.Activities;
using Client.Activities.ByeByeSong;
using Client.Learning;
using GameEngine;
using Tech.FMOD;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Xunit;

namespace Tests.Activities;

public sealed class ByeByeSongTests : PlayedActivity
{
    [Fact]
    public void ByeByeSongCanBeStoppedAndStartedAgain()
    {
        var song = PlaySong();
        Wait(1);
        Assert.True(song.IsPlaying);
        Until(() => Find("SingingKid").Get<UiImage>()!.Sprite!.Name.EndsWith("KidSingingA", StringComparison.Ordinal), seconds: 10);
        Shot("goodbye");
        Tap("PauseButton");
        // The pause button must disappear once tapped; PlayButton is then used to continue.
        Assert.Empty(All("PauseButton"));
        Until(() => !song.IsPlaying, seconds: 3);
        Tap("PlayButton");
        Wait(3);
        Assert.True(song.IsPlaying);
        Quit();
    }

    [Fact]
    public void ByeByeSongRepeatsUntilTheActivityIsQuit()
    {
        const int SecondsOfTwoRounds = 20;
        var song = PlaySong();
        Until(() => song.IsPlaying);
        // The condition is checked throughout the twenty seconds, so a song that stopped after its
        // first round would fail the test even if it started again later.
        WaitChecking(SecondsOfTwoRounds, () => Assert.True(song.IsPlaying));
        Quit();
        Assert.False(song.IsPlaying);
    }

    [Fact]
    public void MouthRestsWhileTheByeByeSongIsPaused()
    {
        const float LongerThanTheSyllable = 1;
        PlaySong();
        var mouth = Find("SingingKid").Get<UiImage>()!;
        Until(() => mouth.Sprite!.Name.EndsWith("KidSingingA", StringComparison.Ordinal), seconds: 10);
        var sprite = mouth.Sprite;
        // The song is suspended in the middle of a syllable. Holding the same sprite for longer
        // than that syllable lasts shows that the mouth has stopped with the song, and the change
        // after Resume shows that it was only paused.
        Sequence.Suspend();
        WaitChecking(LongerThanTheSyllable, () => Assert.Same(sprite, mouth.Sprite));
        Sequence.Resume();
        Until(() => mouth.Sprite != sprite, seconds: 2);
        Quit();
    }

    private FMODEvent PlaySong() =>
        Play<ByeByeSongActivity>(EngineActivityType.ByeByeSong, new ByeByeSongActivityData(ByeByeSongType.Short)).Runner.Song;
}
