/*
 * Checks how actors change animator controllers, walk, follow and return to their default
 * animation, on open ground with the child as the player. Changes and walks are transient objects
 * that count as finished once they are deleted, so tests wait for that before they look at the
 * result. SpawnSam provides a second actor 1.2 units from the child along X, which the walking
 * tests rely on.
 */
using System;
using System.Numerics;
using Client.Physicals;
using Client.Stories;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;
using Controllers = Client.Assets.World.Physicals.Actors_.Player;

namespace Tests.Actors;

public sealed class ActorControllerTests : EndToEndTestBase
{
    public ActorControllerTests() => World.EnterOpenGround();

    [Fact]
    public void ActorControllerRestoresPushedAnimatorControllersInReverseOrder()
    {
        var controller = Child.Controller;

        // Waits for the change to finish, because the name is only meaningful after the fade, and
        // then returns the name of the active controller.
        string ControllerAfter(Transient change)
        {
            Until(() => change.IsDeleted, 2);
            return controller.Animator.Controller!.Name;
        }

        Assert.Equal("StudentRobotAnimController", ControllerAfter(controller.PushAnimatorController(Controllers.StudentRobotAnimController)));

        // The next push interrupts this one during its fade, so the fishing controller never joins the stack.
        controller.PushAnimatorController(Controllers.StudentFishingAnimController);
        Wait(0.4f);
        Assert.Equal("StudentWardrobeAnimController", ControllerAfter(controller.PushAnimatorController(Controllers.StudentWardrobeAnimController)));
        // Leads back to the robot controller and not to the interrupted fishing one.
        Assert.Equal("StudentRobotAnimController", ControllerAfter(controller.PopAnimationController()));
        Assert.Equal("StudentAnimController", ControllerAfter(controller.PopAnimationController()));
        // The stack is already down to the first controller, and a further pop must leave that in
        // place.
        Assert.Equal("StudentAnimController", ControllerAfter(controller.PopAnimationController()));
    }

    [Fact]
    public void PlayerWalksAroundAStaticActor()
    {
        var sam = SpawnSam();
        sam.ActorController.IsStatic = true;
        Wait(0.5f);
        // Sam stands at 1.2 on the straight line to this goal at 2.5, so the child has to go round
        // him.
        var goal = Child.Position + new Vector3(2.5f, 0, 0);
        var walk = Child.Controller.WalkToWorldPoint(goal)!;
        var nearest = float.MaxValue;
        Until(() =>
        {
            nearest = Math.Min(nearest, Child.Position.Distance2D(sam.Position));
            return walk.IsDeleted;
        }, 4, "the end of the walk");
        // Less than 0.3 would mean walking through Sam, and more than 1 would mean a needlessly
        // wide detour or none past him.
        Assert.InRange(nearest, 0.3f, 1);
        Assert.InRange(Child.Position.Distance2D(goal), 0, 0.3f);
    }

    [Fact]
    public void StaticActorRefusesToWalk()
    {
        var sam = SpawnSam();
        sam.ActorController.IsStatic = true;
        Assert.Throws<InvalidOperationException>(() => sam.ActorController.WalkToWorldPoint(Child.Position));
    }

    [Fact]
    public void ActorFollowsAWalkingPlayer()
    {
        var sam = SpawnSam();
        sam.Follow(Child);
        // Lies on the far side from Sam, who starts 4.2 units away from it and can only end up
        // near the child by following.
        var goal = Child.Position - new Vector3(3, 0, 0);
        Child.Controller.WalkToWorldPoint(goal);
        Wait(6);
        Assert.InRange(Child.Position.Distance2D(goal), 0, 0.3f);
        Assert.InRange(Child.Position.Distance2D(sam.Position), 0.5f, 1.5f);
    }

    [Fact]
    public void ActorReturnsToDefaultOnlyForTheSharedDefaultAnimation()
    {
        var animator = Child.Controller.Animator;
        Child.PlayAnimation(ActorAnimations.Default);
        Assert.True(animator.GetBool(ActorAnimations.Parameters.ReturnToDefault));
        // A separately created animation must clear the flag that the shared one has just set.
        Child.PlayAnimation(new Client.Animation("Default"));
        Assert.False(animator.GetBool(ActorAnimations.Parameters.ReturnToDefault));
    }

    private StudentNamed SpawnSam() => World.Spawn(new StudentNamed(Here, ActorNames.Sam), Child.Position + new Vector3(1.2f, 0, 0));
}
