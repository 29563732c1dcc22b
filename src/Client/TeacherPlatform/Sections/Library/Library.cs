/*
 * Shows one library category as a block of entries, taken from pools for the block, the activities
 * and the resources. CreatePhysicals creates the masters, PostLoad builds the pools from them, and
 * ShowInternal stores the category and calls Refresh, which returns the old entries before it adds
 * new ones. Clicks on an entry start an activity, open its description in a sliding panel, or open
 * a web page.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Screens.TeacherPlatform.Library.Library;
using Client.Localisation;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine.Utility;
using Velmont.Curriculum.Data.Documents.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>The page of one library category, which lists its activities and then its web pages.</summary>
public sealed partial class Library(SceneObject sectionSceneObject) : Section<LibraryLayout>(sectionSceneObject)
{
    private const int PreparedActivities = 8;

    /// <summary>
    /// The blocks on show. Clear depends on this list to find what has to go back to the pools, so
    /// a block taken from the pool must be added here.
    /// </summary>
    private readonly List<LibrarySectionPhysical> _blocks = [];
    private PhysicalPool<LibrarySectionPhysical> _blockPool = null!;
    private PhysicalPool<LibraryActivity> _activityPool = null!;
    private PhysicalPool<LibraryResource> _resourcePool = null!;
    /// <summary>
    /// Created at the first preview and then reused.
    /// </summary>
    private ActivityInfoSlidingPanel? _infoPanel;
    private CurriculumLibraryCategory _category = null!;

    public override string BreadCrumbName(NavigationPackage package) => Strings.Dashboard.Library.HeaderSection.TitleLibrary;

    /// <summary>Refills the page with the current category.</summary>
    public void Refresh()
    {
        // The old entries go back first, so that the pools can hand them out again below.
        Clear();
        var block = _blockPool.Get();
        _blocks.Add(block);
        block.PinTitle(SectionSceneObject.Require("Header"));
        block.SetTitle(_category.DisplayName ?? "");
        ViewActivities(_category.Activities, block);
        // Resources of other types are skipped without notice.
        ViewResources(_category.Resources.OfType<LibraryResourceEntryDocument>(), block);
    }

    /// <summary>Returns all entries and their blocks to their pools.</summary>
    public void Clear()
    {
        foreach (var block in _blocks)
        {
            foreach (var entry in block.Entries)
            {
                // The two types have separate pools. Another type of entry in a block would make
                // the cast below throw, so it would need its own branch here.
                if (entry is LibraryActivity activity)
                    _activityPool.Release(activity);
                else
                    _resourcePool.Release((LibraryResource)entry);
            }

            // The block will be reused, so it must not keep entries that are back in their pools.
            // The list is emptied after the loop, because it cannot change while it is being
            // enumerated.
            block.Entries.Clear();
            _blockPool.Release(block);
        }

        _blocks.Clear();
    }

    public void ViewActivities(IEnumerable<ClassroomActivity> activities, LibrarySectionPhysical block)
    {
        foreach (var activity in activities)
        {
            var entry = _activityPool.Get();
            entry.SetData(activity);
            // An activity that is not valid is still listed, but its buttons are inactive.
            entry.SetButtonsActive(activity.IsValid());
            // The handlers are added each time an entry leaves the pool and are not removed in
            // this class, so the entry has to drop them when it is pooled; otherwise one click
            // would start the activity several times.
            entry.OnStartClicked += StartActivity;
            entry.OnPreviewClicked += PreviewActivity;
            block.Add(entry);
        }
    }

    public void ViewResources(IEnumerable<LibraryResourceEntryDocument> resources, LibrarySectionPhysical block)
    {
        foreach (var resource in resources)
        {
            var entry = _resourcePool.Get();
            entry.SetData(resource);
            // Without a page to open, the entry is shown with its buttons inactive.
            entry.SetButtonsActive(TeacherPages.Resource(resource) != null);
            entry.OnStartClicked += PreviewResource;
            block.Add(entry);
        }
    }

    public void StartActivity(ClassroomActivity activity) => LessonStarter.StartLibraryActivity(this, activity);

    /// <summary>Shows the description of an activity, unless the panel is already open.</summary>
    public void PreviewActivity(ClassroomActivity activity)
    {
        // The panel is created hidden, so that SetData can fill it before it slides in.
        _infoPanel ??= SlidingPanelManager.Create<ActivityInfoSlidingPanel>(this, PanelSide.Right, autoShow: false);
        // A second preview is ignored while the panel is open, so its text and its start button
        // keep belonging to the same activity.
        if (_infoPanel.IsVisible)
            return;
        _infoPanel.SetData(activity);
        _infoPanel.Show(PanelSide.Right);
    }

    public void PreviewResource(LibraryResourceEntryDocument resource) => TeacherPages.Open(TeacherPages.Resource(resource));

    public void BackButtonPressed() => Platform.Navigation.BreadCrumbs.GoBack();

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        // The block is bound to the scroll area that is already part of the page's layout.
        _ = new LibrarySectionPhysical(this, Layout.ScrollAreaSceneObject);
        _ = new LibraryActivity(this);
        _ = new LibraryResource(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return ActivityInfoSlidingPanel.Initialise(this);
    }

    protected override void PostLoad()
    {
        // FindMaster looks up what CreatePhysicals has created, so the pools cannot be built
        // earlier. Activities are prepared in advance, whereas resources are created only when a
        // category needs them.
        _blockPool = new PhysicalPool<LibrarySectionPhysical>(this, FindMaster<LibrarySectionPhysical>()!, initialSize: 1);
        _activityPool = new PhysicalPool<LibraryActivity>(this, FindMaster<LibraryActivity>()!, PreparedActivities);
        _resourcePool = new PhysicalPool<LibraryResource>(this, FindMaster<LibraryResource>()!, initialSize: 0);
        Layout.BackButton.OnClick += BackButtonPressed;
    }

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        // The request must carry a category; Refresh reads it from the field, so it has to be
        // stored first.
        _category = package.ActivityCategory!;
        Refresh();
        SetAsActiveSection();
        // Has no effect at present. Snapping to whole pixels would make a long list jitter while it scrolls.
        Platform.Canvas.PixelPerfect = false;
        Layout.ScrollView.ScrollToTop();
        // There is nothing to wait for; the statement only makes the method an iterator, as its
        // return type requires.
        yield break;
    }

    /// <summary>
    /// Restores the canvas setting that ShowInternal changed, as the canvas belongs to the platform
    /// and not to this page.
    /// </summary>
    protected override void Hide() => Platform.Canvas.PixelPerfect = true;
}
