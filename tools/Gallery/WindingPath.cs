/*
 * Sets up a curve with a line renderer and seven starred stops, then lets a coroutine fill the
 * line from stop to stop, over and over. Build has to finish the setup first, because Walk changes
 * the curve as soon as it runs.
 */
using System.Collections;
using System.Numerics;
using Client.EntrySequence;
using GameEngine;
using Tech.Flow;

namespace Gallery;

/// <summary>The winding path of a learning journey, with a stop for each page. Its filled part grows from stop to stop.</summary>
public sealed class WindingPath : GalleryScene
{
    private const int Stops = 7;

    /// <summary>
    /// Each step takes 0.5 + 0.8 = 1.3 seconds, so after 5 seconds three steps are done and the
    /// fourth is partly drawn.
    /// </summary>
    public override float ShotAfter => 5;

    public override void Build()
    {
        var stage = new InterfaceStage("#9BDB76");
        SetupApplicationSequence.HookIntoFrames();
        var sceneObject = new SceneObject("Path");
        sceneObject.Transform.SetParent(stage.Canvas.Transform, keepWorld: false);
        var curve = sceneObject.Add<CurveCreator>();
        curve.UiRect.Size = new Vector2(940, 320);
        var line = sceneObject.Add<LineRenderer>();
        line.SharedMaterial = new Material(Shader.Find("LineShader")!);
        line.CornerVertices = 8;
        line.CapVertices = 8;
        curve.NumPoints = 5;
        curve.SmoothnessFactor = 0.45f;
        curve.LineWidth = 4;
        curve.LineColor = Color.FromHex("#FFF1D6");
        curve.SecondaryLineColor = Color.FromHex("#FFC83D");
        line.EndWidth = 4;
        var content = stage.Add<UiRect>("Content", 0, 0, 0, 0, sceneObject.Transform);
        for (var i = 0; i < Stops; i++)
        {
            // Stops are all added at 0, 0, so their places along the path do not come from these
            // coordinates.
            var stop = stage.AddImage("Stop", 0, 0, 92, 92, ContentPack.Load<Sprite>("Looks/Round"), content.Transform);
            stop.Color = Color.FromHex("#9A7BE8");
            stage.AddImage("Star", 0, 4, 50, 50, ContentPack.Load<Sprite>("Looks/Signs/Star"), stop.Transform);
        }

        _ = new Coroutine(() => Walk(curve));
    }

    private static IEnumerator Walk(CurveCreator curve)
    {
        // Leaves the new components a frame before the curve is used.
        yield return null;
        while (true)
        {
            curve.SetGradientPosition(0);
            // Starts at 1 because seven stops have six stretches between them; the fill is already
            // at the first stop.
            for (var i = 1; i < Stops; i++)
                yield return curve.DoLine(i, finishOffset: 0.01f, initialDelay: 0.5f, duration: 0.8f);
            yield return 1f;
        }
    }
}
