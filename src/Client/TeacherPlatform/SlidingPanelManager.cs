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

/// <summary>Loads the masters of all sliding panels, and moves the panels in and out at the four edges of the screen.</summary>
public sealed class SlidingPanelManager : Scope
{
    private const float MoveSeconds = 0.15f;

    private readonly List<SlidingPanel> _assignees = [];

    public SlidingPanelManager(UiRect left, UiRect right, UiRect top, UiRect bottom, TeacherDashboardButton blockerButton) : base(keepScreenActive: false)
    {
        Instance = this;
        Deleted += static _ => Instance = null;
        ContainerDic = new()
        {
            [PanelSide.Left] = left,
            [PanelSide.Right] = right,
            [PanelSide.Top] = top,
            [PanelSide.Bottom] = bottom,
        };
        blockerButton.OnClick += BlockerClicked;
    }

    public static SlidingPanelManager? Instance { get; private set; }

    public override bool ShouldShowLoadingIcon => false;

    /// <summary>All existing panels that have been assigned to a side at least once.</summary>
    public IReadOnlyList<SlidingPanel> Assignees => _assignees;

    public Dictionary<PanelSide, UiRect> ContainerDic { get; }

    public static bool AnyPanelsVisible() => Instance?._assignees.Exists(static panel => panel.IsVisible) == true;

    /// <summary>Creates a panel that is deleted with a scope.</summary>
    /// <param name="side">The side on which the panel is shown. Without <paramref name="autoShow"/>, the panel is not assigned to it yet.</param>
    public static TPanel Create<TPanel>(Scope scope, PanelSide side, bool autoShow) where TPanel : SlidingPanel
    {
        RequireAssignedSide(side, "create and assign to");
        var panel = scope.SetDependant(Instance!.CloneMaster<TPanel>());
        if (autoShow)
            panel.Show(side);
        return panel;
    }

    /// <summary>Returns the position of a shown panel in its container. A hidden panel is at zero.</summary>
    public static Vector2 GetInView(SlidingPanel panel, PanelSide side) => panel.Rect.Size * side switch
    {
        PanelSide.Right => -Vector2.UnitX,
        PanelSide.Left => Vector2.UnitX,
        PanelSide.Top => -Vector2.UnitY,
        _ => Vector2.UnitY,
    };

    /// <returns>A transient that ends when the panel has arrived.</returns>
    public Transient SetVisible(SlidingPanel panel, bool visible, PanelSide side)
    {
        if (visible)
            RequireAssignedSide(side, "show");
        var from = panel.Rect.AnchoredPosition;
        var to = visible ? GetInView(panel, side) : Vector2.Zero;
        return panel.AnimateFor(MoveSeconds, progress => panel.Rect.AnchoredPosition = Vector2.Lerp(from, to, progress));
    }

    /// <summary>Not used at present.</summary>
    public bool IsSideAssigned(PanelSide side) => GetAssignee(side) != null;

    /// <summary>Returns the panel that is shown on a side, or null.</summary>
    public SlidingPanel? GetAssignee(PanelSide side) => _assignees.Find(panel => panel.IsVisible && panel.Side == side);

    public void AddAssignee(SlidingPanel panel)
    {
        if (_assignees.Contains(panel))
            throw new InvalidOperationException($"Tried adding a panel, but {panel.GetType().FullName} is already there");
        _assignees.Add(panel);
        panel.Deleted += _ => _assignees.Remove(panel);
    }

    public UiRect GetContainer(PanelSide side) => ContainerDic[side];

    /// <summary>Not used at present.</summary>
    public void DeletePanel(PanelSide side)
    {
        RequireAssignedSide(side, "delete");
        if (GetAssignee(side) is { } panel)
            DeletePanel(panel);
    }

    /// <summary>Not used at present.</summary>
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

    private static void RequireAssignedSide(PanelSide side, string operation)
    {
        if (side == PanelSide.Unassigned)
            throw new ArgumentException($"Cannot {operation} 'Unassigned'");
    }
}
