using System;
using GameEngine;

namespace Gallery;

/// <summary>Prints the triangles and draw calls of a scene once, beside the limits for a view.</summary>
internal sealed class Meter : ScriptComponent
{
    /// <summary>The first frames do not show the whole scene, which is still loading.</summary>
    private const int FirstMeasuredFrame = 20;

    // The limits for a view, below which the program runs smoothly on a slow computer.
    private const int MaxTriangles = 40_000;
    private const int MaxDraws = 200;

    private int _frames;

    protected override void EachFrame()
    {
        _frames++;
        // Before a screenshot, most frames are not rendered.
        if (_frames < FirstMeasuredFrame || FrameStats.Triangles == 0)
            return;
        Console.Error.WriteLine($"{FrameStats.Triangles} of {MaxTriangles} triangles, {FrameStats.Draws} of {MaxDraws} draws");
        Enabled = false;
    }
}
