using System.Collections;
using Client.CharacterCustomization;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Screens.Fitting.Tutorials.FittingTutorialHelper;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>The tutorial step that points at an outfit in the open tab that can be tried on.</summary>
public sealed class SelectingItem : FittingStep
{
    public const InGameFlags Key = InGameFlags.FittingTutorial_DidSelectItem;

    private readonly OutfitSlot _outfitSlot;
    private Outcome _outcome;
    private Transient? _hand;

    private SelectingItem(FittingTutorial tutorial, OutfitSlot outfitSlot) : base(tutorial) => _outfitSlot = outfitSlot;

    /// <summary>Whether the step has ended, and how.</summary>
    private enum Outcome
    {
        /// <summary>No item is selected yet. Another one may have to be pointed at, because the grid was scrolled.</summary>
        Open,
        Selected,
        LeftTab,
    }

    /// <summary>Adds the step if it has not been done yet. Returns whether it was added.</summary>
    public static bool Add(FittingTutorial tutorial, OutfitSlot outfitSlot)
    {
        // The debug setting that forces tutorials on is ignored here.
        if (AlwaysHideTutorial || Flags.GetFlag(Key, false))
            return false;
        // A step for another tab would wait for a tab that is no longer open.
        (tutorial.GetSequence(typeof(SelectingItem)) as SelectingItem)?.Cancel();
        var step = new SelectingItem(tutorial, outfitSlot);
        tutorial.AddSequence(step);
        step.Listeners.OnClick(step.View.Layout.ExitButton, step.Cancel);
        step.Listeners.OnClick(step.View.Layout.RevertButton, step.Cancel);
        return true;
    }

    protected override IEnumerator Await() => AwaitPanel(View.Layout.GenericPanel);

    protected override IEnumerator Begin()
    {
        Listeners.OnChange(TogglesOf(View.ItemSlots), isOn => StopPointing(isOn ? Outcome.Selected : Outcome.Open));
        Listeners.OnChange(View.TabToggles, _ => StopPointing(Outcome.LeftTab));
        Listeners.OnScroll(View.Layout.GenericScrollRectSnap, HideHand, () => StopPointing(Outcome.Open));
        while (_outcome == Outcome.Open && !IsInterrupted)
        {
            if (FindItemToSelect() is { } item)
            {
                _hand = Tutorial.Hand.Tap(item.SceneObject);
                yield return _hand;
            }

            yield return null;
        }

        Listeners.RemoveAll();
        IsInterrupted |= _outcome == Outcome.LeftTab;
    }

    protected override IEnumerator End()
    {
        Flags.Set(Key, true);
        yield break;
    }

    /// <summary>Returns an item on the visible page that the player can try on, if there is one and the tab has been filled.</summary>
    private ItemSlot? FindItemToSelect() => View.CurrentOutfitSlot != _outfitSlot
        ? null
        : View.ItemSlots.Find(item =>
            item is { OutfitOption: not null, Toggle: { IsOn: false, Interactable: true } } && View.IsItemInTheVisibleFrame(item));

    /// <summary>Removes the hand, and stores how the step ends unless that is already decided.</summary>
    private void StopPointing(Outcome outcome)
    {
        // Filling another tab also changes the toggles of the items.
        if (_outcome == Outcome.Open)
            _outcome = outcome;
        _hand?.Delete();
    }
}
