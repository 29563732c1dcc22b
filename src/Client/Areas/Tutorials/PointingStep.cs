using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Areas.Tutorials;

/// <summary>A tutorial step that points at an object in the bedroom until the player has used it. It pauses while another screen is open.</summary>
/// <param name="waitSeconds">The time after which the hand appears again if the player has tapped the target but not reached it, in seconds.</param>
public abstract class PointingStep(UITutorialSpots tutorial, InGameFlags doneFlag, float waitSeconds) : OnceStep(tutorial, doneFlag)
{
    private Transient? _coverWatcher;
    private Transient? _tapping;
    private Transient? _waiting;
    private Transient? _interruption;
    private bool _wasUsed;

    protected Area Bedroom => (Area)Tutorial.Scope;

    protected abstract Interactable Target { get; }

    /// <summary>Whether the hand follows its target when it comes back after an interruption.</summary>
    protected virtual bool FollowsAfterInterruption => false;

    public override void Cleanup() => StopPointing();

    protected override IEnumerator Begin()
    {
        Target.OnPreInteract += DismissByTapping;
        Target.OnInteract += MarkUsed;
        // The bedroom owns it, because the tutorial is suspended while the fitting screen is open.
        _coverWatcher = Bedroom.SetDependant(new ScreenCoverWatcher(PauseByInterruption, ResumeByInterruption));
        while (!_wasUsed)
        {
            if (!ScreenCoverWatcher.IsCovered)
                yield return ShowGuidance(follow: false);
            if (_interruption != null)
            {
                yield return _interruption;
            }
            else
            {
                _waiting = Bedroom.NewTimerf(waitSeconds);
                yield return _waiting;
            }
        }

        StopPointing();
    }

    /// <summary>Shows the hand on the target and returns the gesture.</summary>
    protected virtual Transient ShowGuidance(bool follow)
    {
        _tapping = Tutorial.Hand.Gesture(TutorialHand.GestureType.Tapping, Target.SceneObject, follow: follow);
        return _tapping;
    }

    protected virtual void HideGuidance() => _tapping?.Delete();

    private void DismissByTapping(Actor player) => _tapping?.Delete();

    private void MarkUsed(Actor player)
    {
        _wasUsed = true;
        _waiting?.Delete();
    }

    private void PauseByInterruption()
    {
        HideGuidance();
        _interruption ??= Bedroom.NewTransient();
    }

    private void ResumeByInterruption()
    {
        _interruption?.Delete();
        _interruption = null;
        // The tutorial is still suspended when the fitting screen closes, and would show the hand once more before it ends the step.
        if (!_wasUsed)
            ShowGuidance(FollowsAfterInterruption);
    }

    private void StopPointing()
    {
        _coverWatcher?.Delete();
        Target.OnPreInteract -= DismissByTapping;
        Target.OnInteract -= MarkUsed;
        HideGuidance();
    }
}
