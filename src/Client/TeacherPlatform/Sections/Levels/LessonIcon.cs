using System;
using System.Collections.Generic;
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

/// <summary>The card of a lesson, with buttons that start the lesson or open its plan.</summary>
public sealed class LessonIcon(Scope scope) : BoundPhysical<LessonIconLayout>(scope), IPoolable
{
    /// <summary>A lesson counts as taught if it was played for longer than this.</summary>
    private const int MinSecondsTaught = 300;

    /// <summary>The top padding of the column on the card of a level's lesson.</summary>
    private const int LevelLessonTopPadding = 50;

    private static readonly Color UnreadableOverlay = new(0.5f, 0.5f, 0.5f, 0.8f);

    public event Action? OnStartLessonClicked;

    public event Action? OnPreviewLessonClicked;

    /// <summary>Not used at present: lessons cannot be edited here, so the button is hidden.</summary>
    public event Action? OnCopyLessonClicked;

    /// <inheritdoc cref="OnCopyLessonClicked"/>
    public event Action? OnEditLessonClicked;

    /// <inheritdoc cref="OnCopyLessonClicked"/>
    public event Action? OnDeleteOrStarClicked;

    public override object PrefabKey => Keys.LessonIcon;

    /// <param name="colourIndex">The index of the card's colour; a negative number selects a random one.</param>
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
        Layout.StartButton.SceneObject.Active = true;
    }

    /// <summary>Shows a lesson's pictures and whether it was taught, and connects the buttons to the lesson.</summary>
    /// <param name="lesson">The lesson to show.</param>
    /// <param name="preview">The request that opens the lesson's plan.</param>
    public void ShowLesson(ClassroomLesson lesson, NavigationPackage preview)
    {
        ShowPictures(lesson.DigitalActivities);
        MarkAsComplete(WasTaught(lesson));
        OnStartLessonClicked += () => LessonStarter.Start(Scope, lesson);
        OnPreviewLessonClicked += () => TeacherPlatform.Instance!.Navigation.NavigateTo(preview);
    }

    /// <summary>Shows a card with a grey bar and without buttons, for a lesson that cannot be read.</summary>
    public void ShowAsUnreadable()
    {
        ShowPictures([]);
        MarkAsComplete(false);
        Layout.OverlayCanvasRenderer.Color = UnreadableOverlay;
        Layout.PreviewButton.SceneObject.Active = false;
        Layout.StartButton.SceneObject.Active = false;
    }

    /// <summary>Sets the alignment and the top padding of the card's column. This has no effect at present, because the column is disabled.</summary>
    public void SetLevelLessonLayout()
    {
        var column = Layout.LessonIconVerticalLayoutGroup;
        column.Alignment = UiAlignment.MiddleCentre;
        column.Padding = column.Padding with { Top = LevelLessonTopPadding };
    }

    /// <summary>Hides the preview button. Never called at present, because no level sets <c>UseClassroomAtHomeLessonIcon</c>.</summary>
    public void SetAsClassroomAtHomeCustomlevel()
    {
        Layout.PreviewButton.SceneObject.Active = false;
        ShowBadge(isOurs: true);
    }

    public void MarkAsComplete(bool isComplete) => Layout.DoneSceneObject.Active = isComplete;

    public void SetEditCopyDeleteButtonsActive(bool active)
    {
        Layout.CopyButton.SceneObject.Active = active;
        Layout.DeleteButton.SceneObject.Active = active;
        Layout.EditButton.SceneObject.Active = active;
    }

    public void Start() => OnStartLessonClicked?.Invoke();

    public void Preview() => OnPreviewLessonClicked?.Invoke();

    public void Copy() => OnCopyLessonClicked?.Invoke();

    public void Edit() => OnEditLessonClicked?.Invoke();

    public void DeleteOrStarButton() => OnDeleteOrStarClicked?.Invoke();

    public void ReleasedFromPool() => RemoveHandlers();

    public void ReturnedToPool() => RemoveHandlers();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout.StartButton.OnClick += Start;
        Layout.PreviewButton.OnClick += Preview;
        Layout.CopyButton.OnClick += Copy;
        Layout.EditButton.OnClick += Edit;
        Layout.DeleteButton.OnClick += DeleteOrStarButton;
    }

    /// <summary>Whether the selected class has been taught a lesson.</summary>
    private static bool WasTaught(ClassroomLesson lesson) =>
        LessonScheduler.History.Any(taught => taught.LessonId == lesson.Guid && taught.TimeSpent > MinSecondsTaught);

    private void ShowPictures(List<ClassroomActivity> activities)
    {
        // Prefer the second activity's picture, because many lessons begin with a greeting.
        var pictured = activities.ElementAtOrDefault(1) ?? activities.FirstOrDefault();
        SceneObject.Require("Frame/Picture").Get<UiPicture>()!.ShowIcon(pictured?.LessonImage, Scope);
        foreach (var (index, icon) in SceneObject.Require("Activities").GetBelow<UiImage>().Index())
            icon.ShowIcon(activities.ElementAtOrDefault(index)?.GetIcon(), Scope);
    }

    private void RemoveHandlers()
    {
        OnStartLessonClicked = null;
        OnPreviewLessonClicked = null;
        OnCopyLessonClicked = null;
        OnEditLessonClicked = null;
        OnDeleteOrStarClicked = null;
    }

    private void ShowBadge(bool isOurs)
    {
        Layout.WrenfoldIcon.SceneObject.Active = isOurs;
        Layout.MyLessonIcon.SceneObject.Active = !isOurs;
    }
}
