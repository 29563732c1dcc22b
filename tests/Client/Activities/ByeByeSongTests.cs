using Client.Activities;
using Client.Activities.ByeByeSong;
using Client.Learning;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Xunit;

namespace Tests.Activities;

public sealed class ByeByeSongTests : PlayedActivity
{
    [Fact]
    public void ByeByeSongCanBePausedAndRunsUntilItIsQuit()
    {
        var song = Play<ByeByeSongActivity>(EngineActivityType.ByeByeSong, new ByeByeSongActivityData(ByeByeSongType.Short)).Runner.Song;
        Wait(1);
        Assert.True(song.IsPlaying);
        Shot("goodbye");
        Tap("PauseButton");
        Assert.Empty(All("PauseButton"));
        Until(() => !song.IsPlaying, seconds: 3);
        Tap("PlayButton");
        Wait(3);
        Assert.True(song.IsPlaying);
        Assert.True(Sequence.IsRunning);
        Quit();
    }
}
