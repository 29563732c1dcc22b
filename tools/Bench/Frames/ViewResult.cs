namespace WrenfoldTools.Bench;

/// <summary>The measurements of one view of a tour. All values are medians, unless described otherwise.</summary>
/// <param name="SlowMilliseconds">The 99th percentile of the frame time.</param>
/// <param name="OwnMilliseconds">The part of a frame that is spent outside the graphics device.</param>
/// <param name="ProcessorMilliseconds">The mean processor time of a frame on all threads, which a busy machine distorts less than wall time.</param>
public sealed record ViewResult(
    string Name,
    ViewKind Kind,
    double MedianMilliseconds,
    double SlowMilliseconds,
    double OwnMilliseconds,
    double ProcessorMilliseconds,
    long GarbageBytes,
    int Draws,
    int Triangles);
