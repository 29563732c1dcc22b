using System;

namespace WrenfoldTools.Sound;

/// <summary>Converts the names of notes, such as "C4", "F#3" and "Bb5", to MIDI note numbers and frequencies. "C4" is middle C, number 60.</summary>
public static class MidiNote
{
    /// <summary>The letter of each white key at its semitone within the octave.</summary>
    private const string Octave = "C D EF G A B";

    /// <summary>Returns the number of a note; null if the text is not the name of one.</summary>
    public static int? Parse(string name)
    {
        if (name.Length < 2 || name[0] == ' ' || !char.IsAsciiDigit(name[^1]))
            return null;
        var semitone = Octave.IndexOf(name[0]);
        int? accidental = name[1..^1] switch
        {
            "" => 0,
            "#" => 1,
            "b" => -1,
            _ => null,
        };
        return semitone < 0 ? null : (name[^1] - '0' + 1) * 12 + semitone + accidental;
    }

    public static double ToHertz(double note) => 440 * Math.Pow(2, (note - 69) / 12);
}
