/*
 * Feeds short scores to SongReader as text, without files, and checks the line and reason of a
 * refusal or the phrases found in a sung row.
 */
using System.Linq;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Songs;

/// <summary>Tests of the scores of songs.</summary>
public sealed class SongReaderTests
{
    /// <summary>
    /// In the last case the bars have 4, 3 and 1 beats. Their sum of 8 is right for two bars, so
    /// only the bar line after beat 7 gives the mistake away.
    /// </summary>
    [Theory]
    [InlineData("event One\nevent Two", 2, "a file has only one song")]
    [InlineData("event One\npart verse bars 1\npart verse bars 2", 3, "there is another part \"verse\"")]
    [InlineData("event One\npart verse bars 1\nverse\npiano C4 C4 C4", 4, "3 beats in place of 4")]
    [InlineData("event One\npart a bars 1\npart b bars 1 like a\npart c bars 1 like b", 4, "\"b\" takes over its own music from another part: name that one")]
    [InlineData("event One\npart a bars 1\npart b bars 1 like a\nb\npiano C4 C4 C4 C4", 3, "\"b\" repeats \"a\", so it cannot have music of its own")]
    [InlineData(
        "event One\npart a bars 2\na\npiano C4 C4 C4 C4 | C4 C4 C4 | C4", 4, "the bar that ends with beat 7 of the part has a wrong number of beats")]
    public void SongReaderRefusesScoresThatContradictThemselves(string text, int line, string reason)
    {
        var fault = Assert.Throws<ContentException>(() => new SongReader("A.song", static _ => false).Read(text));
        Assert.Equal((line, reason), (fault.Line, fault.Message));
    }

    [Theory]
    [InlineData("la@C4,la@C4,la@C4")]
    [InlineData("la@C4,la@C4,la@C4,la@C4,la@C4")]
    [InlineData("la@C4,_@D4,la@C4,la@C4,la@C4,la@C4,_@D4")]
    public void SungPhraseContinuesThroughSubdividedBeats(string beat)
    {
        // Eight beats fill the two bars. Thirds, fifths and sevenths of a beat have no exact
        // binary fraction, yet notes that follow each other must still join into one phrase.
        var song = new SongReader("A.song", static _ => true).Read($"event One\npart a bars 2\na\nboy {string.Join(' ', Enumerable.Repeat(beat, 8))}");
        Assert.Single(SungPhrase.ReadAll(song, song.Parts[0].Rows[0]));
    }
}
