using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.InteractiveWorld;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class SceneryToyTests : EndToEndTestBase
{
    [Fact]
    public void SceneryToyHopsWhenTapped()
    {
        World.GoTo(AreaNames.MusicRoom);
        Wait(2);
        var toy = Here.Scene!.Roots.SelectMany(static root => root.GetBelow<SceneryToy>()).First().SceneObject;
        var scale = toy.Transform.LocalScale;

        var place = PlaceOf(toy.Transform.Position + new Vector3(0, 0.5f, 0));
        Pointer.Tap(place);
        Wait(0.1f);
        Assert.NotEqual(scale, toy.Transform.LocalScale);
        Wait(1);
        Assert.Equal(scale, toy.Transform.LocalScale);
    }
}
