using System;
using System.Collections.Generic;
using System.Diagnostics;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>Submits drawing to the threads of a software renderer, and keeps the renderer's fences until no thread uses them any more.</summary>
/// <remarks>
/// Mesa's software renderer frees a fence as soon as the last thread has counted itself as finished, although that thread must still unlock the
/// fence. If the system pauses the thread in between, it then writes into freed memory, and the program crashes later at some other place. The
/// sync objects here keep the fences alive. They are never asked for their status, because Mesa would then release the fence.
/// </remarks>
/// <param name="gl">The OpenGL context.</param>
/// <param name="isSoftware">Whether a software renderer draws. Graphics cards need none of this.</param>
internal sealed class GlFences(GL gl, bool isSoftware)
{
    /// <summary>The number of finished frames whose fences are kept.</summary>
    /// <remarks>
    /// Presenting a frame waits until it is drawn. The threads draw in order, so all of them have then left the fences of the frame before it.
    /// </remarks>
    private const int KeptFrames = 2;

    /// <summary>The shortest time for which fences are kept. Frames that are not presented, as while loading, do not wait for the threads.</summary>
    private static readonly TimeSpan MinKeptTime = TimeSpan.FromSeconds(1);

    private readonly Queue<(nint Sync, int Frame, long SubmittedAt)> _kept = new();
    private int _frame;

    /// <summary>Submits the drawing so far to a software renderer.</summary>
    /// <remarks>
    /// Call this before another framebuffer is bound and before a texture is changed. The renderer would otherwise submit the drawing by itself,
    /// without a sync object.
    /// </remarks>
    public void Submit()
    {
        if (isSoftware)
            _kept.Enqueue((gl.FenceSync(SyncCondition.SyncGpuCommandsComplete, SyncBehaviorFlags.None), _frame, Stopwatch.GetTimestamp()));
    }

    /// <summary>Submits the rest of a frame, and releases the fences of earlier ones.</summary>
    public void EndFrame()
    {
        Submit();
        _frame++;
        while (_kept.TryPeek(out var oldest) && oldest.Frame < _frame - KeptFrames && Stopwatch.GetElapsedTime(oldest.SubmittedAt) > MinKeptTime)
            gl.DeleteSync(_kept.Dequeue().Sync);
    }
}
