using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Actors;

public sealed class NameTagPlacementTests : EngineTest
{
    private const float LetterHeight = 0.15f;
    private const float Width = 1;

    /// <summary>The height of letters that are legible a few metres away without being enlarged, in metres.</summary>
    private const float LargeLetterHeight = 1;

    [Fact]
    public void NameTagShrinksWithDistanceOnlyWhileItStaysLegible()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.FieldOfView = 90;

        // The tag is drawn at a fraction of its distance and at the same fraction of its size, so it looks as if it stood at the actor.
        var near = NameTagPlacement.ForActor(camera, new Vector3(0, 0, 2), LetterHeight, Width);
        Assert.Equal(new Vector3(0, 0, 2) * NameTagPlacement.DistanceFraction, near.Position);
        Assert.Equal(NameTagPlacement.DistanceFraction, near.Scale, 0.001f);

        var far = NameTagPlacement.ForActor(camera, new Vector3(0, 0, 20), LetterHeight, Width);
        var letterPixels = far.Scale * LetterHeight / far.Position.Z * NameTagPlacement.ReferenceViewHeight / 2;
        Assert.Equal(NameTagPlacement.MinLetterPixels, letterPixels, 0.01f);
    }

    [Fact]
    public void NameTagOfAnObjectStaysBelowTheCounters()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.FieldOfView = 90;

        // With this field of view, y / z is the fraction of the way from the view's centre to its top edge. No object's tag may be above 0.68.
        var ofObject = NameTagPlacement.ForObject(camera, new Vector3(0, 10, 10), LetterHeight, Width).Position;
        Assert.Equal(0.68f, ofObject.Y / ofObject.Z, 0.001f);
    }

    /// <summary>A name that is lowered further would sink below the face of an actor near the camera.</summary>
    [Fact]
    public void NameOfAnActorIsLoweredByHalfAMetreAtMost()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.FieldOfView = 90;

        var ofActor = NameTagPlacement.ForActor(camera, new Vector3(0, 10, 10), LetterHeight, Width).Position;
        Assert.Equal((10 - 0.5f) / 10, ofActor.Y / ofActor.Z, 0.001f);
    }

    [Fact]
    public void WordOfAnObjectRisesAboveTheFaceThatItWouldCover()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var topOfPlayer = new Vector3(0, 0.4f, 4);

        // The top of the player is 0.4 / 4 above the centre of the view, and the lower half of the tag is 0.05 high.
        Assert.Equal(0.4f / 4 + 0.05f, RiseAt(0, 0), 0.001f);
        Assert.Equal(0, RiseAt(0.5f, 0));
        Assert.Equal(0, RiseAt(0, -0.5f));
        Assert.Equal(0, RiseAt(0, 0.5f));

        float RiseAt(float x, float y) => new NameTagArea(new Vector2(x, y), new Vector2(0.1f, 0.05f), 0).RiseAboveFace(camera, topOfPlayer);
    }

    [Fact]
    public void ActorsTagShrinksAndAnObjectsTagMovesAsideBeforeItWouldBeCutOff()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.FieldOfView = 90;
        const float Distance = 4;
        var edge = Distance * camera.Aspect;

        Assert.Equal(1, ShareAt(0), 0.001f);
        Assert.InRange(ShareAt(edge - 0.2f), 0.1f, 0.4f);
        Assert.Equal(ShareAt(edge - 0.2f), ShareAt(0.2f - edge), 0.001f);
        Assert.Equal(0, ShareAt(edge + 0.1f));

        var aside = NameTagPlacement.ForObject(camera, new Vector3(edge - 0.2f, 0, Distance), LargeLetterHeight, Width);
        Assert.Equal(1, aside.Scale / NameTagPlacement.DistanceFraction, 0.001f);
        Assert.InRange(aside.Position.X / NameTagPlacement.DistanceFraction, edge - Width, edge - Width / 2);
        Assert.Equal(0, NameTagPlacement.ForObject(camera, new Vector3(edge + 0.1f, 0, Distance), LargeLetterHeight, Width).Scale);

        float ShareAt(float side) =>
            NameTagPlacement.ForActor(camera, new Vector3(side, 0, Distance), LargeLetterHeight, Width).Scale / NameTagPlacement.DistanceFraction;
    }
}
