/*
 * Points a hand at one tab header until the player changes the tab or presses the exit button. Add
 * queues the step unless it is done or already queued, Begin waits for the hand to be deleted, and
 * End stores the flag.
 */
using System.Collections;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>The tutorial step that points at another tab.</summary>
public sealed class SwitchingTabs : FittingStep
{
    private SwitchingTabs(FittingTutorial tutorial) : base(tutorial)
    {
    }

    /// <summary>Adds the step if it has not been done yet. Returns whether it was added.</summary>
    public static bool Add(FittingTutorial tutorial)
    {
        // The flag is not set until the step has ended, so a step that is still queued has to be
        // looked up separately.
        var isNeeded = !Flags.GetFlag(InGameFlags.FittingTutorial_DidSwitchTabs, false) && !tutorial.ContainsSequence(typeof(SwitchingTabs));
        if (!ApplyTutorialForceSetting(isNeeded))
            return false;
        var step = new SwitchingTabs(tutorial);
        tutorial.AddSequence(step);
        step.Listeners.OnChange(step.View.TabToggles, _ => step.CancelAndMarkDone());
        step.Listeners.OnClick(step.View.Layout.ExitButton, step.Cancel);
        return true;
    }

    protected override IEnumerator Await() => AwaitPanel(View.Layout.ColourPanel);

    protected override IEnumerator Begin()
    {
        var hand = Tutorial.Hand.Tap(View.Layout.HeaderHair);
        // A change of any tab removes the hand, but only the exit button also sets IsInterrupted.
        Listeners.OnChange(View.TabToggles, _ => hand.Delete());
        Listeners.OnClick(View.Layout.ExitButton, () =>
        {
            IsInterrupted = true;
            hand.Delete();
        });
        yield return hand;
        Listeners.RemoveAll();
    }

    protected override IEnumerator End()
    {
        Flags.Set(InGameFlags.FittingTutorial_DidSwitchTabs, true);
        yield break;
    }
}
