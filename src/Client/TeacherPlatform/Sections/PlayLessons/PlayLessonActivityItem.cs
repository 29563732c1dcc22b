using System;
using Client.Localisation;
using Client.TeacherPlatform.Sections.DIYLessons;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>A button on the bar of a running lesson: the roll call, an activity, or the end of the lesson.</summary>
public sealed class PlayLessonActivityItem(Scope scope) : ActivityInfoBarItem(scope, isLessonEditorItem: false)
{
    public event Action? OnInfoClosed;

    /// <summary>What a button stands for.</summary>
    public enum ButtonType
    {
        RollCall = 0,

        /// <summary>Not used at present.</summary>
        Overview = 1,

        Normal = 2,
        End = 3,
    }

    /// <summary>The ways in which activities are played. Not used at present.</summary>
    public enum PlayType
    {
        /// <summary>The teacher leads the activity, and the screen shows a picture.</summary>
        Simple = 0,
        Complex = 1,

        /// <summary>The activity is a game, book or song on the screen.</summary>
        InGame = 2,
    }

    public ButtonType Type { get; private set; }

    /// <summary>Not used at present.</summary>
    public PlayType PlaybackType => GetPlayType();

    public bool IsSelected { get; private set; }

    /// <summary>Not used at present.</summary>
    public PlayType GetPlayType() => Activity is { IsDigitalActivity: true } ? PlayType.InGame : PlayType.Simple;

    public void Initialise(ClassroomActivity? activity, ButtonType type)
    {
        Type = type;
        SetData(activity);
        var isEnd = type == ButtonType.End;
        SceneObjectName = isEnd ? "END" : activity?.Name ?? "";
        Layout.UnitText.SceneObject.Active = !isEnd;
        Layout.NavigationButtonText.SceneObject.Active = isEnd;
        Layout.NavigationButtonText.Text = Strings.LessonPlay.End;
        SetSelected(false);
    }

    public override void SetData(ClassroomActivity? activity)
    {
        base.SetData(activity);
        Layout.InfoButton.SceneObject.Active = false;
        Layout.DeleteButton.SceneObject.Active = false;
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
        if (Type != ButtonType.Normal)
            return;
        base.InfoBeingPressed();
        ActivityInstructionsPopup.Create(Activity!).Deleted += _ => OnInfoClosed?.Invoke();
    }
}
