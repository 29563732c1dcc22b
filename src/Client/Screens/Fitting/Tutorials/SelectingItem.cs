using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.CharacterCustomization;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Screens.Fitting.Tutorials.FittingTutorialHelper;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Points at an outfit of the open tab that the child could put on.</summary>
public sealed class SelectingItem : FittingStep
{
    public const InGameFlags Key = InGameFlags.FittingTutorial_DidSelectItem;

    private readonly OutfitSlot _outfitSlot;
    private ItemSlot? _target;
    private Transient? _hand;
    private bool _myJobIsDone;

    private SelectingItem(FittingTutorial tutorial, OutfitSlot outfitSlot) : base(tutorial) => _outfitSlot = outfitSlot;

    /// <returns>Whether the child still needs the step.</returns>
    public static bool Add(FittingTutorial tutorial, OutfitSlot outfitSlot)
    {
        if (AlwaysHideTutorial || Flags.GetFlag(Key, false))
            return false;
        // Only the tab that was opened last is worth waiting for.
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
        var choice = new Listeners();
        var guide = Screen.NewCoroutine(GuideSteps);
        choice.OnChange(TogglesOf(View.ItemSlots), isOn =>
        {
            // Code switches places too when it fills another tab.
            if (!isOn || _myJobIsDone)
                return;
            IsInterrupted = false;
            guide.Delete();
        });
        yield return guide;
        choice.RemoveAll();
        Listeners.RemoveAll();
        _hand?.Delete();
    }

    protected override IEnumerator End()
    {
        Flags.Set(Key, true);
        yield break;
    }

    /// <summary>Points anew after each scroll, and ends with a choice or with the tab.</summary>
    private IEnumerator GuideSteps()
    {
        do
        {
            Listeners.OnScroll(View.Layout.GenericScrollRectSnap, HideHand, FindItemToSelect);
            Listeners.OnChange(View.TabToggles, _ => LeaveTab());
            FindItemToSelect();
            while (_target == null && !_myJobIsDone)
            {
                yield return null;
                FindItemToSelect();
            }

            if (!_myJobIsDone)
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
        while (IsInterrupted && !_myJobIsDone);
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
        _myJobIsDone = true;
        Interrupt();
    }

    private void Interrupt()
    {
        IsInterrupted = true;
        _hand?.Delete();
    }

    private void HideHand() => Tutorial.Hand.GetHandGesture(TutorialHand.GestureType.None);
}
