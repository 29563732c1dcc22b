using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>A sound in a part of an event, or several sounds of which the values of parameters select one.</summary>
public sealed record PlannedCue
{
    /// <summary>The indices of the parameters that select the sound.</summary>
    public IReadOnlyList<int> PickParameters { get; init; } = [];

    /// <summary>The index of the parameter that controls the volume; -1 for none.</summary>
    public int LayerParameter { get; init; } = -1;

    /// <summary>The sounds in ascending order of their values.</summary>
    public IReadOnlyList<PlannedChoice> Choices { get; init; } = [];
}
