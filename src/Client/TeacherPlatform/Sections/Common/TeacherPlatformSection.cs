using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>One page of the classroom, which controls one panel of the scene. Only one page is visible at a time.</summary>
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

    /// <summary>All existing sections, in order of creation.</summary>
    public static IReadOnlyList<TeacherPlatformSection> AllSections => SectionRegistry;

    public override bool ShouldShowLoadingIcon => false;

    public bool IsShowing { get; private set; }

    /// <summary>Whether the last call of <see cref="Show"/> made this the active section. It is false if filling the page failed.</summary>
    public bool HasArrived { get; private set; }

    public SceneObject SectionSceneObject { get; }

    protected static TeacherPlatform Platform => TeacherPlatform.Instance!;

    public virtual bool ShouldDisplayBreadCrumbs(NavigationPackage package) => false;

    public virtual string BreadCrumbName(NavigationPackage package) => "";

    /// <summary>Fills the page and shows it, beginning after this call has returned. If that is already in progress, it does not begin again.</summary>
    /// <param name="loadingTrans">A transient to end when the page is shown.</param>
    /// <returns>A transient that ends when the page is shown.</returns>
    public Transient Show(NavigationPackage package, Transient? loadingTrans)
    {
        if (IsNullOrDeleted(_showing))
        {
            HasArrived = false;
            _showing = NewCoroutine(() => Flatten(ShowInternal(package)), startImmediate: false);
        }

        loadingTrans?.DependsOn(_showing!);
        return _showing!;
    }

    public void SetSectionActive(bool isActive)
    {
        IsShowing = isActive;
        SectionSceneObject.Active = isActive;
        if (!isActive)
            Hide();
    }

    public void SetAsActiveSection()
    {
        foreach (var section in SectionRegistry)
            section.SetSectionActive(section == this);
        HasArrived = true;
        Platform.ActiveSection = this;
    }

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

    /// <summary>Runs a routine and all routines that it yields as one routine, so that an exception in any of them ends the whole.</summary>
    private static IEnumerator Flatten(IEnumerator routine)
    {
        while (routine.MoveNext())
        {
            if (routine.Current is not IEnumerator inner)
            {
                yield return routine.Current;
                continue;
            }

            var steps = Flatten(inner);
            while (steps.MoveNext())
                yield return steps.Current;
        }
    }
}
