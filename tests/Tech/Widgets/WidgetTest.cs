using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tests.Support;

namespace Tests.Widgets;

/// <summary>Base of widget tests: creates widgets on the canvas from templates, and operates them with the pointer.</summary>
public abstract class WidgetTest : HostTestBase
{
    private readonly List<string> _events = [];
    private int _widgetCount;

    protected WidgetTest()
    {
        new SceneObject("EventSystem").Add<UiDispatcher>();
        InputFeed.Exclusive = true;
    }

    /// <summary>Instantiates the JSON of a template in the centre of the canvas, and runs its first frames.</summary>
    protected SceneObject CreateWidget(string template)
    {
        var path = "Widgets/" + _widgetCount++;
        ContentPack.Put<ObjectTemplate>(path, template);
        var widget = ContentPack.Load<ObjectTemplate>(path)!.Instantiate();
        widget.Transform.SetParent(GameCanvas.CanvasRectTransform.Transform, keepWorld: false);
        Frames(2);
        return widget;
    }

    /// <summary>Returns the screen position of a point relative to the pivot of a widget.</summary>
    protected static Vector2 ScreenPositionOf(SceneObject widget, float right = 0, float up = 0)
    {
        var position = GameCanvas.CanvasCamera.WorldToScreen(widget.Transform.PointToWorld(new Vector3(right, up, 0)));
        return new Vector2(position.X, position.Y);
    }

    /// <summary>Presses a mouse button on the pivot of a widget, and runs some frames. The button stays down until <see cref="Release"/>.</summary>
    protected void Press(SceneObject widget, int frames = 1, int button = 0)
    {
        InputFeed.Move(ScreenPositionOf(widget));
        InputFeed.Press(button);
        Frames(frames);
    }

    protected void Release(int frames = 1, int button = 0)
    {
        InputFeed.Release(button);
        Frames(frames);
    }

    protected void Tap(SceneObject widget)
    {
        Press(widget);
        Release(2);
    }

    protected void Record(string name) => _events.Add(name);

    /// <summary>Returns and clears the recorded events.</summary>
    protected string TakeEvents()
    {
        var events = string.Join(" ", _events);
        _events.Clear();
        return events;
    }
}
