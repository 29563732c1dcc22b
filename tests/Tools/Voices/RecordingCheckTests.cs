using System;
using System.Linq;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests how wrong sounds are found after the last word of a recording.</summary>
public sealed class RecordingCheckTests
{
    private const string Hiss = "an \"s\" after the last word";
    private const string Voice = "a voice after the last consonant";

    /// <param name="sounds">A letter for every 20 ms: v for a voice, s for a hiss, and a dot for silence.</param>
    [Theory]
    [InlineData("ɡˈɑːdən", "vvvvvvvvvvvv....", null)]
    [InlineData("ɡˈɑːdən", "vvvvvvvvvvvvsss.", Hiss)]
    [InlineData("pˈɛnz", "vvvvvvvvvvvvsss.", null)]
    [InlineData("fˈɔːk", "ssvvvvvvvvv..s..", null)]
    [InlineData("fˈɔːk", "ssvvvvvv..svvvv.", Voice)]
    [InlineData("tˈɛnɪs", "ssvvvvvvsssvvvv.", Voice)]
    [InlineData("tˈɛnɪs", "ssvvvvvvvvvvsss.", null)]
    [InlineData("bˈɑːskɪt", "vvvvvsssvvvv....", null)]
    [InlineData("fˈʊt", "vvvvsssvvvvvvvvvvv", null)]
    public void SoundsThatAreNotInTheTextAreFoundAtItsEnd(string lastWord, string sounds, string? fault) =>
        Assert.Equal(fault, WordEndCheck.FindFault([.. sounds.SelectMany(Play)], lastWord)?.Sound);

    private static float[] Play(char sound)
    {
        const int Frames = Recording.Frequency / 50;
        var hertz = sound switch
        {
            'v' => 300,
            's' => 7000,
            _ => 0,
        };
        return [.. Enumerable.Range(0, Frames).Select(frame => 0.3f * MathF.Sin(MathF.Tau * hertz * frame / Recording.Frequency))];
    }
}
