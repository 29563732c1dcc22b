using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>One page of the classroom, which drives one panel of its scene. Only one is seen at a time.</summary>
public abstract class TeacherPlatformSection : Scope
{
    private static readonly List<TeacherPlatformSection> SectionRegistry = [];

    private Coroutine? _showing;

    protected TeacherPlatformSection(SceneObject sectionSceneObject) : base(keepScreenActive: false)
    {
        SectionSceneObject = sectionSceneObject;
        SectionRegistry.Add(this);
        Deleted += _ => SectionRegistry.Remove(this);
    }

    /// <summary>In the order of their making.</summary>
    public static IReadOnlyList<TeacherPlatformSection> AllSections => SectionRegistry;

    public override bool ShouldShowLoadingIcon => false;

    public bool IsShowing { get; private set; }

    public SceneObject SectionSceneObject { get; }

    protected static TeacherPlatform Platform => TeacherPlatform.Instance!;

    public virtual bool ShouldDisplayBreadCrumbs(NavigationPackage package) => false;

    public virtual string BreadCrumbName(NavigationPackage package) => "";

    /// <summary>Fills the page, from the next frame on, and shows it. A call while that is under way joins it.</summary>
    /// <param name="loadingTrans">Is ended when the page is there.</param>
    public Transient Show(NavigationPackage package, Transient? loadingTrans)
    {
        if (IsNullOrDeleted(_showing))
            _showing = NewCoroutine(() => ShowInternal(package), startImmediate: false);
        loadingTrans?.DependsOn(_showing!);
        return _showing!;
    }

    public void SetSectionActive(bool isActive)
    {
        SectionSceneObject.Active = IsShowing = isActive;
        if (!isActive)
            Hide();
    }

    public void SetAsActiveSection()
    {
        foreach (var section in SectionRegistry)
            section.SetSectionActive(section == this);
        Platform.ActiveSection = this;
    }

    static TeacherPlatformSection() => StaticState.Register(static () => SectionRegistry.Clear());

    /// <summary>A routine that fills the page and makes it the active one.</summary>
    protected virtual IEnumerator ShowInternal(NavigationPackage package)
    {
        SetAsActiveSection();
        yield break;
    }

    /// <summary>Runs whenever another section becomes the active one, whether or not this one was.</summary>
    protected virtual void Hide()
    {
    }
}
