using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Layouts.Screens.TeacherPlatform.Lessons.LessonPreview;
using Client.Localisation;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Sections.DIYLessons;
using Client.TeacherPlatform.Sections.PlayLessons;
using Client.TeacherPlatform.Utility;
using GameEngine;

namespace Client.TeacherPlatform.Sections.LessonPreview;

/// <summary>The plan of a lesson: what to bring, and a card for each activity.</summary>
public sealed class LessonPreview(SceneObject sectionSceneObject) : Section<LessonPreviewLayout>(sectionSceneObject)
{
    private const int FramesToSettle = 5;

    private readonly List<ActivityPreview> _previews = [];
    private ClassroomLesson _lesson = null!;

    private static bool CanSync => Pellora.ClassroomService!.School.School?.CanSync == true && TeacherPlatform.CurrentClass != null;

    private static bool CanPrint => WrenfoldApp.Product.CanPrint && Pellora.BaseService!.ProductFlags.HasFlag("CanPrint");

    private SceneObject SubMenu => Layout.SubMenuRectTransform.SceneObject;

    public override bool ShouldDisplayBreadCrumbs(NavigationPackage package) => true;

    public override string BreadCrumbName(NavigationPackage package) => package.Lesson?.DisplayName ?? Strings.InspectClass.History.Lesson;

    public void OnExpandMoreOptions() => SubMenu.Active = !SubMenu.Active;

    /// <summary>Records the lesson as taught, without playing it.</summary>
    public void OnPressSync()
    {
        if (Pellora.ClassroomService!.SelectedClass is { } selected)
            Platform.SaveLesson(selected, PlayLessonsSection.CreateHistoryData(_lesson));
        SubMenu.Active = false;
    }

    public void OnPrintPressed()
    {
        SubMenu.Active = false;
        if (!LessonPreviewPrinter.IsDisplayingPrintPreview)
            Platform.BlockAllInput(NewCoroutine(Print));
    }

    /// <summary>Opens all cards, and takes away what can only be pressed.</summary>
    public void ModifyLayoutForPrinting(bool forPrinting)
    {
        Layout.HiddenForPrintContainer.Active = !forPrinting;
        Layout.HeaderImage.Enabled = forPrinting;
        Layout.ScrollViewMask.ShowsGraphic = forPrinting;
        Layout.ScrollView.SceneObject.Find("Scrollbar")!.Active = !forPrinting;
        _previews.ForEach(preview => preview.SetPrinting(forPrinting));
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _ = new ActivityPreview(this);
        ActivityInfoPopup.Initialise(Platform.HighlightsContainer!.SceneObject, this);
    }

    protected override void PostLoad()
    {
        Layout.StartButton.OnClick += () => LessonStarter.Start(this, _lesson);
        Layout.CollapseButton.OnClick += () => SetCollapse(true);
        Layout.ExpandButton.OnClick += () => SetCollapse(false);
        Layout.BackButton.OnClick += () => Platform.Navigation.BreadCrumbs.GoBack();
        Layout.ExpandPlayButton.OnClick += OnExpandMoreOptions;
        Layout.PrintButton.OnClick += OnPrintPressed;
        Layout.SyncButton.OnClick += OnPressSync;
    }

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        _lesson = package.Lesson!;
        var activities = _lesson.PlayableActivities;
        Layout.UnitIconImage.ShowIcon(_lesson.Icon, this);
        Layout.LessonName.Text = RichText.Escape(_lesson.Name ?? "");
        Layout.InfoText.Text = RichText.Escape(_lesson.GetDescription() ?? "");
        Layout.StartButton.SceneObject.Active = activities.Count > 0;
        Layout.SyncButton.SceneObject.Active = CanSync;
        Layout.PrintButton.SceneObject.Active = CanPrint;
        Layout.ExpandPlayButton.SceneObject.Active = CanSync || CanPrint;
        SubMenu.Active = false;
        CreatePreviews(activities);
        AddMaterialsToChecklist();
        SetCollapse(true);
        SetAsActiveSection();
        yield break;
    }

    private void CreatePreviews(List<ClassroomActivity> activities)
    {
        _previews.ForEach(static preview => preview.Delete());
        _previews.Clear();
        foreach (var activity in activities)
        {
            var preview = CloneMaster<ActivityPreview>();
            preview.AppendTo(Layout.LessonsIconGroup);
            preview.SetData(activity, _lesson);
            _previews.Add(preview);
        }
    }

    private void SetCollapse(bool collapse)
    {
        _previews.ForEach(preview => preview.SetCollapse(collapse));
        if (collapse)
            Layout.ScrollView.ScrollToTop();
    }

    private void AddMaterialsToChecklist()
    {
        var materials = _lesson.GetMaterialList().Select(static line => line.Trim()).Where(static line => line != "").Distinct().ToList();
        Layout.ChecklistSceneObject.Active = materials.Count > 0;
        Layout.TextListOneTeacherDashboardText.Text = RichText.Escape(string.Join('\n', materials));
    }

    private IEnumerator Print()
    {
        ModifyLayoutForPrinting(true);
        for (var i = 0; i < FramesToSettle; i++)
            yield return null;
        try
        {
            LessonPreviewPrinter.Print(_lesson.Name ?? "", Layout);
        }
        finally
        {
            ModifyLayoutForPrinting(false);
        }
    }
}
