using System;
using GameEngine;

namespace Gallery;

/// <summary>Says once what the picture costs to draw, beside what a view may cost.</summary>
internal sealed class Meter : ScriptComponent
{
    private int _frames;

    protected override void EachFrame()
    {
        // On the way to a picture, most frames draw nothing.
        if (++_frames < 20 || FrameStats.Triangles == 0)
            return;
        Console.Error.WriteLine($"{FrameStats.Triangles} of 40000 triangles, {FrameStats.Draws} of 200 draws");
        Enabled = false;
    }
}
