using System.Linq;
using System.Numerics;
using GameEngine;

namespace Tests.Support;

/// <summary>Taps and drags through the engine's real input path, so objects that are covered or disabled do not react.</summary>
public sealed class PointerDriver(EndToEndTestBase test)
{
    private const int MostSettlingChecks = 20;
    private const float SettledPixels = 2;

    /// <summary>The screen position of a point in the world, seen by the main camera unless another is passed.</summary>
    public static Vector2 PlaceOf(Vector3 point, Camera? camera = null)
    {
        var place = (camera ?? Camera.Main!).WorldToScreen(point);
        return new Vector2(place.X, place.Y);
    }

    /// <summary>The screen position of the centre of a UI element, or of an object's collider.</summary>
    public static Vector2 PlaceOf(SceneObject thing, Camera? camera = null)
    {
        if (thing.Get<UiRect>() is not { Canvas: { } canvas } rect)
            return PlaceOf(thing.GetBelow<Collider>().FirstOrDefault()?.Bounds.Centre ?? thing.Transform.Position, camera);
        var middle = thing.Transform.PointToWorld(new Vector3(rect.Rect.Centre, 0));
        return (camera ?? canvas.ViewCamera) is { } seenBy ? PlaceOf(middle, seenBy) : new Vector2(middle.X, middle.Y);
    }

    /// <summary>Waits up to two seconds for an object to stop moving, and taps it.</summary>
    public void Tap(SceneObject thing, Camera? camera = null)
    {
        var place = new Vector2(float.MaxValue);
        for (var check = 0; check < MostSettlingChecks; check++)
        {
            var previous = place;
            place = PlaceOf(thing, camera);
            if (Vector2.Distance(previous, place) <= SettledPixels)
                break;
            test.Wait(0.1f);
        }

        Tap(place);
    }

    public void Tap(Vector2 place)
    {
        InputFeed.Move(place);
        test.Frames();
        InputFeed.Press();
        test.Frames(2);
        InputFeed.Release();
        test.Frames(2);
    }

    public void Drag(Vector2 from, Vector2 to, int steps = 12)
    {
        InputFeed.Drag(from, to, steps);
        test.Frames(steps + 4);
    }
}
