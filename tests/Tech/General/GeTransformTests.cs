/*
 * Checks the constructors of GeTransform and the numbering of RuntimeObject, from which a
 * transform can be made.
 */
using System.Numerics;
using Client.EditorWorldData;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class GeTransformTests : FlowTestBase
{
    [Fact]
    public void GeTransformTakesTheGivenValuesAndHasAScaleOfOneOtherwise()
    {
        var position = new Vector3(1, 2, 3);
        // The rotation is all zeros here, not the identity; only the scale gets a value of its
        // own.
        Assert.Equal(default, new GeTransform().Rotation);
        Assert.Equal(Vector3.One, new GeTransform().Scale);
        var turned = new GeTransform(position, new Vector3(0, 90, 0));
        Assert.Equal(position, turned.Position);
        Assert.Equal(Rotations.FromEuler(0, 90, 0), turned.Rotation);
        Assert.Equal(Vector3.One, turned.Scale);
        // A scale of 2 differs from the default, so it must come from the record.
        var record = new RuntimeObject { Position = position, Rotation = turned.Rotation, LocalScale = new Vector3(2) };
        var copy = new GeTransform(record);
        Assert.Equal(position, copy.Position);
        Assert.Equal(turned.Rotation, copy.Rotation);
        Assert.Equal(new Vector3(2), copy.Scale);
    }

    /// <summary>
    /// C# evaluates the left argument first, so that object has the lower number. Another object
    /// created in between would break the test.
    /// </summary>
    [Fact]
    public void RuntimeObjectsAreNumberedInTheOrderOfTheirCreation() => Assert.Equal(new RuntimeObject().ID + 1, new RuntimeObject().ID);
}
