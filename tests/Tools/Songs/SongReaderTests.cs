using WrenfoldTools.Content;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Songs;

/// <summary>Tests of the scores of songs.</summary>
public sealed class SongReaderTests
{
    [Theory]
    [InlineData("event One\nevent Two", 2, "a file has only one song")]
    [InlineData("event One\npart verse bars 1\npart verse bars 2", 3, "there is another part \"verse\"")]
    [InlineData("event One\npart verse bars 1\nverse\npiano C4 C4 C4", 4, "3 beats in place of 4")]
    public void SongReaderRefusesScoresThatContradictThemselves(string text, int line, string reason)
    {
        var fault = Assert.Throws<ContentException>(() => new SongReader("A.song", static _ => false).Read(text));
        Assert.Equal((line, reason), (fault.Line, fault.Message));
    }
}
