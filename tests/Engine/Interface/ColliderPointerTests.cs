using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Interface;

public sealed class ColliderPointerTests : IDisposable
{
    private static readonly Vector2 Middle = new(576, 392);

    private readonly InterfaceRig _rig = new();
    private readonly Camera _camera = new SceneObject("Camera").Add<Camera>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void TheNearestBodyHearsThePointerBehindTheInterface()
    {
        _rig.Add<UiImage>("panel", 0, 0, 1152, 784);
        AddBox("far", 10);
        var near = AddBox("near", 5);
        Move(new Vector2(5, 5));
        Move(Middle);
        Tap(Middle);
        Assert.Equal("near.enter near.down", _rig.TakeHeard());
        near.Active = false;
        Tap(Middle);
        Assert.Equal("far.enter far.down", _rig.TakeHeard());
        Move(new Vector2(5, 5));
        Assert.Equal("far.exit", _rig.TakeHeard());
    }

    [Fact]
    public void LayersOutsideTheMasksOfTheCameraDoNotExist()
    {
        AddBox("near", 5).Layer = 9;
        AddBox("far", 10).Layer = 10;
        _camera.EventMask = 1 << 10;
        Tap(Middle);
        Assert.Equal("far.enter far.down", _rig.TakeHeard());
        _camera.Enabled = false;
        Tap(Middle);
        Assert.Equal("far.exit", _rig.TakeHeard());
    }

    [Fact]
    public void AmongCardsTheSortingOrderDecides()
    {
        AddCard("low", 3, order: 1);
        AddCard("high", 6, order: 2);
        AddCard("behind the camera", -1, order: 3);
        Tap(Middle);
        Assert.Equal("high.enter high.down", _rig.TakeHeard());
    }

    private SceneObject AddBox(string name, float distance)
    {
        var box = Add(name, distance);
        box.Add<BoxCollider>();
        return box;
    }

    private void AddCard(string name, float distance, int order)
    {
        var card = Add(name, distance);
        card.Add<BoxCollider2D>();
        card.Add<SpriteRenderer>().SortingOrder = order;
    }

    private SceneObject Add(string name, float distance)
    {
        var thing = new SceneObject(name);
        thing.Transform.Position = new Vector3(0, 0, distance);
        thing.Add<Listener>().Heard = _rig.Heard;
        return thing;
    }

    private void Move(Vector2 point)
    {
        InputFeed.Move(point);
        _rig.Step();
    }

    private void Tap(Vector2 point)
    {
        InputFeed.Tap(point);
        _rig.Step(3);
    }

    private sealed class Listener : ScriptComponent, IColliderPointer
    {
        public List<string> Heard { get; set; } = [];

        public void OnColliderDown() => Heard.Add(Name + ".down");

        public void OnColliderEnter() => Heard.Add(Name + ".enter");

        public void OnColliderExit() => Heard.Add(Name + ".exit");
    }
}
