using System.Collections;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Screens.Fitting.Tutorials.FittingTutorialHelper;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Shows that there is more behind the tabs.</summary>
public sealed class SwitchingTabs : TutorialSequence
{
    private readonly Listeners _listeners = new();
    private readonly FittingScreen _screen;

    private SwitchingTabs(FittingTutorial tutorial) : base(tutorial) => _screen = tutorial.Screen;

    public override bool InvolvingAdaptiveLearning => false;

    /// <returns>Whether the child still needs the step.</returns>
    public static bool Add(FittingTutorial tutorial)
    {
        var isNeeded = !Flags.GetFlag(InGameFlags.FittingTutorial_DidSwitchTabs, false) && !tutorial.ContainsSequence(typeof(SwitchingTabs));
        if (!ApplyTutorialForceSetting(isNeeded))
            return false;
        var step = new SwitchingTabs(tutorial);
        tutorial.AddSequence(step);
        step._listeners.OnChange(tutorial.Screen.Interface.TabToggles, _ => step.CancelAndMarkDone());
        step._listeners.OnClick(tutorial.Screen.Interface.Layout.ExitButton, step.Cancel);
        return true;
    }

    public void Cancel()
    {
        _listeners.RemoveAll();
        IsInterrupted = true;
        Tutorial.RemoveSequence(this);
    }

    /// <summary>For a child that finds out by itself.</summary>
    public void CancelAndMarkDone()
    {
        Cancel();
        _screen.NewCoroutine(End);
    }

    protected override IEnumerator Await()
    {
        while (!IsInterrupted && !_screen.Interface.Layout.ColourPanel.Active)
            yield return null;
        _listeners.RemoveAll();
    }

    protected override IEnumerator Begin()
    {
        var hand = Tutorial.Hand.Tap(_screen.Interface.Layout.HeaderHair);
        _listeners.OnChange(_screen.Interface.TabToggles, _ => hand.Delete());
        _listeners.OnClick(_screen.Interface.Layout.ExitButton, () =>
        {
            IsInterrupted = true;
            hand.Delete();
        });
        yield return hand;
        _listeners.RemoveAll();
    }

    protected override IEnumerator End()
    {
        Flags.Set(InGameFlags.FittingTutorial_DidSwitchTabs, true);
        yield break;
    }
}
