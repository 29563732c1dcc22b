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
    private ItemSlot? _target;
    private Transient? _hand;
    private bool _hasLeftTab;

    private SelectingItem(FittingTutorial tutorial, OutfitSlot outfitSlot) : base(tutorial) => _outfitSlot = outfitSlot;

    /// <summary>Adds the step if it has not been done yet. Returns whether it was added.</summary>
    public static bool Add(FittingTutorial tutorial, OutfitSlot outfitSlot)
    {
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
        var itemListeners = new Listeners();
        var guide = Screen.NewCoroutine(GuideSteps);
        itemListeners.OnChange(TogglesOf(View.ItemSlots), isOn =>
        {
            // Filling another tab also changes the toggles.
            if (!isOn || _hasLeftTab)
                return;
            IsInterrupted = false;
            guide.Delete();
        });
        yield return guide;
        itemListeners.RemoveAll();
        Listeners.RemoveAll();
        _hand?.Delete();
    }

    protected override IEnumerator End()
    {
        Flags.Set(Key, true);
        yield break;
    }

    /// <summary>Points at an item again after each scroll, until an item is selected or the tab is left.</summary>
    private IEnumerator GuideSteps()
    {
        do
        {
            Listeners.OnScroll(View.Layout.GenericScrollRectSnap, HideHand, FindItemToSelect);
            Listeners.OnChange(View.TabToggles, _ => LeaveTab());
            FindItemToSelect();
            while (_target == null && !_hasLeftTab)
            {
                yield return null;
                FindItemToSelect();
            }

            if (!_hasLeftTab)
            {
                _hand = Tutorial.Hand.Tap(_target!.SceneObject);
                Listeners.OnChange(TogglesOf(View.ItemSlots), _ => _hand.Delete());
                Listeners.OnClick(View.Layout.ExitButton, Interrupt);
                Listeners.OnClick(View.Layout.RevertButton, Interrupt);
                IsInterrupted = false;
                yield return _hand;
            }

            Listeners.RemoveAll();
        }
        while (IsInterrupted && !_hasLeftTab);
    }

    private void FindItemToSelect()
    {
        Interrupt();
        _target = View.CurrentOutfitSlot != _outfitSlot
            ? null
            : View.ItemSlots.Find(item =>
                item is { OutfitOption: not null, Toggle: { IsOn: false, Interactable: true } } && View.IsItemInTheVisibleFrame(item));
    }

    private void LeaveTab()
    {
        _hasLeftTab = true;
        Interrupt();
    }

    private void Interrupt()
    {
        IsInterrupted = true;
        _hand?.Delete();
    }
}
