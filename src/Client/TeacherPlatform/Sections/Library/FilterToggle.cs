using System;
using System.Numerics;
using Client.Layouts.Screens.TeacherPlatform.Library.FilterToggle;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>A toggle of the filter panel, which is as wide as its label. Not used at present.</summary>
public sealed class FilterToggle(Scope scope) : BoundPhysical<FilterToggleLayout>(scope), IPoolable
{
    private const float HorizontalPadding = 4;
    private const float MaxWidth = 170;

    /// <summary>Raised with the new state.</summary>
    public event Action<bool>? OnClick;

    public override object PrefabKey => Keys.FilterToggle;

    /// <summary>The value that the toggle represents.</summary>
    public string ButtonKey { get; set; } = "";

    /// <summary>The label, which also determines the size of the toggle.</summary>
    public string ButtonDisplayName
    {
        get => Layout.Text.Text;
        set
        {
            var toggle = Layout.Toggle.UiRect;
            Layout.Text.Text = value;
            // Measure the label without a width limit first.
            Layout.LayoutElement.PreferredWidth = -1;
            UiLayout.RebuildNow(toggle);
            var labelSize = Layout.Text.UiRect.Size;
            var width = Math.Min(labelSize.X + HorizontalPadding, MaxWidth);
            Layout.Text.WordWrap = width == MaxWidth;
            Layout.LayoutElement.PreferredWidth = width;
            toggle.Size = new Vector2(width, labelSize.Y);
        }
    }

    public bool ToggleState
    {
        get => Layout.Toggle.ToggleState;
        set => Layout.Toggle.ToggleState = value;
    }

    public void TriggerOnClickEvent() => OnClick?.Invoke(ToggleState);

    public void ReleasedFromPool()
    {
    }

    public void ReturnedToPool()
    {
        ButtonDisplayName = "Filter";
        ButtonKey = "";
        OnClick = null;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.Toggle.OnClick += TriggerOnClickEvent;
    }
}
