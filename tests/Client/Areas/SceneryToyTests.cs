using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.InteractiveWorld;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class SceneryToyTests : EndToEndTestBase
{
    [Fact]
    public void SceneryToyHopsAsSoonAsItIsPressed()
    {
        World.GoTo(AreaNames.MusicRoom);
        Wait(2);
        var toy = Here.Scene!.Roots.SelectMany(static root => root.GetBelow<SceneryToy>()).First().SceneObject;
        var scale = toy.Transform.LocalScale;

        var place = PlaceOf(toy.Transform.Position + new Vector3(0, 0.5f, 0));
        InputFeed.Move(place);
        InputFeed.Press();
        Wait(0.1f);
        Assert.NotEqual(scale, toy.Transform.LocalScale);
        InputFeed.Release();
        Wait(1);
        Assert.Equal(scale, toy.Transform.LocalScale);
    }

    [Fact]
    public void TapOnSceneryHidesTheWordOfItsNeighbourForAMoment()
    {
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-2.3f, 0, -1));
        Assert.True(ShowsAFruit());

        var cake = new Vector3(-2.3f, 0.6f, 0.45f);
        Tap(PlaceOf(cake));
        Wait(3);
        Assert.False(ShowsAFruit());
        Until(ShowsAFruit, 2);

        Tap(PlaceOf(cake));
        Wait(1);
        Assert.False(ShowsAFruit());
        // The next press means something else.
        Tap(PlaceOf(Child.Position - Vector3.UnitZ * 0.2f));
        Until(ShowsAFruit, 1);

        // The player walks up to what is tapped, and so comes near its neighbours.
        World.PlacePlayer(new Vector3(-2.3f, 0, -3.5f));
        Tap(PlaceOf(cake));
        Wait(3);
        Assert.True(Child.Position.Z > -2);
        Assert.False(ShowsAFruit());

        static bool ShowsAFruit() => Shows("apple") || Shows("banana");
    }
}
