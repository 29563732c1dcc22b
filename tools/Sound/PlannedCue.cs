using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>What sounds in a part: one sound, or one of several by the values of parameters.</summary>
/// <remarks>A sound is the name of an effect, perhaps with half tones behind it ("coin +4"), or a speaker and words ("boy: Yummy!").</remarks>
public sealed record PlannedCue
{
    public IReadOnlyList<int> Pick { get; init; } = [];

    public int Layer { get; init; } = -1;

    public IReadOnlyList<(float[] Values, string Sound)> Choices { get; init; } = [];
}
