using System;
using Client.Layouts.Screens.TeacherPlatform.Library.FilterToggle;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>One choice of the filter panel, as wide as its label.</summary>
public sealed class FilterToggle(Scope scope) : BoundPhysical<FilterToggleLayout>(scope)
{
    /// <summary>Raised with the new state.</summary>
    public event Action<bool>? OnClick;

    public override object PrefabKey => Keys.FilterToggle;

    public string ButtonDisplayName
    {
        get => Layout.Text.Text;
        set => Layout.Text.Text = value;
    }

    public bool ToggleState
    {
        get => Layout.Toggle.ToggleState;
        set => Layout.Toggle.ToggleState = value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.Toggle.OnClick += () => OnClick?.Invoke(ToggleState);
    }
}
