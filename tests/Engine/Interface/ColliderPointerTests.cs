/*
 * Checks which scene object with a collider receives pointer events when the mouse moves or is
 * tapped. The camera stays at its default place while Add puts objects straight ahead of it, so
 * that all of them compete for the same point, Centre. Their Listener components write into the
 * event list of the rig, and the tests compare what TakeEvents returns and clears.
 */
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class ColliderPointerTests : EngineTest
{
    /// <summary>
    /// Half of the 1152 x 784 canvas, where objects with x and y of 0 appear.
    /// </summary>
    private static readonly Vector2 Centre = new(576, 392);

    private readonly InterfaceRig _rig;
    private readonly Camera _camera;

    public ColliderPointerTests()
    {
        _rig = new InterfaceRig(Host);
        _camera = new SceneObject("Camera").Add<Camera>();
    }

    [Fact]
    public void PointerEventsReachTheNearestColliderEvenBehindTheUi()
    {
        // The panel covers the whole canvas, so the events below prove that it does not block
        // colliders.
        _rig.Add<UiImage>("panel", 0, 0, 1152, 784);
        AddBox("far", 10);
        var near = AddBox("near", 5);
        Move(new Vector2(5, 5));
        Move(Centre);
        _rig.Tap(Centre.X, Centre.Y);
        Assert.Equal("near.enter near.down", _rig.TakeEvents());
        // Hiding the near box makes the far one the next hit, and the hidden box reports no exit.
        near.Active = false;
        _rig.Tap(Centre.X, Centre.Y);
        Assert.Equal("far.enter far.down", _rig.TakeEvents());
        Move(new Vector2(5, 5));
        Assert.Equal("far.exit", _rig.TakeEvents());
    }

    [Fact]
    public void ColliderPointerEventsIgnoreLayersOutsideTheCamerasEventMask()
    {
        AddBox("near", 5).Layer = 9;
        AddBox("far", 10).Layer = 10;
        // Bit 10 alone is set, so the nearer box on layer 9 is passed over and the one on layer 10
        // is hit.
        _camera.EventMask = 1 << 10;
        _rig.Tap(Centre.X, Centre.Y);
        Assert.Equal("far.enter far.down", _rig.TakeEvents());
    }

    [Fact]
    public void ColliderPointerEventsNeedAnEnabledCamera()
    {
        AddBox("box", 5);
        Move(Centre);
        // The box under the pointer gets an exit when its camera is switched off, and the tap adds
        // no down.
        _camera.Enabled = false;
        _rig.Tap(Centre.X, Centre.Y);
        Assert.Equal("box.enter box.exit", _rig.TakeEvents());
    }

    [Fact]
    public void ColliderPointerEventsGoToTheSpriteWithTheHighestSortingOrder()
    {
        // The sprite at distance 6 wins over the one at 3 because its order is 2 and not 1. The
        // highest order, 3, does not help a sprite at z -1.
        AddSprite("low", 3, order: 1);
        AddSprite("high", 6, order: 2);
        AddSprite("behind the camera", -1, order: 3);
        _rig.Tap(Centre.X, Centre.Y);
        Assert.Equal("high.enter high.down", _rig.TakeEvents());
    }

    private SceneObject AddBox(string name, float distance)
    {
        var box = Add(name, distance);
        box.Add<BoxCollider>();
        return box;
    }

    private void AddSprite(string name, float distance, int order)
    {
        var sprite = Add(name, distance);
        sprite.Add<BoxCollider2D>();
        sprite.Add<SpriteRenderer>().SortingOrder = order;
    }

    private SceneObject Add(string name, float distance)
    {
        var sceneObject = new SceneObject(name);
        sceneObject.Transform.Position = new Vector3(0, 0, distance);
        sceneObject.Add<Listener>().Events = _rig.Events;
        return sceneObject;
    }

    private void Move(Vector2 point)
    {
        InputFeed.Move(point);
        // A frame per move lets enter and exit be found before the next move replaces the
        // position.
        Step();
    }

    private sealed class Listener : ScriptComponent, IColliderPointer
    {
        public List<string> Events { get; set; } = [];

        public void OnColliderDown() => Events.Add(Name + ".down");

        public void OnColliderEnter() => Events.Add(Name + ".enter");

        public void OnColliderExit() => Events.Add(Name + ".exit");
    }
}
