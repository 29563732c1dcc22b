using System.Collections;
using Client.Activities.Common.UITutorial;
using GameEngine;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>The base class for the steps of the wardrobe's tutorial. The player may complete a step without help while it is still queued.</summary>
public abstract class FittingStep(FittingTutorial tutorial) : TutorialSequence(tutorial)
{
    public override bool InvolvingAdaptiveLearning => false;

    protected FittingScreen Screen => tutorial.Screen;

    protected FittingInterface View => Screen.Interface;

    private protected Listeners Listeners { get; } = new();

    /// <summary>Removes the step from the queue without marking it as done.</summary>
    public void Cancel()
    {
        Listeners.RemoveAll();
        IsInterrupted = true;
        Tutorial.RemoveSequence(this);
    }

    /// <summary>Removes the step from the queue and marks it as done, because the player has done it without help.</summary>
    public void CancelAndMarkDone()
    {
        Cancel();
        Screen.NewCoroutine(End);
    }

    /// <summary>Waits until a panel is open. From then on, the step can no longer be removed from the queue.</summary>
    protected IEnumerator AwaitPanel(SceneObject panel)
    {
        while (!IsInterrupted && !panel.Active)
            yield return null;
        Listeners.RemoveAll();
    }

    protected void HideHand() => Tutorial.Hand.GetHandGesture(TutorialHand.GestureType.None);
}
