using System.Collections.Generic;

namespace WrenfoldTools.Bench;

/// <summary>Everything that one tour has measured.</summary>
public sealed class TourResult
{
    public List<ViewResult> Views { get; init; } = [];

    /// <summary>The durations of the loading screens that a user sits through.</summary>
    public List<double> WaitSeconds { get; init; } = [];

    /// <summary>The time from the start of the process to the first frame that shows a screen.</summary>
    public double FirstPictureSeconds { get; set; }

    /// <summary>The longest frame outside loading screens and transitions.</summary>
    public double LongestFrameMilliseconds { get; set; }

    public string LongestFramePlace { get; set; } = "";

    public double PeakMegabytes { get; set; }
}
