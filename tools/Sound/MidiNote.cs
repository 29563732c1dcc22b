using System;

namespace WrenfoldTools.Sound;

/// <summary>Reads the names of notes: "C4" is the C in the middle of the piano, "F#3" and "Bb5" have their sign behind the letter.</summary>
public static class MidiNote
{
    private const string Letters = "C D EF G A B";

    /// <summary>The number of the key, where C4 is 60; null if the text names no note.</summary>
    public static int? Key(string note)
    {
        if (note.Length < 2 || !char.IsAsciiDigit(note[^1]))
            return null;
        var step = note[0] == ' ' ? -1 : Letters.IndexOf(note[0]);
        if (step < 0)
            return null;
        var sign = note[1..^1] switch { "" => 0, "#" => 1, "b" => -1, _ => 99 };
        return sign == 99 ? null : (note[^1] - '0' + 1) * 12 + step + sign;
    }

    public static double Hertz(double key) => 440 * Math.Pow(2, (key - 69) / 12);
}
