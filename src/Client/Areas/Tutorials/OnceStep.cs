using System;
using System.Collections;
using System.Numerics;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Client.Screens;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>A tutorial step that is repeated until the player has completed it, which a flag of the account records.</summary>
public abstract class OnceStep(UITutorialSpots tutorial, InGameFlags doneFlag) : TutorialSequence(tutorial)
{
    public override bool InvolvingAdaptiveLearning => false;

    /// <summary>Whether the player has not completed a step yet and no step of its type is queued.</summary>
    protected static bool IsWanted<TStep>(UITutorialSpots tutorial, InGameFlags doneFlag) =>
        Pellora.WorldService != null && !Flags.GetFlag(doneFlag, false) && !tutorial.ContainsSequence(typeof(TStep));

    /// <summary>Makes taps on the hand reach what it points at, for as long as a gesture is shown.</summary>
    protected void LeadTapsTo(RaycastResult target, Transient gesture)
    {
        var controller = GameWorldRuntime.Player.Controller;
        Func<Vector2, RaycastResult?> targetOfTap = point => Tutorial.Hand.IsUnder(point) ? target : null;
        controller.TutorialTarget = targetOfTap;
        gesture.Deleted += _ =>
        {
            if (controller.TutorialTarget == targetOfTap)
                controller.TutorialTarget = null;
        };
    }

    protected override IEnumerator End()
    {
        Flags.Set(doneFlag, true);
        yield break;
    }
}
