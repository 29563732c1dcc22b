using System.Collections;
using Client.Account;
using Client.Activities.Common.UITutorial;
using GameEngine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Base of the wardrobe's steps: the hand follows whatever is to be tapped next, until the child has learnt the step or gone elsewhere.</summary>
/// <remarks>A step watches from the moment it is queued, so that what the child finds out by itself is not shown any more.</remarks>
public abstract class FittingStep(FittingTutorial tutorial, InGameFlags doneFlag) : TutorialSequence(tutorial)
{
    private const int LookAgainMs = 100;

    private Transient? _tapping;

    public override bool InvolvingAdaptiveLearning => false;

    public virtual bool IsWanted => ApplyTutorialForceSetting(!Flags.GetFlag(doneFlag, false));

    protected static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    protected FittingScreen Screen { get; } = tutorial.Screen;

    protected FittingInterface View => Screen.Interface;

    protected bool IsLearnt { get; private set; }

    /// <summary>False once the child is where the step makes no sense.</summary>
    protected abstract bool IsInPlace { get; }

    /// <summary>Begins to listen for what the step teaches.</summary>
    public abstract void Watch();

    public override void Cleanup() => _tapping?.Delete();

    /// <returns>Null while there is nothing to point at.</returns>
    protected abstract SceneObject? FindTarget();

    protected virtual void Learn()
    {
        IsLearnt = true;
        Flags.Set(doneFlag, true);
    }

    protected override IEnumerator Await()
    {
        IsInterrupted = !IsWanted;
        yield break;
    }

    protected override IEnumerator Begin()
    {
        SceneObject? shown = null;
        while (!IsLearnt && IsInPlace)
        {
            if (FindTarget() is var target && target != shown)
            {
                _tapping?.Delete();
                shown = target;
                _tapping = target == null ? null : Tutorial.Hand.Gesture2D(TutorialHand.GestureType.Tapping, target, follow: true);
            }

            yield return LookAgainMs;
        }

        IsInterrupted = !IsLearnt;
    }

    protected override IEnumerator End()
    {
        _tapping?.Delete();
        // The figure shows the change first.
        yield return GeneralDelay;
    }
}
