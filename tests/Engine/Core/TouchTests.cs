/*
 * Checks which finger drives the mouse pointer: the first one down until it lifts, and then the
 * next new touch, but not a finger that was already resting.
 */
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class TouchTests : EngineTest
{
    private static readonly Vector2 Left = new(10, 10);
    private static readonly Vector2 Right = new(90, 10);

    [Fact]
    public void TouchActsAsTheMouseEvenWhileAnEarlierFingerRests()
    {
        Touch(InputKind.TouchBegin, 1, Left);
        Assert.True(Pointer.WentDown(0));
        Touch(InputKind.TouchBegin, 2, Right);
        Assert.Equal(Left, Pointer.Position);

        Touch(InputKind.TouchEnd, 1, Left);
        Assert.True(Pointer.WentUp(0));
        // Finger 2 is still down and moves to (91, 11), but the pointer must stay where finger 1
        // left it.
        Touch(InputKind.TouchMove, 2, Right + Vector2.One);
        Assert.Equal(Left, Pointer.Position);

        Touch(InputKind.TouchBegin, 3, Left + Vector2.One);
        Assert.True(Pointer.WentDown(0));
        Assert.Equal(Left + Vector2.One, Pointer.Position);
    }

    private void Touch(InputKind kind, long finger, Vector2 position)
    {
        // Each event gets a step of its own, so the checks after a call see the frame that handled
        // it.
        InputModule.Current.Add(new InputEvent(kind, position, Touch: finger));
        Step();
    }
}
