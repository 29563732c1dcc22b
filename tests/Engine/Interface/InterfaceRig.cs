using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Tests.Interface;

/// <summary>Adds a canvas of 1152 x 784 with its camera and a dispatcher to a host, and drives them.</summary>
internal sealed class InterfaceRig
{
    /// <summary>The button goes down in the first frame, and up in the second.</summary>
    private const int FramesOfTap = 2;

    private readonly EngineHost _host;

    public InterfaceRig(EngineHost host)
    {
        _host = host;
        Camera = new SceneObject("CanvasCamera").Add<Camera>();
        Camera.Transform.Position = new Vector3(0, -5000, 0);
        Camera.Orthographic = true;
        Camera.Size = 55;
        Canvas = new SceneObject("Canvas").Add<UiCanvas>();
        Canvas.Camera = Camera;
        Canvas.Mode = UiCanvasMode.Camera;
        Canvas.SceneObject.Add<UiRayCaster>();
        Dispatcher = new SceneObject("EventSystem").Add<UiDispatcher>();
        InputFeed.Exclusive = true;
    }

    public Camera Camera { get; }

    public UiCanvas Canvas { get; }

    public UiDispatcher Dispatcher { get; }

    /// <summary>The recorded events, such as "button.down" from the elements of <see cref="AddListener"/>.</summary>
    public List<string> Events { get; } = [];

    /// <summary>Adds an element with its lower left corner at a point of its parent.</summary>
    public T Add<T>(string name, float x, float y, float width, float height, Transform? parent = null) where T : Component, new()
    {
        var element = new SceneObject(name);
        var rect = element.Add<UiRect>();
        element.Transform.SetParent(parent ?? Canvas.Transform, keepWorld: false);
        rect.Size = new Vector2(width, height);
        rect.CornerPosition = new Vector2(x, y);
        return element.Add<T>();
    }

    /// <summary>Adds an element that records the pointer events it receives.</summary>
    public SceneObject AddListener(string name, float x, float y, float width, float height, Transform? parent = null)
    {
        var element = Add<UiImage>(name, x, y, width, height, parent).SceneObject;
        element.Add<Listener>().Events = Events;
        return element;
    }

    public void Tap(float x, float y)
    {
        InputFeed.Tap(new Vector2(x, y));
        for (var frame = 0; frame < FramesOfTap; frame++)
            _host.Step();
    }

    /// <summary>Returns and clears the recorded events.</summary>
    public string TakeEvents()
    {
        var text = string.Join(" ", Events);
        Events.Clear();
        return text;
    }

    private sealed class Listener : ScriptComponent, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
    {
        public List<string> Events { get; set; } = [];

        public void OnPointerEnter(PointerEvent pointer) => Events.Add(Name + ".enter");

        public void OnPointerExit(PointerEvent pointer) => Events.Add(Name + ".exit");

        public void OnPointerDown(PointerEvent pointer) => Events.Add(Name + ".down");

        public void OnPointerUp(PointerEvent pointer) => Events.Add(Name + ".up");

        public void OnPointerClick(PointerEvent pointer) => Events.Add(Name + ".click");
    }
}
