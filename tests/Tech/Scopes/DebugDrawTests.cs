/*
 * Counts the lines that DebugDraw sends to a recording device, frame by frame, to check when they
 * appear and disappear. CountLines runs a frame itself, so each call also moves time on, and the
 * order of the assertions matters.
 */
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine.DebugDrawing;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class DebugDrawTests : EngineTest
{
    private readonly RecordingDevice _device;

    public DebugDrawTests() => _device = (RecordingDevice)DrawingModule.Current.Device;

    [Fact]
    public void DebugDrawIgnoresShapesUntilABehaviourIsAttached()
    {
        // Even a line without a time limit is dropped, not kept for the behaviour attached
        // afterwards.
        DrawLine(lifeTimeSeconds: DebugDrawData.NoLimit);
        Attach();
        Assert.Equal(0, CountLines());
    }

    [Fact]
    public void DebugDrawShowsLinesForAFrameForTheirLifetimeOrUntilFlushed()
    {
        Attach();
        DebugDraw.DrawLine(-Vector3.One, Vector3.One, showInGameView: true);
        DrawLine(lifeTimeSeconds: 2);
        DrawLine(lifeTimeSeconds: DebugDrawData.NoLimit);
        // This frame shows all three lines. The first has no lifetime and is gone in the next
        // frame; the second outlives that one but not the 3 seconds of steps after it; the last
        // stays until Flush.
        Assert.Equal(3, CountLines());
        Assert.Equal(2, CountLines());
        Step(30, 0.1f);
        Assert.Equal(1, CountLines());
        DebugDraw.Flush();
        Assert.Equal(0, CountLines());
    }

    private static void DrawLine(float lifeTimeSeconds) => DebugDraw.DrawLine(-Vector3.One, Vector3.One, lifeTimeSeconds, showInGameView: true);

    private static void Attach()
    {
        var camera = new SceneObject("Eye").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        DebugDraw.Attach(camera.SceneObject.Add<DebugDrawBehaviour>());
    }

    /// <summary>Runs a frame, and returns the number of lines in it.</summary>
    private int CountLines()
    {
        _device.IsRecording = true;
        // Draws of earlier frames would otherwise be counted again.
        _device.Draws.Clear();
        Step();
        // The count relies on each line reaching the device as one draw of triangles, with nothing
        // else in the scene drawn that way.
        return _device.Draws.Count(static draw => draw.Geometry == "triangles");
    }
}
