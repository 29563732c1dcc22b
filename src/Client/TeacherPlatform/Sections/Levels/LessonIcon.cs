using System;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Lessons.LessonIcon;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Keys = Client.Assets.Screens.TeacherPlatform.Lessons;

namespace Client.TeacherPlatform.Sections.Levels;

/// <summary>The card of a lesson, from which it is started or read.</summary>
public sealed class LessonIcon(Scope scope) : BoundPhysical<LessonIconLayout>(scope), IPoolable
{
    // A lesson that was only looked into does not count as taught.
    private const int SecondsToCount = 300;
    private const int LevelLessonTopPadding = 50;

    public event Action? OnStartLessonClicked;

    public event Action? OnPreviewLessonClicked;

    public event Action? OnCopyLessonClicked;

    public event Action? OnEditLessonClicked;

    public event Action? OnDeleteOrStarClicked;

    public override object PrefabKey => Keys.LessonIcon;

    /// <summary>Whether the selected class has had a lesson.</summary>
    public static bool WasTaught(ClassroomLesson lesson) =>
        LessonScheduler.History.Any(taught => taught.LessonId == lesson.Guid && taught.TimeSpent > SecondsToCount);

    /// <param name="colourIndex">Below 0 for any colour.</param>
    public void SetData(string unitName, string name, string duration, string level, bool useWrenfoldIcon, bool centerUnitName, int colourIndex)
    {
        Layout.LessonType.Text = unitName;
        Layout.LessonType.Alignment = centerUnitName ? UiAlignment.MiddleCentre : UiAlignment.MiddleLeft;
        Layout.LessonName.Text = name;
        Layout.DurationText.Text = duration;
        Layout.LevelText.Text = level;
        ShowBadge(useWrenfoldIcon);
        Layout.OverlayCanvasRenderer.Color = CardColours.Overlay(colourIndex);
        SetEditCopyDeleteButtonsActive(false);
        Layout.PreviewButton.SceneObject.Active = TeacherPlatform.Instance!.AllowOverview;
    }

    /// <summary>Gives the card the pictures and the mark of a lesson, and lets its buttons lead there.</summary>
    public void StandFor(ClassroomLesson lesson, NavigationPackage preview)
    {
        var activities = lesson.DigitalActivities;
        // The first activity is the greeting, which all lessons have.
        SceneObject.Find("Frame/Picture")!.Get<UiPicture>()!.ShowIcon(activities.Take(2).LastOrDefault()?.LessonImage, Scope);
        foreach (var (place, icon) in SceneObject.Find("Activities")!.GetBelow<UiImage>().Index())
            icon.ShowIcon(activities.ElementAtOrDefault(place)?.GetIcon(), Scope);
        MarkAsComplete(WasTaught(lesson));
        OnStartLessonClicked += () => LessonStarter.Start(Scope, lesson);
        OnPreviewLessonClicked += () => TeacherPlatform.Instance!.Navigation.NavigateTo(preview);
    }

    /// <summary>Moves what the card lists down, below the picture.</summary>
    public void SetLevelLessonLayout()
    {
        var column = Layout.LessonIconVerticalLayoutGroup;
        column.Alignment = UiAlignment.MiddleCentre;
        column.Padding = column.Padding with { Top = LevelLessonTopPadding };
    }

    public void SetAsClassroomAtHomeCustomlevel()
    {
        Layout.PreviewButton.SceneObject.Active = false;
        ShowBadge(isOurs: true);
    }

    public void MarkAsComplete(bool isComplete) => Layout.DoneSceneObject.Active = isComplete;

    public void SetEditCopyDeleteButtonsActive(bool active) =>
        Layout.CopyButton.SceneObject.Active = Layout.DeleteButton.SceneObject.Active = Layout.EditButton.SceneObject.Active = active;

    public void Start() => OnStartLessonClicked?.Invoke();

    public void Preview() => OnPreviewLessonClicked?.Invoke();

    public void Copy() => OnCopyLessonClicked?.Invoke();

    public void Edit() => OnEditLessonClicked?.Invoke();

    public void DeleteOrStarButton() => OnDeleteOrStarClicked?.Invoke();

    public void ReleasedFromPool() => DropHandlers();

    public void ReturnedToPool() => DropHandlers();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.StartButton.OnClick += Start;
        Layout.PreviewButton.OnClick += Preview;
        Layout.CopyButton.OnClick += Copy;
        Layout.EditButton.OnClick += Edit;
        Layout.DeleteButton.OnClick += DeleteOrStarButton;
    }

    private void DropHandlers() => OnStartLessonClicked = OnPreviewLessonClicked = OnCopyLessonClicked = OnEditLessonClicked = OnDeleteOrStarClicked = null;

    private void ShowBadge(bool isOurs)
    {
        Layout.WrenfoldIcon.SceneObject.Active = isOurs;
        Layout.MyLessonIcon.SceneObject.Active = !isOurs;
    }
}
