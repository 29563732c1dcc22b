using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.TeacherPlatform;

/// <summary>A drawer: it waits outside an edge of the screen, and slides in over the dimmed sections.</summary>
public abstract class SlidingPanel(Scope scope) : Physical(scope)
{
    private Transient? _showing;
    private Transient? _companionHold;

    /// <summary>Raised when the panel has come in.</summary>
    public event Action? OnShow;

    /// <summary>Raised when the panel has gone out.</summary>
    public event Action? OnHide;

    public PanelSide Side { get; private set; }

    /// <summary>What travels with the panel while it moves.</summary>
    public List<SceneObject>? SlidesWith { get; private set; }

    /// <summary>From the start of the way in to the start of the way out.</summary>
    public bool IsVisible => IsNotNullAndNotDeleted(_showing);

    public UiRect Rect => SceneObject.Get<UiRect>()!;

    public virtual bool CanBeClosedWithBackground => true;

    private static SlidingPanelManager Manager => SlidingPanelManager.Instance!;

    /// <param name="side">Counts only for a panel that has none yet.</param>
    public Transient Show(PanelSide side)
    {
        if (IsVisible)
            throw new InvalidOperationException($"Already showing this particular panel: {GetType()}");
        if (Side == PanelSide.Unassigned)
            Assign(side);
        SetActive(true);
        PreShow();
        // The way in is as long as the panel, which may take its size from its content.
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
            // It may have been called back on its way out.
            SetActive(IsVisible);
        });
        PostHide();
        return move;
    }

    /// <summary>Slides out, and is deleted then.</summary>
    public Transient DeletePanel()
    {
        var move = Hide();
        move.Deleted += _ => Delete();
        return move;
    }

    /// <summary>Takes a side, from the panel that is shown there if need be.</summary>
    public void Assign(PanelSide side)
    {
        Manager.GetAssignee(side)?.PutOnHold();
        Side = side;
        if (!Manager.Assignees.Contains(this))
            Manager.AddAssignee(this);
        SetParentAndReset(Manager.GetContainer(side).Transform);
        Rect.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Leaves its side to another panel.</summary>
    public void PutOnHold()
    {
        if (!IsVisible)
            return;
        Hide();
        Side = PanelSide.Unassigned;
        RemoveParent();
    }

    public void AddSlideWith(params SceneObject?[] things) => (SlidesWith ??= []).AddRange(things.Where(static thing => thing.Exists())!);

    /// <summary>The teacher has tapped beside the panel.</summary>
    public virtual void HandleInputBlockerClicked() => Hide();

    protected virtual void PreShow()
    {
    }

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

    /// <summary>Puts what travels with the panel under it, until the returned handle or the panel ends.</summary>
    private Transient HoldCompanions()
    {
        // End a move that is still running first, or the companions' temporary parent would be remembered as their own.
        _companionHold?.Delete();
        var hold = _companionHold = NewTransient("Companions");
        foreach (var companion in (SlidesWith ?? []).Select(static thing => thing.Transform))
        {
            var parent = companion.Parent;
            companion.SetParent(Transform);
            hold.Deleted += _ => companion.SetParent(parent);
        }

        return hold;
    }
}
