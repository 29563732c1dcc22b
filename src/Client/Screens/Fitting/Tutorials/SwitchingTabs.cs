using System.Collections;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Screens.Fitting.Tutorials.FittingTutorialHelper;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Shows that there is more behind the tabs.</summary>
public sealed class SwitchingTabs : FittingStep
{
    private SwitchingTabs(FittingTutorial tutorial) : base(tutorial)
    {
    }

    /// <returns>Whether the child still needs the step.</returns>
    public static bool Add(FittingTutorial tutorial)
    {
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
