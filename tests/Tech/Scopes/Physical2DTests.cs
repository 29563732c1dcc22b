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
    private readonly List<string> _seen = [];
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

    /// <summary>The pointer in frames of 20 ms, and what the card hears in each.</summary>
    [Theory]
    [InlineData("over|over down|over up", "enter|down|up anywhere")]
    [InlineData("over|over down|away|away|away up|away", "enter|down||exit|anywhere|")]
    [InlineData("over|over|away|away|away|away|away|away|over", "enter||||exit|||exit|enter")]
    [InlineData("over down|delete|away up", "down|anywhere|")]
    [InlineData("away down|over|over up", "|enter|up")]
    [InlineData("over|deaf|away|away|away|away", "enter|||||")]
    public void ACardHearsOfThePointer(string pointer, string heard)
    {
        var card = MakeCard();
        card.ListenForCollisions = true;
        card.ListenForCollisions = true;
        var listener = Assert.Single(card.SceneObject.GetAll<PhysicalCollisionListener2D>());
        var isOver = false;
        new Service().Tick += () =>
        {
            if (!isOver)
                return;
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
            if (frame.EndsWith("up", StringComparison.Ordinal))
                InputFeed.Release();
            if (frame == "delete")
                card.Delete();
            if (frame == "deaf")
                card.ListenForCollisions = false;
            Frames(1, 0.02f);
            frames.Add(string.Join(' ', _seen));
            _seen.Clear();
        }

        Assert.Equal(heard, string.Join('|', frames));
    }

    /// <summary>Where the second card is in each frame, and what the first one hears of it.</summary>
    [Theory]
    [InlineData(0, "3|0.9|0.5|1.1|1.1", "|enter2|stay2|exit2|")]
    // Tilted, it reaches further to the side.
    [InlineData(45, "1.3|1.1|0.9", "|enter2|stay2")]
    public void ACardHearsOfOthersOnItsTrigger(float tilt, string places, string heard)
    {
        var first = MakeCard();
        var second = MakeCard();
        first.ListenForCollisions = true;
        first.Colliders![0].IsTrigger = true;
        second.SetRotation(tilt);
        var frames = new List<string>();
        foreach (var place in places.Split('|'))
        {
            second.SetPosition(new Vector3(float.Parse(place, CultureInfo.InvariantCulture), 0, 7));
            _seen.Clear();
            Frames(1, 0.02f);
            frames.Add(string.Join(' ', _seen.Where(static news => news.EndsWith('2'))));
        }

        Assert.Equal(heard, string.Join('|', frames));
    }

    [Fact]
    public void CardsAreSortedInFrontOfEachOtherWithAllThatTheyCarry()
    {
        var first = MakeCard();
        var second = MakeCard();
        Assert.Equal([0, 1, 2, 2], Orders(first));
        Assert.All(first.SceneObject.GetBelow<Transform>(), static part => Assert.Equal(Physical2D.InteractLayer, part.SceneObject.Layer));

        second.BringToFront();
        Assert.Equal([3, 4, 5, 5], Orders(second));
        second.SendToBack();
        Assert.Equal([-3, -2, -1, -1], Orders(second));
        first.SendBehindOf(second);
        Assert.True(first.GetHighestSortingOrder() >= second.GetLowestSortingOrder(), "children move further than their parent");
        Assert.Equal(5, Physical2DExtensions.HighestLayer);
        Assert.Equal(-6, Physical2DExtensions.LowestLayer);
        Assert.Equal(int.MinValue, new SceneObject().GetHighestSortingOrder());
        Assert.Equal(int.MaxValue, new SceneObject().GetLowestSortingOrder());
    }

    [Fact]
    public void ACardBelongsToItsCollidersWhileItLivesAndFliesUntilItIsStopped()
    {
        var card = MakeCard();
        var collider = Assert.Single(card.Colliders!);
        Assert.Same(card, Scope.GetPhysical(collider));

        var flight = card.LerpPosition(new Vector3(10, 0, 0), 1);
        Frames(5, 0.1f);
        var place = card.Position.X;
        Assert.InRange(place, 5, 9.9f);
        flight.Delete();
        Frames(10, 0.1f);
        Assert.Equal(place, card.Position.X);
        card.LerpPosition(new Vector3(10, 2, 0), 0.3f);
        Frames(5, 0.1f);
        Assert.Equal(new Vector3(10, 2, 0), card.Position);
        card.NewCoroutine(() => card.LerpRotation(90, 0.3f));
        Frames(5, 0.1f);
        Assert.Equal(90, card.Transform.Euler.Z, 0.01f);

        card.Delete();
        Assert.False(card.SceneObject.Exists());
        Assert.Null(Scope.GetPhysical(collider));
    }

    private static IEnumerable<int> Orders(Card card) =>
        card.SceneObject.GetBelow<Renderer>().Select(static renderer => renderer.SortingOrder);

    private Card MakeCard()
    {
        var card = new Card(_scope, _seen);
        _ = new Coroutine(card.Load);
        Frames(5);
        card.Instantiate();
        return card;
    }

    private sealed class Card(Scope scope, List<string> seen) : Physical2D(scope)
    {
        public override object? PrefabKey => "Cards/Card";

        public override void OnTriggerEnter2D(Physical2D? otherPhysical) => seen.Add(otherPhysical == null ? "nobody" : "enter2");

        public override void OnTriggerStay2D(Physical2D? otherPhysical) => seen.Add("stay2");

        public override void OnTriggerExit2D(Physical2D? otherPhysical) => seen.Add("exit2");

        public override void OnMouseDown() => seen.Add("down");

        public override void OnMouseUp() => seen.Add("up");

        public override void OnMouseEnter() => seen.Add("enter");

        public override void OnMouseExit() => seen.Add("exit");

        public override void OnMouseUpIgnoringRaycast() => seen.Add("anywhere");
    }
}
