using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.CharacterCustomization;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using static Client.Screens.Fitting.Tutorials.FittingTutorialHelper;

namespace Client.Screens.Fitting.Tutorials;

/// <summary>Points at an outfit of the open tab that the child could put on.</summary>
public sealed class SelectingItem : TutorialSequence
{
    public const InGameFlags Key = InGameFlags.FittingTutorial_DidSelectItem;

    private readonly Listeners _listeners = new();
    private readonly FittingScreen _screen;
    private readonly OutfitSlot _outfitSlot;
    private ItemSlot? _target;
    private Transient? _hand;
    private bool _myJobIsDone;

    private SelectingItem(FittingTutorial tutorial, OutfitSlot outfitSlot) : base(tutorial)
    {
        _screen = tutorial.Screen;
        _outfitSlot = outfitSlot;
    }

    public override bool InvolvingAdaptiveLearning => false;

    private FittingInterface View => _screen.Interface;

    /// <returns>Whether the child still needs the step.</returns>
    public static bool Add(FittingTutorial tutorial, OutfitSlot outfitSlot)
    {
        if (AlwaysHideTutorial || Flags.GetFlag(Key, false))
            return false;
        // Only the tab that was opened last is worth waiting for.
        (tutorial.GetSequence(typeof(SelectingItem)) as SelectingItem)?.Cancel();
        var step = new SelectingItem(tutorial, outfitSlot);
        tutorial.AddSequence(step);
        step._listeners.OnClick(tutorial.Screen.Interface.Layout.ExitButton, step.Cancel);
        step._listeners.OnClick(tutorial.Screen.Interface.Layout.RevertButton, step.Cancel);
        return true;
    }

    public void Cancel()
    {
        _listeners.RemoveAll();
        IsInterrupted = true;
        Tutorial.RemoveSequence(this);
    }

    protected override IEnumerator Await()
    {
        while (!IsInterrupted && !View.Layout.GenericPanel.Active)
            yield return null;
        _listeners.RemoveAll();
    }

    protected override IEnumerator Begin()
    {
        var choice = new Listeners();
        var guide = _screen.NewCoroutine(GuideSteps);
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
        _listeners.RemoveAll();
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
            _listeners.OnScroll(View.Layout.GenericScrollRectSnap, HideHand, FindItemToSelect);
            _listeners.OnChange(View.TabToggles, _ => LeaveTab());
            FindItemToSelect();
            while (_target == null && !_myJobIsDone)
            {
                yield return null;
                FindItemToSelect();
            }

            if (!_myJobIsDone)
            {
                _hand = Tutorial.Hand.Tap(_target!.SceneObject);
                _listeners.OnChange(TogglesOf(View.ItemSlots), _ => _hand.Delete());
                _listeners.OnClick(View.Layout.ExitButton, Interrupt);
                _listeners.OnClick(View.Layout.RevertButton, Interrupt);
                IsInterrupted = false;
                yield return _hand;
            }

            _listeners.RemoveAll();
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
