/*
 * Shows the plan of one lesson and offers to start it, record it as taught or print it. Loading
 * creates the PreviewScope, which owns the activity cards, and PostLoad connects the buttons. Each
 * ShowInternal then stores the lesson from the package, refreshes the texts and buttons, and has
 * the scope replace its cards. The button handlers work on the stored lesson, so they follow
 * whichever one was shown last. Printing changes the live page for a few frames, captures it and
 * then brings the controls back.
 */
using System.Collections;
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

/// <summary>The page with a lesson's plan: the materials to bring, and a card for each activity.</summary>
public sealed partial class LessonPreview(SceneObject sectionSceneObject) : Section<LessonPreviewLayout>(sectionSceneObject)
{
    private const int FramesToUpdateLayout = 5;

    private PreviewScope _previewScope = null!;
    private ClassroomLesson _lesson = null!;

    /// <summary>
    /// Comparing with true makes a missing school count as one that cannot sync.
    /// </summary>
    private static bool CanSync => Pellora.ClassroomService!.School.School?.CanSync == true;

    /// <summary>Whether the lesson can be printed. False at present, because no edition offers it.</summary>
    private static bool CanPrint => WrenfoldApp.Product.CanPrint && Pellora.BaseService!.ProductFlags.HasFlag("CanPrint");

    private SceneObject SubMenu => Layout.SubMenuRectTransform.SceneObject;

    public override bool ShouldDisplayBreadCrumbs(NavigationPackage package) => true;

    public override string BreadCrumbName(NavigationPackage package) => package.Lesson?.DisplayName ?? Strings.InspectClass.History.Lesson;

    public void OnExpandMoreOptions() => SubMenu.Active = !SubMenu.Active;

    /// <summary>Records the lesson as taught, without playing it.</summary>
    public void OnPressSync()
    {
        // Without a selected class nothing is saved, but the menu still closes.
        if (Pellora.ClassroomService!.SelectedClass is { } selected)
            Platform.SaveLesson(selected, PlayLessonsSection.CreateHistoryData(_lesson));
        SubMenu.Active = false;
    }

    public void OnPrintPressed()
    {
        SubMenu.Active = false;
        // A print request is ignored while an earlier print is still on display. Otherwise input
        // stays blocked while the coroutine runs, because the page is rearranged for the capture.
        if (!LessonPreviewPrinter.IsDisplayingPrintPreview)
            Platform.BlockAllInput(NewCoroutine(Print));
    }

    /// <summary>Expands all cards and hides all controls, or shows the controls again.</summary>
    public void ModifyLayoutForPrinting(bool forPrinting)
    {
        Layout.HiddenForPrintContainer.Active = !forPrinting;
        Layout.HeaderImage.Enabled = forPrinting;
        Layout.ScrollViewMask.ShowsGraphic = forPrinting;
        Layout.ScrollView.SceneObject.Require("Scrollbar").Active = !forPrinting;
        foreach (var preview in _previewScope.Previews)
            preview.SetPrinting(forPrinting);
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        ActivityInfoPopup.Initialise(Platform.HighlightsContainer!.SceneObject, this);
    }

    protected override IEnumerator LoadAllContent()
    {
        _previewScope = SetDependant(new PreviewScope(this));
        // The scope must finish loading first, because ShowInternal clones the cards from the
        // master that the scope creates.
        yield return _previewScope.Loading;
        yield return base.LoadAllContent();
    }

    protected override void PostLoad()
    {
        Layout.StartButton.OnClick += () => LessonStarter.Start(this, _lesson);
        Layout.CollapseButton.OnClick += () => _previewScope.SetCollapse(true);
        Layout.ExpandButton.OnClick += () => _previewScope.SetCollapse(false);
        Layout.BackButton.OnClick += () => Platform.Navigation.BreadCrumbs.GoBack();
        Layout.ExpandPlayButton.OnClick += OnExpandMoreOptions;
        Layout.PrintButton.OnClick += OnPrintPressed;
        Layout.SyncButton.OnClick += OnPressSync;
    }

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        // The package must contain a lesson here, whereas BreadCrumbName also copes with null.
        _lesson = package.Lesson!;
        Layout.UnitIconImage.ShowIcon(_lesson.Icon, this);
        Layout.LessonName.Text = RichText.Escape(_lesson.Name ?? "");
        Layout.InfoText.Text = RichText.Escape(_lesson.GetDescription() ?? "");
        Layout.SyncButton.SceneObject.Active = CanSync;
        Layout.PrintButton.SceneObject.Active = CanPrint;
        Layout.ExpandPlayButton.SceneObject.Active = CanSync || WrenfoldApp.Product.CanPrint;
        SubMenu.Active = false;
        _previewScope.CreatePreviews(_lesson);
        // This must follow CreatePreviews, because it only reaches cards that exist. New cards
        // start out expanded; this collapses them and scrolls the list to the top.
        _previewScope.SetCollapse(true);
        AddMaterialsToChecklist();
        SetAsActiveSection();
        yield break;
    }

    protected override void Hide() => SubMenu.Active = false;

    private void AddMaterialsToChecklist()
    {
        // Lines are trimmed before they are compared, so "glue", " glue" and a blank line leave a
        // single "glue". If nothing remains, the whole checklist is hidden.
        var materials = _lesson.GetMaterialList().Select(static line => line.Trim()).Where(static line => line != "").Distinct().ToList();
        Layout.ChecklistSceneObject.Active = materials.Count > 0;
        Layout.TextListOneTeacherDashboardText.Text = RichText.Escape(string.Join('\n', materials));
    }

    private IEnumerator Print()
    {
        ModifyLayoutForPrinting(true);
        // Each yield waits one frame, so the changed layout can settle before the printer measures
        // and captures it.
        for (var i = 0; i < FramesToUpdateLayout; i++)
            yield return null;
        try
        {
            LessonPreviewPrinter.Print(_lesson.Name ?? "", Layout);
        }
        finally
        {
            // Runs even if the printer throws, so the page does not stay without its controls.
            ModifyLayoutForPrinting(false);
        }
    }
}
