using System.Collections;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using GameEngine;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Screens.Fitting.Tutorials.FittingTutorialHelper;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Points at another colour of a row.</summary>
public sealed class SelectingColour : TutorialSequence
{
    private readonly Listeners _listeners = new();
    private readonly FittingScreen _screen;
    private readonly List<UiToggle> _toggles;
    private readonly InGameFlags _key;

    private SelectingColour(FittingTutorial tutorial, List<UiToggle> toggles, InGameFlags key) : base(tutorial)
    {
        _screen = tutorial.Screen;
        _toggles = toggles;
        _key = key;
    }

    public override bool InvolvingAdaptiveLearning => false;

    /// <returns>Whether the child still needs the step.</returns>
    public static bool Add(FittingTutorial tutorial, List<UiToggle> toggles, InGameFlags key)
    {
        if (!ApplyTutorialForceSetting(!Flags.GetFlag(key, false)))
            return false;
        var step = new SelectingColour(tutorial, toggles, key);
        tutorial.AddSequence(step);
        step._listeners.OnChange(tutorial.Screen.Interface.TabToggles, _ => step.Cancel());
        step._listeners.OnChange(toggles, _ => step.CancelAndMarkDone());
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
        var target = Rand.RandomItem(_toggles.FindAll(static toggle => !toggle.IsOn));
        var hand = Tutorial.Hand.Tap(target.SceneObject);
        _listeners.OnChange(_toggles, _ => hand.Delete());
        _listeners.OnChange(_screen.Interface.TabToggles, _ => Interrupt());
        _listeners.OnClick(_screen.Interface.Layout.ExitButton, Interrupt);
        yield return hand;
        _listeners.RemoveAll();

        void Interrupt()
        {
            IsInterrupted = true;
            hand.Delete();
        }
    }

    protected override IEnumerator End()
    {
        Flags.Set(_key, true);
        yield break;
    }
}
