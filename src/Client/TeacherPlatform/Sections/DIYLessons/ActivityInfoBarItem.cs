using System;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ActivityInfoElement;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>One card of the activity bar.</summary>
public class ActivityInfoBarItem(Scope scope) : BoundPhysical<ActivityInfoElementLayout>(scope)
{
    public event Action? OnItemPressed;

    public event Action? OnInfoPressed;

    public override object PrefabKey => Prefabs.ActivityInfoElement;

    public ClassroomActivity? Activity { get; private set; }

    /// <summary>Whether no arrow and no edge hides a part of it.</summary>
    public bool IsFullyInDisplay { get; set; }

    public void SetData(ClassroomActivity? activity)
    {
        Activity = activity;
        Layout.ActivityText.Text = activity?.Name ?? "";
        Layout.UnitText.Text = activity?.GetActivityDataDisplayName() ?? "";
        if (activity == null)
            return;
        Layout.ActivityIconImage.ShowIcon(activity.GetIcon(), Scope);
        activity.SetDurationText(Layout.DurationText);
    }

    /// <summary>Does what a tap does.</summary>
    public void Click() => Layout.RootButton.Press();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.RootButton.OnClick += () => OnItemPressed?.Invoke();
        Layout.InfoButton.OnClick += InfoBeingPressed;
    }

    protected virtual void InfoBeingPressed() => OnInfoPressed?.Invoke();
}
