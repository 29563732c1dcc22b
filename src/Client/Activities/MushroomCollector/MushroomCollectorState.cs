namespace Client.Activities.MushroomCollector;

/// <summary>How one collector is doing.</summary>
public sealed class MushroomCollectorState
{
    /// <summary>The points of this run.</summary>
    public int MushroomCount { get; set; }

    /// <summary>The milliseconds that it still has to sit there, dazed.</summary>
    public float KnockDownTime { get; set; }

    /// <summary>The bed that a classmate has chosen in this round.</summary>
    public int SelectedIndex { get; set; }
}
