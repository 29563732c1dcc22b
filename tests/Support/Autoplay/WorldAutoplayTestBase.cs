using System;
using System.Numerics;
using Client;
using Client.Activities;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.ActivityLauncher;
using Client.UIs;
using Client.UIs.DebugMenu;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using static Tests.Support.GameState;

namespace Tests.Support;

/// <summary>Base of the autoplay runs in the World edition.</summary>
public abstract class WorldAutoplayTestBase : AutoplayTestBase
{
    private const int MaxSecondsBeforeWalking = 120;

    /// <summary>Whether the child is in the open world with nothing else going on.</summary>
    protected static bool IsChildFree => ScreenManager.Current is GameWorldRuntime
        && ActivityManager.Instance!.Current == null
        && DialogueManager.Instance!.Dialogue == null
        && YesNoPrompt.Current == null
        && ActivityLauncherSequence.Current == null
        && !AreaManager.InTransition
        && GameManager.IsRecordingPlaytime
        && !GameManager.TimerFinished()
        && Child.Controller is { DenialOfMoving: false, IsAboutToSwitchArea: false, HasInteractionTweenStarted: false };

    /// <summary>Lets the automatic player walk the child along the guidance trail, or makes it leave the child standing.</summary>
    protected static void FollowTrail(bool follow)
    {
        Automation.Instance!.AIManager.AssignCurrentAIMode(follow ? typeof(GWFollowBreadcrumbs) : typeof(GWActivityAllChunks));
        DebugMenuController.SetWorldAutomation(true);
    }

    /// <summary>Plays from the first start until the child has left the bedroom.</summary>
    protected void EnterWorld(int seed)
    {
        SignIn(Product.WrenfoldWorld, "child", seed);
        PlayUntil(static () => AreaManager.CurrentAreaIs(AreaNames.World) && IsChildFree);
    }

    /// <summary>Makes the automatic player leave the child standing, and waits for the end of whatever it has begun.</summary>
    protected void StandStill()
    {
        FollowTrail(false);
        do
        {
            PlayUntil(static () => IsChildFree);
            Child.Controller.StopMoving();

            // The longest press that VelmontInput simulates lasts 3.3 seconds.
            Play(seconds: 3.5f);
        }
        while (!IsChildFree || Child.IsMoving);
    }

    /// <summary>
    /// Puts the child in front of a doorway, in the area in which the doorway stands. <c>DoorwayToBedroom</c>, for example, stands in the hub.
    /// </summary>
    protected void TravelToDoorway(RuntimeObjectTrigger doorway)
    {
        StandStill();
        DebugMenuController.EnterArea(doorway, TransitionType.None);
        PlayUntil(() => AreaManager.CurrentAreaIs(doorway.Area) && !AreaManager.InTransition, seconds: 30);
    }

    /// <summary>Lets the automatic player tap until the child has walked a metre.</summary>
    /// <remarks>A stray tap may first start a dialogue, an activity or the wardrobe, so only the time in which the child is free counts.</remarks>
    protected void RequireChildWalks()
    {
        var start = Child.Position;
        FollowTrail(true);
        for (var freeSeconds = 0; !HasWalked(); freeSeconds++)
        {
            Require(freeSeconds < MaxSecondsBeforeWalking, $"The child has not walked, although it was free for {freeSeconds} s");
            var end = Clock.Game + 1;
            PlayUntil(() => HasWalked() || (IsChildFree && Clock.Game >= end), "the child to walk");
        }

        // Other screens place the child themselves.
        bool HasWalked() => ScreenManager.Current is GameWorldRuntime && Vector3.Distance(Child.Position, start) > 1;
    }

    /// <summary>Goes to the bedroom, and checks for leaks there.</summary>
    /// <remarks>The bedroom has no classmates, and always the same launchers. In other areas, the numbers of both can differ from visit to visit.</remarks>
    protected void CheckForLeaksInBedroom()
    {
        // Otherwise a hand points at the wardrobe from time to time, and a badge hangs over it whenever the coins suffice for an outfit.
        Flags.Set(InGameFlags.BedroomTutorial_DidOpenWardrobe, true);
        Flags.Set(InGameFlags.FittingTutorial_DidBuyOutfit, true);
        TravelToDoorway(BedroomAreaData.Global.DoorwayToWorld);
        do
        {
            StandStill();

            // If the play time ended now, its timer would be missing from the census.
            GameManager.EndTime += TimeSpan.FromMinutes(1);

            // A stray tap, such as the last on a popup, may have begun a game with one of the toys, which lasts until the child is called away.
            Child.Controller.CancelCurrentInteraction();
            Play(seconds: 5);
        }
        while (!IsChildFree || Child.Controller.IsInteractingWithNewInteractiveObject);

        CheckForLeaks();
    }
}
