using System;
using GameEngine;

namespace Gallery;

/// <summary>Says once what the picture costs to draw, beside what a view may cost.</summary>
internal sealed class Meter : ScriptComponent
{
    private int _frames;

    protected override void EachFrame()
    {
        if (++_frames is 5 or 100)
            Console.Error.WriteLine($"{FrameFigures.Triangles} of 40000 triangles, {FrameFigures.Draws} of 200 draws");
    }
}
