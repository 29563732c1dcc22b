namespace GameEngine;

/// <summary>What the last finished frame has cost.</summary>
public static class FrameFigures
{
    public static int Draws { get; internal set; }

    public static int Triangles { get; internal set; }

    /// <summary>Copies of whole pictures.</summary>
    public static int Copies { get; internal set; }

    /// <summary>Milliseconds of looking for what is seen and putting it in order.</summary>
    public static double CollectMilliseconds { get; internal set; }

    /// <summary>Milliseconds of handing it to the graphics card.</summary>
    public static double SubmitMilliseconds { get; internal set; }
}
