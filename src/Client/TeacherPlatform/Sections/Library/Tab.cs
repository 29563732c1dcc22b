using System;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.Tab;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>A tab in a tab bar. The owner of the bar keeps exactly one tab selected.</summary>
public class Tab(Scope scope) : BoundPhysical<TabLayout>(scope)
{
    /// <summary>Raised when the tab has been clicked and has selected itself.</summary>
    public event Action? OnClick;

    public override object PrefabKey => Prefabs.Tab;

    public void SetText(string text) => Layout.Text.Text = text;

    public void SetSelected(bool isSelected) =>
        Layout.Text.SetStyle(isSelected ? nameof(TeacherPlatformStyles.TabActive) : nameof(TeacherPlatformStyles.TabInactive));

    public void SimulateClick()
    {
        SetSelected(true);
        OnClick?.Invoke();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.Button.OnClick += SimulateClick;
    }
}
