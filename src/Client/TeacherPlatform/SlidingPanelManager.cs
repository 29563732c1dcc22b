using System;
using System.Collections.Generic;
using System.Numerics;
using Client.TeacherPlatform.Sections.Library;
using Client.TeacherPlatform.Utility;
using Client.TeacherPlatform.Utility.ClassSelection;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform;

/// <summary>Keeps the masters of all sliding panels and the four places where panels wait, and moves them.</summary>
public sealed class SlidingPanelManager : Scope
{
    private const float MoveSeconds = 0.15f;

    private readonly List<SlidingPanel> _assignees = [];

    public SlidingPanelManager(UiRect left, UiRect right, UiRect top, UiRect bottom, TeacherDashboardButton blockerButton) : base(keepScreenActive: false)
    {
        Instance = this;
        ContainerDic = new() { [PanelSide.Left] = left, [PanelSide.Right] = right, [PanelSide.Top] = top, [PanelSide.Bottom] = bottom };
        blockerButton.OnClick += BlockerClicked;
    }

    public static SlidingPanelManager? Instance { get; private set; }

    public override bool ShouldShowLoadingIcon => false;

    /// <summary>All living panels that have ever had a side.</summary>
    public IReadOnlyList<SlidingPanel> Assignees => _assignees;

    public Dictionary<PanelSide, UiRect> ContainerDic { get; }

    public static bool AnyPanelsVisible() => Instance?._assignees.Exists(static panel => panel.IsVisible) == true;

    /// <summary>Makes a panel that ends with a scope.</summary>
    public static TPanel Create<TPanel>(Scope scope, PanelSide side, bool autoShow) where TPanel : SlidingPanel
    {
        Require(side, "create and assign to");
        var panel = scope.SetDependant(Instance!.CloneMaster<TPanel>());
        if (autoShow)
            panel.Show(side);
        return panel;
    }

    /// <summary>Where a panel stands in its container while it is shown; it waits at zero.</summary>
    public static Vector2 GetInView(SlidingPanel panel, PanelSide side) => panel.Rect.Size * side switch
    {
        PanelSide.Right => -Vector2.UnitX,
        PanelSide.Left => Vector2.UnitX,
        PanelSide.Top => -Vector2.UnitY,
        _ => Vector2.UnitY,
    };

    /// <returns>The move.</returns>
    public Transient SetVisible(SlidingPanel panel, bool visible, PanelSide side)
    {
        if (visible)
            Require(side, "show");
        var from = panel.Rect.AnchoredPosition;
        var to = visible ? GetInView(panel, side) : Vector2.Zero;
        return panel.AnimateFor(MoveSeconds, share => panel.Rect.AnchoredPosition = Vector2.Lerp(from, to, share));
    }

    public bool IsSideAssigned(PanelSide side) => GetAssignee(side) != null;

    /// <summary>The panel that is shown on a side.</summary>
    public SlidingPanel? GetAssignee(PanelSide side) => _assignees.Find(panel => panel.IsVisible && panel.Side == side);

    public void AddAssignee(SlidingPanel panel)
    {
        if (_assignees.Contains(panel))
            throw new InvalidOperationException($"Tried adding a panel, but {panel.GetType().FullName} is already there");
        _assignees.Add(panel);
        panel.Deleted += _ => _assignees.Remove(panel);
    }

    public UiRect GetContainer(PanelSide side) => ContainerDic[side];

    public void DeletePanel(PanelSide side)
    {
        Require(side, "delete");
        if (GetAssignee(side) is { } panel)
            DeletePanel(panel);
    }

    public void DeletePanel(SlidingPanel panel)
    {
        if (panel.IsVisible)
            SetVisible(panel, false, panel.Side).Deleted += _ => panel.Delete();
        else
            panel.Delete();
    }

    public void BlockerClicked() => _assignees.FindAll(static panel => panel.IsVisible).ForEach(static panel => panel.HandleInputBlockerClicked());

    protected override void CreatePhysicals()
    {
        _ = new ProfilePanel(this);
        _ = new InfoSlidingPanel(this);
        _ = new FilterSlidingPanel(this);
        _ = new ClassSelectSlidingPanel(this);
        _ = new NotificationSlidingPanel(this);
        _ = new ActivityInfoSlidingPanel(this);
    }

    private static void Require(PanelSide side, string what)
    {
        if (side == PanelSide.Unassigned)
            throw new ArgumentException($"Cannot {what} 'Unassigned'");
    }
}
