/*
 * Points a hand at a random swatch that is not selected, and waits until a swatch or the tab
 * changes or the player leaves. Add queues the step with listeners that can already cancel it,
 * Begin shows the hand and waits for its deletion, and End stores the flag that the caller passed
 * in.
 */
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>The tutorial step that points at another colour in a row of swatches.</summary>
public sealed class SelectingColour : FittingStep
{
    private readonly List<UiToggle> _toggles;
    private readonly InGameFlags _key;

    private SelectingColour(FittingTutorial tutorial, List<UiToggle> toggles, InGameFlags key) : base(tutorial)
    {
        _toggles = toggles;
        _key = key;
    }

    /// <summary>Adds the step if it has not been done yet. Returns whether it was added.</summary>
    public static bool Add(FittingTutorial tutorial, List<UiToggle> toggles, InGameFlags key)
    {
        if (!ApplyTutorialForceSetting(!Flags.GetFlag(key, false)))
            return false;
        var step = new SelectingColour(tutorial, toggles, key);
        tutorial.AddSequence(step);
        // Changing the tab only cancels the step, while changing a swatch also counts as having
        // done it.
        step.Listeners.OnChange(step.View.TabToggles, _ => step.Cancel());
        step.Listeners.OnChange(toggles, _ => step.CancelAndMarkDone());
        return true;
    }

    protected override IEnumerator Await() => AwaitPanel(View.Layout.ColourPanel);

    protected override IEnumerator Begin()
    {
        // If the second of three swatches is on, only the first or the third can be picked.
        var target = Rand.RandomItem(_toggles.FindAll(static toggle => !toggle.IsOn));
        var hand = Tutorial.Hand.Tap(target.SceneObject);
        Listeners.OnChange(_toggles, _ => hand.Delete());
        Listeners.OnChange(View.TabToggles, _ => Interrupt());
        Listeners.OnClick(View.Layout.ExitButton, Interrupt);
        yield return hand;
        Listeners.RemoveAll();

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
