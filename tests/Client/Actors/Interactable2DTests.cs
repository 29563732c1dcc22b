using Client.Physicals;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

public sealed class Interactable2DTests : EndToEndTestBase
{
    [Fact]
    public void Interactable2DUsesAnExistingSceneObject()
    {
        World.EnterOpenGround();
        var existing = Here.NewSceneObject("Flat");
        var flat = new Interactable2D(existing, Here, preserveSceneObject: false);
        Assert.Same(existing, flat.SceneObject);
        Assert.True(flat.IsInstatiated);
    }
}
