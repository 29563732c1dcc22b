using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.TeacherPlatform;

/// <summary>A panel that waits outside an edge of the screen, and slides in over the dimmed sections.</summary>
public abstract class SlidingPanel(Scope scope) : Physical(scope)
{
    private Transient? _showing;
    private Transient? _companionHold;

    /// <summary>Raised when the panel has finished sliding in. Not used at present.</summary>
    public event Action? OnShow;

    /// <summary>Raised when the panel has finished sliding out. Not used at present.</summary>
    public event Action? OnHide;

    public PanelSide Side { get; private set; }

    /// <summary>Other objects that move together with the panel. No panel has any at present.</summary>
    public List<SceneObject>? SlidesWith { get; private set; }

    /// <summary>Whether the panel is shown or sliding in. It is false as soon as the panel starts to slide out.</summary>
    public bool IsVisible => IsNotNullAndNotDeleted(_showing);

    public UiRect Rect => SceneObject.Get<UiRect>()!;

    /// <summary>Not used at present: a click beside the panel always calls <see cref="HandleInputBlockerClicked"/>.</summary>
    public virtual bool CanBeClosedWithBackground => true;

    private static SlidingPanelManager Manager => SlidingPanelManager.Instance!;

    /// <param name="side">The side to slide in from; ignored if the panel already has one.</param>
    /// <returns>A transient that ends when the panel has slid in.</returns>
    public Transient Show(PanelSide side)
    {
        if (IsVisible)
            throw new InvalidOperationException($"Already showing this particular panel: {GetType()}");
        if (Side == PanelSide.Unassigned)
            Assign(side);
        SetActive(true);
        PreShow();
        // The distance to slide is the panel's size, which may depend on its content.
        UiLayout.RebuildNow(Rect);
        _showing = NewTransient("Showing");
        TeacherPlatform.Instance!.BlockNonPopupAndPanelInput(_showing);
        return Move(isIn: true, () => OnShow?.Invoke());
    }

    public Transient Hide()
    {
        _showing?.Delete();
        var move = Move(isIn: false, () =>
        {
            OnHide?.Invoke();
            // The panel may have been shown again while it was sliding out.
            SetActive(IsVisible);
        });
        PostHide();
        return move;
    }

    /// <summary>Slides the panel out and then deletes it.</summary>
    public Transient DeletePanel()
    {
        var move = Hide();
        move.Deleted += _ => Delete();
        return move;
    }

    /// <summary>Assigns the panel to a side, hiding the panel that is currently shown there.</summary>
    public void Assign(PanelSide side)
    {
        Manager.GetAssignee(side)?.PutOnHold();
        Side = side;
        if (!Manager.Assignees.Contains(this))
            Manager.AddAssignee(this);
        SetParentAndReset(Manager.GetContainer(side).Transform);
        Rect.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Hides the panel and releases its side for another panel.</summary>
    public void PutOnHold()
    {
        if (!IsVisible)
            return;
        Hide();
        Side = PanelSide.Unassigned;
        RemoveParent();
    }

    /// <summary>Not used at present.</summary>
    public void AddSlideWith(params SceneObject?[] companions)
    {
        SlidesWith ??= [];
        SlidesWith.AddRange(companions.Where(static companion => companion.Exists())!);
    }

    /// <summary>Handles a click beside the panel.</summary>
    public virtual void HandleInputBlockerClicked() => Hide();

    /// <summary>Called before the panel slides in.</summary>
    protected virtual void PreShow()
    {
    }

    /// <summary>Called as soon as the panel begins to slide out.</summary>
    protected virtual void PostHide()
    {
    }

    private Transient Move(bool isIn, Action arrived)
    {
        var hold = HoldCompanions();
        var move = Manager.SetVisible(this, isIn, Side);
        move.Deleted += _ =>
        {
            hold.Delete();
            if (!IsDeleted)
                arrived();
        };
        return move;
    }

    /// <summary>Makes the panel the parent of the objects that move with it, until the returned transient or the panel ends.</summary>
    private Transient HoldCompanions()
    {
        // Release the companions from a move that is still running first, or their temporary parent would be remembered as their own.
        _companionHold?.Delete();
        var hold = NewTransient("Companions");
        _companionHold = hold;
        foreach (var companion in (SlidesWith ?? []).Select(static sceneObject => sceneObject.Transform))
        {
            var parent = companion.Parent;
            companion.SetParent(Transform);
            hold.Deleted += _ => companion.SetParent(parent);
        }

        return hold;
    }
}
