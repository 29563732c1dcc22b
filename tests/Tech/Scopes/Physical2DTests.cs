/*
 * Drives cards made from one template with simulated input and collisions, and compares the events
 * they receive. The cards write short names into the shared _events list; the frame-by-frame tests
 * empty it around each frame, so they can tell in which frame an event came. CreateCard must load
 * a card over several frames before it instantiates it, and the constructor stores the template
 * before that. Further tests cover sorting orders, layers, lookup by collider and movement.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class Physical2DTests : HostTestBase
{
    private readonly List<string> _events = [];
    private readonly EmptyScope _scope;

    public Physical2DTests()
    {
        _scope = new EmptyScope();
        ContentPack.Put<ObjectTemplate>("Cards/Card", """
            {
              "name": "Card", "components": [ { "type": "SpriteRenderer", "sortingOrder": 5 }, { "type": "BoxCollider2D" } ],
              "children": [
                { "name": "A", "components": [ { "type": "SpriteRenderer", "sortingOrder": 9 } ],
                  "children": [ { "name": "A1", "components": [ { "type": "WorldText" } ] } ] },
                { "name": "B", "components": [ { "type": "SpriteRenderer" } ] }
              ]
            }
            """);
        Frames(2);
    }

    /// <param name="pointer">The pointer's place and actions in each frame of 20 ms.</param>
    /// <param name="expected">The events that the card receives in each frame.</param>
    [Theory]
    [InlineData("over|over down|over up", "enter|down|up anywhere")]
    [InlineData("over|over down|away|away|away up|away", "enter|down||exit|anywhere|")]
    [InlineData("over|over|away|away|away|away|away|away|over", "enter||||exit|||exit|enter")]
    [InlineData("over down|delete|away up", "down|anywhere|")]
    [InlineData("away down|over|over up", "|enter|up")]
    [InlineData("over|stop listening|away|away|away|away", "enter|||||")]
    public void Physical2DReceivesPointerEvents(string pointer, string expected)
    {
        var card = CreateCard();
        card.ListenForCollisions = true;
        // Switching it on again must not add a second listener.
        card.ListenForCollisions = true;
        var listener = Assert.Single(card.SceneObject.GetAll<PhysicalCollisionListener2D>());
        var isOver = false;
        // This service plays the part of the raycast: it calls the listener only in frames with
        // the pointer over the card. The test does not tell the listener that the pointer has
        // left, so an exit comes some frames after the last call.
        new Service().Tick += () =>
        {
            if (!isOver)
                return;
            // A click takes the place of the hover in its frame, so "over down" in the first frame
            // gives "down" without "enter".
            if (VelmontInput.GetMouseButtonDown(0))
                listener.OnClickDown();
            else if (VelmontInput.GetMouseButtonUp(0))
                listener.OnClickUp();
            else
                listener.OnMouseHover();
        };

        var frames = new List<string>();
        foreach (var frame in pointer.Split('|'))
        {
            isOver = frame.StartsWith("over", StringComparison.Ordinal);
            if (frame.EndsWith("down", StringComparison.Ordinal))
                InputFeed.Press();
            // A release reaches a card as "up" if the pointer is over it, and as "anywhere" if the
            // press began on it, wherever the pointer is by then. Deleting a pressed card reports
            // "anywhere" at once.
            if (frame.EndsWith("up", StringComparison.Ordinal))
                InputFeed.Release();
            if (frame == "delete")
                card.Delete();
            // Once it stops listening the card gets no exit, although the pointer leaves.
            if (frame == "stop listening")
                card.ListenForCollisions = false;
            Frames(1, 0.02f);
            frames.Add(string.Join(' ', _events));
            _events.Clear();
        }

        Assert.Equal(expected, string.Join('|', frames));
    }

    [Fact]
    public void Physical2DStaysHoveredWhileFramesAreSlow()
    {
        var card = CreateCard();
        card.ListenForCollisions = true;
        var listener = Assert.Single(card.SceneObject.GetAll<PhysicalCollisionListener2D>());
        for (var frame = 0; frame < 5; frame++)
        {
            listener.OnMouseHover();
            Frames(1, 0.1f);
        }

        Assert.Equal(["enter"], _events);
        // One frame of 100 ms without a call is enough for the exit, while the five with a call
        // cause none, slow as they are.
        Frames(1, 0.1f);
        Assert.Equal(["enter", "exit"], _events);
    }

    /// <param name="positions">The second card's x in each frame.</param>
    /// <param name="expected">The events that the first card receives in each frame.</param>
    [Theory]
    [InlineData(0, "3|0.9|0.5|1.1|1.1", "|enter2|stay2|exit2|")]
    // A tilted card is wider.
    [InlineData(45, "1.3|1.1|0.9", "|enter2|stay2")]
    public void Physical2DReceivesTriggerEventsOfOthers(float tilt, string positions, string expected)
    {
        var first = CreateCard();
        var second = CreateCard();
        first.ListenForCollisions = true;
        // Only the first card listens, so the list holds no events of the second.
        first.Colliders![0].IsTrigger = true;
        second.SetRotation(tilt);
        var frames = new List<string>();
        foreach (var x in positions.Split('|'))
        {
            // Boxes 1 wide touch below a distance of 1. Tilted by 45 degrees, the second reaches
            // 0.71 from its centre, so 1.1 is a touch and 1.3 is not. The z of 7 makes no
            // difference in 2D.
            second.SetPosition(new Vector3(float.Parse(x, CultureInfo.InvariantCulture), 0, 7));
            _events.Clear();
            Frames(1, 0.02f);
            frames.Add(string.Join(' ', _events));
        }

        Assert.Equal(expected, string.Join('|', frames));
    }

    [Fact]
    public void Physical2DIsSortedTogetherWithItsChildren()
    {
        var first = CreateCard();
        var second = CreateCard();
        // The template's orders 5 and 9 are replaced by a row of numbers from 0, in which the last
        // two are equal.
        Assert.Equal([0, 1, 2, 2], Orders(first));

        // Each move shifts the whole block past the outermost order in use: above 2 it starts at
        // 3, below 0 it ends at -1, and below -3 it ends at -4.
        second.BringToFront();
        Assert.Equal([3, 4, 5, 5], Orders(second));
        second.SendToBack();
        Assert.Equal([-3, -2, -1, -1], Orders(second));
        first.SendBehindOf(second);
        Assert.Equal([-6, -5, -4, -4], Orders(first));
        // The highest layer stays 5 although the second card has left it.
        Assert.Equal(5, Physical2DExtensions.HighestLayer);
        Assert.Equal(-6, Physical2DExtensions.LowestLayer);
    }

    [Fact]
    public void Physical2DIsInTheInteractLayerWithAllItsParts() =>
        Assert.All(CreateCard().SceneObject.GetBelow<Transform>(), static part => Assert.Equal(Physical2D.InteractLayer, part.SceneObject.Layer));

    [Fact]
    public void ObjectWithoutRenderersHasExtremeSortingOrders()
    {
        // An object without renderers must not win a comparison of highest or lowest orders.
        Assert.Equal(int.MinValue, new SceneObject().GetHighestSortingOrder());
        Assert.Equal(int.MaxValue, new SceneObject().GetLowestSortingOrder());
    }

    [Fact]
    public void Physical2DIsFoundByItsColliderUntilItIsDeleted()
    {
        var card = CreateCard();
        var collider = Assert.Single(card.Colliders!);
        Assert.Same(card, Scope.GetPhysical(collider));
        card.Delete();
        Assert.False(card.SceneObject.Exists());
        Assert.Null(Scope.GetPhysical(collider));
    }

    [Fact]
    public void Physical2DMovesUntilItIsStoppedAndRotatesToItsTarget()
    {
        var card = CreateCard();
        var movement = card.LerpPosition(new Vector3(10, 0, 0), 1);
        Frames(5, 0.1f);
        var x = card.Position.X;
        Assert.InRange(x, 5, 9.9f);
        // Deleting the movement stops the card where it is; the next second would otherwise bring
        // it to 10.
        movement.Delete();
        Frames(10, 0.1f);
        Assert.Equal(x, card.Position.X);
        card.LerpPosition(new Vector3(10, 2, 0), 0.3f);
        Frames(5, 0.1f);
        Assert.Equal(new Vector3(10, 2, 0), card.Position);
        // LerpPosition runs by itself, but LerpRotation has to be run by a coroutine.
        card.NewCoroutine(() => card.LerpRotation(90, 0.3f));
        Frames(5, 0.1f);
        Assert.Equal(90, card.Transform.Euler.Z, 0.01f);
    }

    private static IEnumerable<int> Orders(Card card) =>
        card.SceneObject.GetBelow<Renderer>().Select(static renderer => renderer.SortingOrder);

    private Card CreateCard()
    {
        var card = new Card(_scope, _events);
        _ = new Coroutine(card.Load);
        Frames(5);
        card.Instantiate();
        return card;
    }

    private sealed class Card(Scope scope, List<string> events) : Physical2D(scope)
    {
        public override object? PrefabKey => "Cards/Card";

        /// <summary>
        /// A collider without a Physical2D is written as "nobody", which would make the comparison
        /// with the expected events fail.
        /// </summary>
        public override void OnTriggerEnter2D(Physical2D? otherPhysical) => events.Add(otherPhysical == null ? "nobody" : "enter2");

        public override void OnTriggerStay2D(Physical2D? otherPhysical) => events.Add("stay2");

        public override void OnTriggerExit2D(Physical2D? otherPhysical) => events.Add("exit2");

        public override void OnMouseDown() => events.Add("down");

        public override void OnMouseUp() => events.Add("up");

        public override void OnMouseEnter() => events.Add("enter");

        public override void OnMouseExit() => events.Add("exit");

        public override void OnMouseUpIgnoringRaycast() => events.Add("anywhere");
    }
}
