/*
 * Checks that an Interactable2D built around a given scene object keeps that very object and
 * counts as instantiated as soon as it is constructed.
 */
using Client.Physicals;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Actors;

public sealed class Interactable2DTests : HostTestBase
{
    [Fact]
    public void Interactable2DUsesAnExistingSceneObject()
    {
        var existing = new SceneObject("Flat");
        var flat = new Interactable2D(existing, new EmptyScope(), preserveSceneObject: false);
        Assert.Same(existing, flat.SceneObject);
        Assert.True(flat.IsInstatiated);
    }
}
