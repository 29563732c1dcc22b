using System;
using Client.Localisation;
using Client.TeacherPlatform.Sections.DIYLessons;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>A button of the lesson that is being played: the roll call, an activity, or the end.</summary>
public sealed class PlayLessonActivityItem(Scope scope) : ActivityInfoBarItem(scope)
{
    public event Action? OnInfoClosed;

    public enum ButtonType
    {
        RollCall = 0,
        Overview = 1,
        Normal = 2,
        End = 3,
    }

    public ButtonType Type { get; private set; }

    public bool IsSelected { get; private set; }

    public void Initialise(ClassroomActivity? activity, ButtonType type)
    {
        Type = type;
        SetData(activity);
        SceneObjectName = activity?.Name ?? "END";
        Layout.NavigationButtonText.SceneObject.Active = type == ButtonType.End;
        Layout.NavigationButtonText.Text = Strings.LessonPlay.End;
        SetSelected(false);
    }

    public void SetSelected(bool isSelected)
    {
        IsSelected = isSelected;
        Layout.InfoButton.Interactable = false;
        Layout.InfoButton.SceneObject.Active = isSelected && Type == ButtonType.Normal && TeacherPlatform.Instance!.AllowOverview;
        Layout.DarkenSceneObject.Active = !isSelected;
    }

    public void EnableInfoButton() => Layout.InfoButton.Interactable = Type == ButtonType.Normal;

    protected override void InfoBeingPressed()
    {
        base.InfoBeingPressed();
        ActivityInstructionsPopup.Create(Activity!).Deleted += _ => OnInfoClosed?.Invoke();
    }
}
