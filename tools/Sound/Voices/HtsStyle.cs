using System;

namespace WrenfoldTools.Sound;

/// <summary>How <see cref="HtsVoice"/> speaks a text.</summary>
internal sealed record HtsStyle
{
    private readonly double _speed = 1;
    private readonly double _pitchOffset;

    /// <summary>The speed, compared with the model's.</summary>
    public double Speed
    {
        get => _speed;
        init => _speed = Rounded(value);
    }

    /// <summary>The difference from the model's mean pitch, in semitones.</summary>
    public double PitchOffset
    {
        get => _pitchOffset;
        init => _pitchOffset = Rounded(value);
    }

    /// <summary>How far the pitch rises and falls, compared with the model.</summary>
    public double IntonationRange { get; init; } = 1;

    /// <summary>Whether each phoneme is as long as its label says, instead of as long as the model would make it.</summary>
    public bool KeepsLabelTimes { get; init; }

    /// <summary>Removes the last digits, in which processors may differ, so that the speech is the same on every machine.</summary>
    private static double Rounded(double value) => Math.Round(value, 3);
}
