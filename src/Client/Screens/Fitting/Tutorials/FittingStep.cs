using System.Collections;
using Client.Activities.Common.UITutorial;
using GameEngine;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>The base class for the steps of the wardrobe's tutorial. The player may complete a step without help before it begins.</summary>
public abstract class FittingStep(FittingTutorial tutorial) : TutorialSequence(tutorial)
{
    public override bool InvolvingAdaptiveLearning => false;

    protected FittingScreen Screen => tutorial.Screen;

    protected FittingInterface View => Screen.Interface;

    private protected Listeners Listeners { get; } = new();

    /// <summary>Drops the step, whether it is queued or waits for its panel, without marking it as done.</summary>
    public void Cancel()
    {
        Listeners.RemoveAll();
        IsInterrupted = true;
        Tutorial.RemoveSequence(this);
    }

    /// <summary>Drops the step and marks it as done, because the player has done it without help.</summary>
    public void CancelAndMarkDone()
    {
        Cancel();
        Screen.NewCoroutine(End);
    }

    /// <summary>Waits until a panel is open, and then removes the listeners that cancel the step before it begins.</summary>
    protected IEnumerator AwaitPanel(SceneObject panel)
    {
        while (!IsInterrupted && !panel.Active)
            yield return null;
        Listeners.RemoveAll();
    }

    protected void HideHand() => Tutorial.Hand.GetHandGesture(TutorialHand.GestureType.None);
}
