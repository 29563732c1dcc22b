using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Tests.Support;

// The eyes and the finger of whoever plays. Taps take the road of real ones: what is covered or switched off does not hear them.
public abstract partial class EndToEndTestBase
{
    /// <summary>The active components of a kind, in all scenes.</summary>
    protected static List<T> All<T>() where T : Component
    {
        var roots = Scenes.Loaded.SelectMany(static scene => scene.Roots);
        return [.. roots.SelectMany(static root => root.GetBelow<T>()).Where(static part => part.SceneObject.ActiveInScene)];
    }

    /// <summary>The active objects whose path ends so: "Footer/Okay". That an object is a copy does not count for its name.</summary>
    protected static List<SceneObject> All(string path)
    {
        var names = path.Split('/');
        return [.. All<Transform>().Where(place => EndsWith(place, names)).Select(static place => place.SceneObject)];
    }

    /// <summary>Whether a text on the screen holds these words.</summary>
    protected static bool Shows(string words) => All<RichText>().Exists(text => text.Text.Contains(words, StringComparison.Ordinal));

    /// <summary>Where on the screen a point of the world is seen; by the main camera unless another is given.</summary>
    protected static Vector2 PlaceOf(Vector3 point, Camera? camera = null)
    {
        var place = (camera ?? Camera.Main!).WorldToScreen(point);
        return new Vector2(place.X, place.Y);
    }

    /// <summary>Where on the screen the middle of an element, or of a thing's collider, is seen.</summary>
    protected static Vector2 PlaceOf(SceneObject thing, Camera? camera = null)
    {
        if (thing.Get<UiRect>() is not { Canvas: { } canvas } rect)
            return PlaceOf(thing.GetBelow<Collider>().FirstOrDefault()?.Bounds.Centre ?? thing.Transform.Position, camera);
        var middle = thing.Transform.PointToWorld(new Vector3(rect.Rect.Centre, 0));
        return (camera ?? canvas.ViewCamera) is { } seenBy ? PlaceOf(middle, seenBy) : new Vector2(middle.X, middle.Y);
    }

    /// <summary>Waits for an object to be there. Of several it takes the last, which is usually in front.</summary>
    protected SceneObject Find(string path)
    {
        Until(() => All(path).Count > 0, what: $"an object \"{path}\"");
        return All(path)[^1];
    }

    /// <summary>Waits for an object to be there and to stand still, and taps it.</summary>
    protected void Tap(string path) => Tap(Find(path));

    /// <summary>Waits for a text to be there, and taps it.</summary>
    protected void TapText(string words)
    {
        Until(() => All<RichText>().Exists(text => text.Text == words), what: $"a text \"{words}\"");
        Tap(All<RichText>().FindLast(text => text.Text == words)!.SceneObject);
    }

    protected void Tap(SceneObject thing, Camera? camera = null)
    {
        var before = new Vector2(float.MaxValue);
        for (var tries = 0; tries < 20 && Vector2.Distance(before, before = PlaceOf(thing, camera)) > 2; tries++)
            Wait(0.1f);
        Tap(before);
    }

    protected void Tap(Vector2 place)
    {
        InputFeed.Move(place);
        Frames();
        InputFeed.Press();
        Frames(2);
        InputFeed.Release();
        Frames(2);
    }

    protected void Drag(Vector2 from, Vector2 to, int steps = 12)
    {
        InputFeed.Drag(from, to, steps);
        Frames(steps + 4);
    }

    private static bool EndsWith(Transform? place, string[] names)
    {
        for (var i = names.Length - 1; i >= 0; i--, place = place.Parent)
        {
            if (place == null || place.SceneObject.Name != names[i] && place.SceneObject.Name != names[i] + "(Clone)")
                return false;
        }

        return true;
    }
}
