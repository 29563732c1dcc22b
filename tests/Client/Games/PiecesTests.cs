/*
 * Checks PlaceUnder, which picks the place for a dropped piece, with bare tiles on the x axis.
 */
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Games;

public sealed class PiecesTests : HostTestBase
{
    /// <summary>A piece of width 2 is dropped at the origin, beside places with these x positions.</summary>
    [Theory]
    [InlineData(new[] { 0.9f, 0.1f }, 0.9f)]
    [InlineData(new[] { 1.1f, -1f }, -1f)]
    [InlineData(new[] { 1.1f, -1.2f }, null)]
    public void DroppedPieceFindsTheFirstPlaceWithinHalfItsWidth(float[] places, float? found)
    {
        var scope = new EmptyScope();
        var candidates = places.Select(x => new Tile(scope, x)).ToList();
        // The first match in list order wins: of 0.9 and 0.1 it is 0.9, though 0.1 is nearer. A
        // distance of exactly 1 still counts, as -1 shows; 1.1 and -1.2 are both too far and give
        // null.
        Assert.Equal(found, new Tile(scope, 0).PlaceUnder(candidates)?.Position.X);
    }

    private sealed class Tile : Physical2D
    {
        public Tile(Scope scope, float x) : base(new SceneObject("Tile"), scope, preserveSceneObject: false)
        {
            SceneObject.Add<UiRect>().SizeDelta = new Vector2(2);
            Position = Vector3.UnitX * x;
        }

        public override object? PrefabKey => null;
    }
}
