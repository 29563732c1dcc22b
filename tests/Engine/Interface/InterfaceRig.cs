using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Tests.Interface;

/// <summary>A host without a window, with a canvas of 1152 x 784 before its camera and one dispatcher.</summary>
internal sealed class InterfaceRig : IDisposable
{
    private readonly EngineHost _host = new(new EngineOptions());

    public InterfaceRig()
    {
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

    /// <summary>What the elements of <see cref="AddListener"/> have heard.</summary>
    public List<string> Heard { get; } = [];

    public void Dispose() => _host.Dispose();

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            _host.Step();
    }

    /// <summary>Adds a block with its lower left corner at a point of its parent.</summary>
    public T Add<T>(string name, float x, float y, float width, float height, Transform? parent = null) where T : Component, new()
    {
        var thing = new SceneObject(name);
        var rect = thing.Add<UiRect>();
        thing.Transform.SetParent(parent ?? Canvas.Transform, keepWorld: false);
        rect.Size = new Vector2(width, height);
        rect.CornerPosition = new Vector2(x, y);
        return thing.Add<T>();
    }

    /// <summary>Adds a block that writes down what the pointer does to it.</summary>
    public SceneObject AddListener(string name, float x, float y, float width, float height, Transform? parent = null)
    {
        var thing = Add<UiImage>(name, x, y, width, height, parent).SceneObject;
        thing.Add<Listener>().Heard = Heard;
        return thing;
    }

    public string TakeHeard()
    {
        var text = string.Join(" ", Heard);
        Heard.Clear();
        return text;
    }

    private sealed class Listener : ScriptComponent, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
    {
        public List<string> Heard { get; set; } = [];

        public void OnPointerEnter(PointerEvent pointer) => Heard.Add(Name + ".enter");

        public void OnPointerExit(PointerEvent pointer) => Heard.Add(Name + ".exit");

        public void OnPointerDown(PointerEvent pointer) => Heard.Add(Name + ".down");

        public void OnPointerUp(PointerEvent pointer) => Heard.Add(Name + ".up");

        public void OnPointerClick(PointerEvent pointer) => Heard.Add(Name + ".click");
    }
}
