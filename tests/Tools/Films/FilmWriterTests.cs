using GameEngine;
using WrenfoldTools.Content;
using WrenfoldTools.Films;
using Xunit;

namespace Tests.Films;

/// <summary>Tests of the encoder of films.</summary>
public sealed class FilmWriterTests
{
    [Fact]
    public void FilmWriterReportsAnEncoderThatEndsEarly()
    {
        // The encoder refuses an odd width at the first frame, and each frame is larger than the buffer between the programs.
        var frame = new Texture(641, 360);
        var fault = Assert.Throws<ContentException>(() =>
        {
            using var film = new FilmWriter(641, 360, framesPerSecond: 30);
            for (var i = 0; i < 100; i++)
                film.Add(frame);
        });
        Assert.Contains("could not encode the frames", fault.Message);
    }
}
