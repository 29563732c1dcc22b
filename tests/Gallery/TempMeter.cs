/*
 * Reports speed and drawing costs about once a second, dividing the frames counted by the time
 * really passed, so 90 frames in 1.5 seconds read as 60.0.
 */
using System;
using System.Diagnostics;
using GameEngine;
namespace Gallery;
internal sealed class TempMeter : ScriptComponent
{
    private readonly Stopwatch _w = Stopwatch.StartNew(); private int _n;
    protected override void EachFrame()
    {
        _n++;
        if (_w.Elapsed.TotalSeconds < 1) return;
        Console.Error.WriteLine($"{_n / _w.Elapsed.TotalSeconds:0.0} fps, {FrameFigures.Draws} draws, {FrameFigures.Triangles} triangles, collect {FrameFigures.CollectMilliseconds:0.00} submit {FrameFigures.SubmitMilliseconds:0.00}");
        _n = 0; _w.Restart();
    }
}
