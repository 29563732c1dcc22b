using System.Collections;
using Client.Activities.Common.UITutorial;
using GameEngine;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Base of the steps of the wardrobe's tutorial, which the child can overtake while they are queued.</summary>
public abstract class FittingStep(FittingTutorial tutorial) : TutorialSequence(tutorial)
{
    public override bool InvolvingAdaptiveLearning => false;

    protected FittingScreen Screen => tutorial.Screen;

    protected FittingInterface View => Screen.Interface;

    private protected Listeners Listeners { get; } = new();

    /// <summary>Takes the step out of the queue without counting it as done.</summary>
    public void Cancel()
    {
        Listeners.RemoveAll();
        IsInterrupted = true;
        Tutorial.RemoveSequence(this);
    }

    /// <summary>For a child that finds out by itself.</summary>
    public void CancelAndMarkDone()
    {
        Cancel();
        Screen.NewCoroutine(End);
    }

    /// <summary>Waits for the part of the wardrobe in which the step makes sense. From then on it can't be overtaken.</summary>
    protected IEnumerator AwaitPanel(SceneObject panel)
    {
        while (!IsInterrupted && !panel.Active)
            yield return null;
        Listeners.RemoveAll();
    }
}
