using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Library.Library;
using Client.Localisation;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Velmont.Curriculum.Data.Documents.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>What stands on one shelf: activities to start at once, then pages of the web.</summary>
public sealed class Library(SceneObject sectionSceneObject) : Section<LibraryLayout>(sectionSceneObject)
{
    private const int PreparedActivities = 8;

    private LibrarySectionPhysical _block = null!;
    private PooledList<LibraryActivity> _activities = null!;
    private PooledList<LibraryResource> _resources = null!;
    private ActivityInfoSlidingPanel? _infoPanel;

    public override string BreadCrumbName(NavigationPackage package) => Strings.Dashboard.Library.HeaderSection.TitleLibrary;

    public void PreviewActivity(ClassroomActivity activity)
    {
        _infoPanel ??= SlidingPanelManager.Create<ActivityInfoSlidingPanel>(this, PanelSide.Right, autoShow: false);
        if (_infoPanel.IsVisible)
            return;
        _infoPanel.SetData(activity);
        _infoPanel.Show(PanelSide.Right);
    }

    internal static IEnumerable<ClassroomActivity> ActivitiesOf(CurriculumLibraryCategory category) =>
        category.Activities.Where(static activity => activity.IsPlayable);

    internal static IEnumerable<LibraryResourceEntryDocument> ResourcesOf(CurriculumLibraryCategory category) =>
        category.Resources.OfType<LibraryResourceEntryDocument>().Where(static resource => TeacherPages.Resource(resource) != null);

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _block = new LibrarySectionPhysical(this);
        _ = new LibraryActivity(this);
        _ = new LibraryResource(this);
    }

    protected override void PostLoad()
    {
        _block.Instantiate();
        _block.AppendTo(Layout.ScrollAreaSceneObject);
        _activities = new PooledList<LibraryActivity>(this, PreparedActivities);
        _resources = new PooledList<LibraryResource>(this, 0);
        Layout.BackButton.OnClick += static () => Platform.Navigation.BreadCrumbs.GoBack();
    }

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        var category = package.ActivityCategory!;
        _block.Layout.SectionTitle.Text = category.DisplayName ?? "";
        _activities.Clear();
        _resources.Clear();
        foreach (var activity in ActivitiesOf(category))
            Add(activity);
        foreach (var resource in ResourcesOf(category))
            Add(resource);
        SetAsActiveSection();
        Layout.ScrollView.ScrollToTop();
        yield break;
    }

    private void Add(ClassroomActivity activity)
    {
        var entry = _activities.AddTo(_block.Layout.IconGroupSceneObject);
        entry.SetData(activity);
        entry.SetButtonsActive(activity.IsValid());
        entry.OnStartClicked += chosen => LessonStarter.StartLibraryActivity(this, chosen);
        entry.OnPreviewClicked += PreviewActivity;
    }

    private void Add(LibraryResourceEntryDocument resource)
    {
        var entry = _resources.AddTo(_block.Layout.IconGroupSceneObject);
        entry.SetData(resource);
        entry.OnStartClicked += static chosen => TeacherPages.Open(TeacherPages.Resource(chosen));
    }
}
