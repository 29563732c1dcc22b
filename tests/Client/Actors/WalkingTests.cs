/*
 * Moves the player by simulated taps and held presses, or by direct calls to its controller, and
 * checks where it ends up, what its animator shows and how it deals with interactables. Game time
 * is stepped by the tests, so the durations given to Wait, Until, Frames and ShotAfter are part of
 * what they check. Walk turns the outcome of a Journey into a string, and RecordingInteractable
 * notes its events in a list, so that whole sequences can be compared.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.World;

namespace Tests.Actors;

public sealed class WalkingTests : EndToEndTestBase
{
    /// <summary>
    /// Read from the animator, so it is the speed that the player shows: about 1 when running, 0.5
    /// when walking and 0 at rest.
    /// </summary>
    private static float WalkSpeed => Child.Controller.Animator.GetFloat(ActorAnimations.Parameters.WalkSpeed);

    [Fact]
    public void PlayerRunsToATap()
    {
        World.EnterOpenGround();
        var walks = 0;
        var goal = Child.Position + new Vector3(2.4f, 0, 0);
        // Counts the walks, as a single tap must report exactly one.
        Child.Controller.WalkedToNewPoint += () => walks++;
        Tap(PlaceOf(goal));
        ShotAfter("tap", seconds: 0.1f);
        Wait(0.2f);
        Assert.Equal(1, WalkSpeed, 0.05f);
        // The goal lies along +X, which is a yaw of 90 degrees.
        Assert.Equal(90, Yaw.Of(Child.Direction), 5f);
        Assert.InRange(Find("TapCircleQuad").Transform.Position.Distance2D(goal), 0, 0.3f);
        Until(() => !Child.IsMoving, 3);
        // Gives the animation time to fade out, as the speed has to be exactly 0 below.
        Wait(1);
        Assert.InRange(Child.Position.Distance2D(goal), 0, 0.3f);
        Assert.Equal(1, walks);
        Assert.Equal(0, WalkSpeed);
    }

    [Fact]
    public void WalkingPlayerIsHeardAndTakesShadowAndCameraAlong()
    {
        World.EnterOpenGround();
        // Vector3 is a value type, so eye keeps the position from before the walk.
        var eye = Camera.Main!.Transform.Position;
        Tap(PlaceOf(Child.Position + new Vector3(2.4f, 0, 0)));
        // Has to come before the wait for the end of the walk, as it looks for a footstep sound
        // that is playing at that moment.
        Until(static () => Child.Scope.GetDependants().Exists(static sound => sound is FMODEvent { EventKey: Sounds.Footsteps, IsPlaying: true }), 1);
        Until(static () => !Child.IsMoving, 3);
        Wait(1);
        Assert.InRange(Child.Shadow.Position.Distance2D(Child.Position), 0, 0.01f);
        Assert.True(Camera.Main.Transform.Position.X > eye.X + 1);
    }

    [Fact]
    public void PlayerFollowsAHeldFinger()
    {
        World.EnterOpenGround();
        // This first walk makes room: the held finger then leads back over ground that the player
        // has just crossed. The counter is attached after it and so doesn't include it.
        Tap(PlaceOf(Child.Position + new Vector3(2.4f, 0, 0)));
        Until(static () => !Child.IsMoving, 3);
        Wait(1);
        var walks = 0;
        var start = Child.Position;
        Child.Controller.WalkedToNewPoint += () => walks++;
        // The place on the screen is worked out once and then stays fixed. As the camera follows
        // the player, the ground under the finger moves on, so the player gets further than the 2
        // metres aimed at.
        InputFeed.Move(PlaceOf(start - new Vector3(2, 0, 0)));
        InputFeed.Press();
        ShotAfter("hold", seconds: 1.1f);
        Assert.True(Child.IsMoving);
        InputFeed.Release();
        Wait(0.4f);
        // Taken 0.4 seconds after the release, when the player should have come to rest. The exact
        // comparison a second later shows any drift.
        var stop = Child.Position;
        Wait(1);
        Assert.True(stop.X < start.X - 2, "The finger stays ahead as the camera moves.");
        // Following a finger isn't a walk to a point, so the event must not be raised.
        Assert.Equal(0, walks);
        Assert.Equal(0, WalkSpeed);
        Assert.Equal(stop, Child.Position);
    }

    [Fact]
    public void TapOnAClassmateDoesNotReachTheGroundBehind()
    {
        World.EnterOpenGround();
        var kim = World.Spawn(new StudentNamed(Here, ActorNames.Kim), Child.Position + Vector3.UnitX);
        Wait(1);
        // Aims half a metre above the ground position, at the body, with ground behind it in the
        // line of sight.
        Tap(PlaceOf(kim.Position + new Vector3(0, 0.5f, 0)));
        Wait(0.5f);
        Assert.False(Child.IsMoving);
    }

    [Fact]
    public void PlayerIgnoresTapsWhileBlocked()
    {
        World.EnterOpenGround();
        var start = Child.Position;
        // Blocks for as long as it exists. Deleting it is enough to free the player; nothing has
        // to be removed from InteractBlockers by hand.
        var blocker = Here.NewTransient();
        Child.Controller.InteractBlockers.Add(blocker);
        Tap(PlaceOf(start + Vector3.UnitX));
        Wait(0.5f);
        Assert.Equal(start, Child.Position);
        blocker.Delete();
        Tap(PlaceOf(start + Vector3.UnitX));
        Wait(0.4f);
        Assert.True(Child.IsMoving);
    }

    [Fact]
    public void PlayerForgetsAPressThatEndsWhileAnotherScreenHasTheInput()
    {
        World.EnterOpenGround();
        InputFeed.Move(PlaceOf(Child.Position + new Vector3(2, 0, 0)));
        InputFeed.Press();
        // One frame lets the player notice the press before the overlay takes the input away.
        Frames(1, FrameSeconds);
        var other = ScreenManager.Overlay(new EmptyScreen());
        Wait(0.5f);
        InputFeed.Release();
        // Read only after the release, because the press may already have moved the player a
        // little. From here on it must stay, even when its screen gets the input back without
        // having seen the release.
        var place = Child.Position;
        Wait(0.5f);
        ScreenManager.Back(other);
        Wait(1);
        Assert.Equal(place, Child.Position);
    }

    [Fact]
    public void PlayerWalksInsteadOfRunningToATapNearby()
    {
        World.EnterOpenGround();
        // The goal is 1 metre away, against 2.4 metres in PlayerRunsToATap, where the speed
        // reaches 1.
        Tap(PlaceOf(Child.Position + Vector3.UnitX));
        Wait(0.4f);
        Assert.Equal(0.5f, WalkSpeed, 0.05f);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(60)]
    public void PlayerFollowsEveryShortTapOnTheGround(int framesPerSecond)
    {
        const float PressSeconds = 0.05f;
        World.GoTo(AreaNames.World);
        Students.ExitArea();
        var besideTheAppleTree = new Vector3(-10.5f, 0, 17.7f);
        World.PlacePlayer(besideTheAppleTree);
        // The goal is about 2.55 metres away (2.5 along X and 0.5 along Z), so 2 to 3 metres means
        // that the player went there. The goals of the next presses are 1.5 metres away, hence 1
        // to 2.
        Assert.InRange(Press(besideTheAppleTree - new Vector3(2.5f, 0, 0.5f)), 2, 3);
        Assert.InRange(Press(FreeGroundNearby()), 1, 2);
        // The agent is disabled for a moment after some interactions.
        Child.Controller.SetAgentActive(false);
        Assert.InRange(Press(FreeGroundNearby()), 1, 2);

        // Animals and launchers cover some of the ground.
        static Vector3 FreeGroundNearby() => Enumerable.Range(0, 12)
            .Select(static turn => Child.Position + Vector3.Transform(Vector3.UnitX * 1.5f, Rotations.FromEuler(0, turn * 30, 0)))
            .First(static goal => Navigation.NearestPoint(goal, 0.1f, Navigation.AllAreas, out _)
                && Child.Controller.GetRaycastResultAtMousePos(PlaceOf(goal)) is { HitSomething: true, Physical: null });

        // Returns how far the player got after one short tap, in a straight line from its start.
        float Press(Vector3 goal)
        {
            var start = Child.Position;
            InputFeed.Move(PlaceOf(goal));
            Shot($"short-tap-{goal.X:0.0}-{goal.Z:0.0}");
            InputFeed.Press();
            // At 60 frames per second the press lasts 0.05 * 60 = 3 frames. At 5 the product is
            // 0.25, which is cut to 0 and raised to 1, as a press without a frame would never be
            // seen.
            Frames(int.Max(1, (int)(PressSeconds * framesPerSecond)), 1f / framesPerSecond);
            InputFeed.Release();
            // Comes to 4 seconds at either frame rate.
            Frames(framesPerSecond * 4, 1f / framesPerSecond);
            return Child.Position.Distance2D(start);
        }
    }

    /// <summary>The way round a table and its chairs is short, but has many corners.</summary>
    [Fact]
    public void PlayerWalksAroundATableToATap()
    {
        World.GoTo(AreaNames.Kitchen);
        // Students and other characters leave, so that just the furniture is in the way.
        Students.ExitArea();
        Here.NPCManager.ExitArea();
        World.PlacePlayer(new Vector3(-1.4f, 0, 1.95f));
        var behindTheTable = new Vector3(-4.9f, 0, 2.1f);
        Tap(PlaceOf(behindTheTable));
        Until(() => Child.Position.Distance2D(behindTheTable) < 0.3f, 10);
    }

    [Fact]
    public void WalkToAnUnreachablePointFailsOrEndsNearby()
    {
        World.EnterOpenGround();
        var controller = Child.Controller;
        var start = Child.Position;
        // Lies 2.2 metres from the player, in the middle of the four walls that the loop sets up.
        var island = start + new Vector3(2.2f, 0, 0);
        foreach (var side in (Vector3[])[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ])
        {
            var wall = Here.NewSceneObject("Wall");
            wall.Transform.Position = island + side * 0.9f;
            var obstacle = wall.Add<NavObstacle>();
            obstacle.Shape = NavObstacleShape.Box;
            // Shrinks the wall to 0.3 metres along its side and leaves 2.1 metres in the other
            // directions. With its centre 0.9 metres out, it reaches from 0.75 to 1.05 metres, and
            // the four walls close at the corners.
            obstacle.Size = new Vector3(2.1f) - Vector3.Abs(side) * 1.8f;
            obstacle.Carves = true;
        }

        // The carving has to take effect first, or a path could still lead through the walls.
        Wait(1);

        Assert.Equal("CannotFindPath", Walk(controller.WalkToWorldPoint(island)));
        Assert.Equal(start, Child.Position);
        Assert.Equal("arrived", Walk(controller.WalkToWorldPoint(island, allowPartialPath: true)));
        // The player started 2.2 metres away, so this range means that it came up to the walls but
        // not inside them.
        Assert.InRange(Child.Position.Distance2D(island), 0.9f, 1.7f);
    }

    [Fact]
    public void WalkFailsIfItsPathIsLongerThanAllowed()
    {
        World.EnterOpenGround();
        var start = Child.Position;
        // The goal is 2 metres away, just over the limit of 1.9, so the walk has to fail without a
        // step.
        Assert.Equal("CannotFindPath", Walk(Child.Controller.WalkToWorldPoint(start - new Vector3(2, 0, 0), maxDist: 1.9f)));
        Assert.Equal(start, Child.Position);
    }

    [Fact]
    public void WalkFailsWhenItsPathIsLostOrRefused()
    {
        World.EnterOpenGround();
        var controller = Child.Controller;
        var start = Child.Position;
        controller.Position = start + Vector3.UnitX;
        var home = controller.WalkToWorldPoint(start);
        Wait(0.15f);
        // Takes the path away in the middle of the walk. The move to the far side that follows
        // puts the player 2 metres from its goal, so the journey can't count as arrived.
        controller.Agent.ClearPath();
        controller.Position = start - new Vector3(2, 0, 0);
        Assert.Equal("LostPath", Walk(home));

        // A disabled agent refuses the path that was found for it.
        var refused = controller.WalkToWorldPoint(start)!;
        refused.PathFound += _ => controller.Agent.Enabled = false;
        Assert.Equal("CannotFindPath", Walk(refused));
    }

    [Fact]
    public void PlayerDoesNotWalkWhileMovingIsDenied()
    {
        World.EnterOpenGround();
        Child.Controller.DenialOfMoving = true;
        // A denied walk gives null and not a failed journey, so callers have to check for it.
        Assert.Null(Child.Controller.WalkToWorldPoint(Child.Position + Vector3.UnitX));
    }

    [Fact]
    public void PlayerCanWalkAgainAfterAnUninterruptibleWalkHasReplacedAnother()
    {
        World.EnterOpenGround();
        var controller = Child.Controller;
        var start = Child.Position;
        Child.NewCoroutine(() => controller.WalkToWorldPointUninterruptible(start + new Vector3(2, 0, 0)));
        Wait(0.2f);
        // Starts while the first walk still denies moving. The denial has to last until the second
        // walk ends and then be lifted. A walk that put back the value it found would put back
        // true and lock the player for good.
        var second = Child.NewCoroutine(() => controller.WalkToWorldPointUninterruptible(start));
        Assert.True(controller.DenialOfMoving);
        Until(() => second.IsDeleted, 5);
        Assert.False(controller.DenialOfMoving);
    }

    [Fact]
    public void PlayerDoesNotUseATappedInteractableAfterATapElsewhere()
    {
        World.EnterOpenGround();
        var interactable = World.Spawn(new RecordingInteractable(Here), Child.Position + new Vector3(2.5f, 0, 0));
        Tap(interactable.SceneObject);
        Wait(0.1f);
        Tap(PlaceOf(Child.Position - Vector3.UnitX));
        // Long enough for the player to have reached the interactable if the second tap hadn't
        // called that off.
        Wait(2);
        Assert.Equal(["chosen"], interactable.Events);
    }

    [Fact]
    public void PlayerWalksToATappedInteractableAndUsesItUntilATapElsewhere()
    {
        World.EnterOpenGround();
        var interactable = World.Spawn(new RecordingInteractable(Here), Child.Position + new Vector3(2.5f, 0, 0));
        Tap(interactable.SceneObject);
        Wait(3);
        // The default reach is 1, so the player stops within a metre and not on top of the
        // interactable.
        Assert.InRange(Child.Position.Distance2D(interactable.Position), 0.7f, 1);
        Assert.Equal(90, Yaw.Of(Child.Direction), 10f);
        // The interactable is already in use, so this tap must not add a second "chosen" or
        // "used".
        Tap(interactable.SceneObject);
        Assert.Equal(["chosen", "used"], interactable.Events);

        var place = Child.Position;
        // This tap just ends the use. The player stays where it is and would need another tap to
        // walk.
        Tap(PlaceOf(place - new Vector3(2, 0, 0)));
        Wait(1);
        Assert.Equal("left", interactable.Events[^1]);
        Assert.Equal(place, Child.Position);
    }

    /// <param name="holdSeconds">The player needs about a second to come within reach.</param>
    /// <param name="expectedWhileHeld">What has happened when the finger lifts.</param>
    [Theory]
    [InlineData(0.5f, "")]
    [InlineData(3, "chosen used")]
    public void PlayerUsesAnInteractableUnderAHeldFinger(float holdSeconds, string expectedWhileHeld)
    {
        World.EnterOpenGround();
        var interactable = World.Spawn(new RecordingInteractable(Here), Child.Position + new Vector3(2.5f, 0, 0));
        // Half a metre up is the centre of the interactable's collider.
        InputFeed.Move(PlaceOf(interactable.Position + new Vector3(0, 0.5f, 0)));
        InputFeed.Press();
        Wait(holdSeconds);
        // After 0.5 seconds the player is still on its way and nothing is chosen, so the joined
        // list is empty. The release then acts like a tap and completes the use. After 3 seconds
        // both events have come, and the release must not repeat them.
        Assert.Equal(expectedWhileHeld, string.Join(' ', interactable.Events));
        InputFeed.Release();
        Wait(3);
        Assert.Equal(["chosen", "used"], interactable.Events);
    }

    [Fact]
    public void PlayerWhoIsStoppedNearATappedInteractableDoesNotUseIt()
    {
        World.EnterOpenGround();
        // With a reach of 0.1 the player is close at 0.8 metres but can't use the interactable
        // yet, which is when it gets stopped.
        var interactable = World.Spawn(new RecordingInteractable(Here, reach: 0.1f), Child.Position + new Vector3(2.5f, 0, 0));
        Tap(interactable.SceneObject);
        Until(() => Child.IsMoving && Child.Position.Distance2D(interactable.Position) < 0.8f, 3);
        Child.Controller.StopMoving();
        Wait(1);
        Assert.Equal(["chosen"], interactable.Events);
    }

    [Fact]
    public void PlayerBesideAnInteractableTurnsToItBeforeUsingIt()
    {
        World.EnterOpenGround();
        var interactable = World.Spawn(new RecordingInteractable(Here), Child.Position + new Vector3(0.9f, 0, 0));
        var yawWhenUsed = 0f;
        // Notes the direction at the moment of use, as a later check couldn't tell whether the
        // turn came first.
        interactable.OnInteract += _ => yawWhenUsed = Yaw.Of(Child.Direction);
        // Faces away from the interactable, which lies at a yaw of 90 and within reach, so the
        // player has to turn by half a circle but not walk.
        Child.RotateTo(new Vector3(0, 270, 0), tween: false);
        Tap(interactable.SceneObject);
        Assert.Equal(["chosen"], interactable.Events);
        Wait(0.7f);
        Assert.Equal(["chosen", "used"], interactable.Events);
        Assert.Equal(90, yawWhenUsed, 10f);
    }

    [Fact]
    public void PlayerCanWalkAgainAfterTheUsedInteractableIsDeleted()
    {
        World.EnterOpenGround();
        var interactable = World.Spawn(new RecordingInteractable(Here), Child.Position + new Vector3(0.9f, 0, 0));
        Tap(interactable.SceneObject);
        Until(() => interactable.Events.Contains("used"), 1);
        // The interactable goes while the player is still using it, so its deletion has to end the
        // use and free the player.
        interactable.Delete();
        Wait(0.3f);
        World.AssertPlayerCanWalk(new Vector3(-2, 0, 0));
    }

    [Fact]
    public void PathAgentReportsWhyItStopped()
    {
        World.EnterOpenGround();
        var start = Child.Position;
        var agent = Child.Controller.Agent;
        var animator = Child.Controller.Animator;
        // Wraps the player's own agent and animator in a second PathAgent, so its movements act on
        // the player itself.
        var walker = Here.SetDependant(new PathAgent(agent, Here.SetDependant(new PathAnimator(animator, agent))));

        // Each movement from here on ends in a different way, and its future keeps the reason as
        // its value. That is why all the reasons can be compared together at the end.
        var halted = walker.MoveToFuture(start + Vector3.UnitX);
        walker.Stop(setAsStatic: true);
        var replaced = walker.MoveToFuture(start + Vector3.UnitX);
        var completed = walker.MoveToFuture(start - Vector3.UnitX);
        Until(() => completed.IsDeleted, 3);
        Assert.Equal(start.X - 1, Child.Position.X, 0.05f);
        var cancelled = walker.MoveToFuture(start);
        // Deleting the future is another way to stop the walker.
        cancelled.Delete();
        Assert.True(walker.IsStopped);
        var unreachable = walker.MoveToFuture(new Vector3(0, 500, 0));
        Until(() => unreachable.IsDeleted, 1);
        // Has to come after the other movements, as none could run on an inactive player.
        Child.SceneObject.Active = false;
        var inactive = walker.MoveToFuture(start);

        Assert.Equal(PathAgent.StopReason.Stopped, halted.Value);
        Assert.Equal(PathAgent.StopReason.NewJourney, replaced.Value);
        Assert.Equal(PathAgent.StopReason.Arrived, completed.Value);
        Assert.Equal(PathAgent.StopReason.Stopped, cancelled.Value);
        Assert.Equal(PathAgent.StopReason.Stuck, unreachable.Value);
        Assert.Equal(PathAgent.StopReason.SceneObjectOrNavMeshInactive, inactive.Value);
    }

    /// <summary>Waits for the end of a walk, and returns "arrived" or the reason for its failure.</summary>
    private string Walk(Journey? journey)
    {
        // The handlers append, so a journey that reports twice gives a text that matches no
        // expected value, and one that ends without a report gives an empty text. They see only
        // what is reported after this call, so Walk must be called before the journey ends.
        var outcome = "";
        journey!.JourneySucceeded += _ => outcome += "arrived";
        journey.JourneyFailed += (_, reason) => outcome += reason;
        Until(() => journey.IsDeleted, 5);
        return outcome;
    }

    /// <summary>
    /// Takes the input from the screen below it and shows nothing of its own.
    /// </summary>
    private sealed class EmptyScreen : Screen
    {
        protected override void CreatePhysicals()
        {
        }
    }

    private sealed class RecordingInteractable(Scope scope, float reach = 1) : Interactable(scope)
    {
        public override float InteractRange => reach;

        public List<string> Events { get; } = [];

        public override object? PrefabKey => null;

        protected override void PostInstantiate()
        {
            // There is no prefab to bring a collider, and a tap needs one to hit.
            SceneObject.Add<BoxCollider>().Centre = new Vector3(0, 0.5f, 0);
            base.PostInstantiate();
            OnPreInteract += _ => Events.Add("chosen");
            OnInteract += _ => Events.Add("used");
            OnInteractEnded += () => Events.Add("left");
        }
    }
}
