using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tests.Support;

namespace Tests.Widgets;

/// <summary>Base of tests of widgets: puts templates on the canvas and touches them like a finger.</summary>
public abstract class WidgetTest : HostTestBase
{
    private int _made;

    protected WidgetTest()
    {
        new SceneObject("EventSystem").Add<UiDispatcher>();
        InputFeed.Exclusive = true;
    }

    /// <summary>Makes an object from the JSON of a template, in the middle of the canvas, and lets it begin.</summary>
    protected SceneObject Make(string template)
    {
        var path = "Widgets/" + _made++;
        ContentPack.Put<ObjectTemplate>(path, template);
        var thing = ContentPack.Load<ObjectTemplate>(path)!.Instantiate();
        thing.Transform.SetParent(GameCanvas.CanvasRectTransform.Transform, keepWorld: false);
        Frames(2);
        return thing;
    }

    protected static Vector2 PlaceOf(SceneObject thing, float right = 0, float up = 0)
    {
        var place = GameCanvas.CanvasCamera.WorldToScreen(thing.Transform.PointToWorld(new Vector3(right, up, 0)));
        return new Vector2(place.X, place.Y);
    }

    /// <summary>Puts the finger down and leaves it there for some frames.</summary>
    protected void Press(SceneObject thing, int frames = 1, int button = 0)
    {
        InputFeed.Move(PlaceOf(thing));
        InputFeed.Press(button);
        Frames(frames);
    }

    protected void Release(int frames = 1, int button = 0)
    {
        InputFeed.Release(button);
        Frames(frames);
    }

    protected void Tap(SceneObject thing)
    {
        Press(thing);
        Release(2);
    }
}
