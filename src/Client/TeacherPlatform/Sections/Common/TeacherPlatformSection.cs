using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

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

    /// <summary>Whether the last call of <see cref="Show"/> has made this the active section; not if its routine failed before.</summary>
    public bool HasArrived { get; private set; }

    public SceneObject SectionSceneObject { get; }

    protected static TeacherPlatform Platform => TeacherPlatform.Instance!;

    public virtual bool ShouldDisplayBreadCrumbs(NavigationPackage package) => false;

    public virtual string BreadCrumbName(NavigationPackage package) => "";

    /// <summary>Fills the page, from the next frame on, and shows it. A call while that is under way joins it.</summary>
    /// <param name="loadingTrans">Is ended when the page is there.</param>
    public Transient Show(NavigationPackage package, Transient? loadingTrans)
    {
        if (IsNullOrDeleted(_showing))
        {
            HasArrived = false;
            _showing = NewCoroutine(() => InOne(ShowInternal(package)), startImmediate: false);
        }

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

    /// <summary>Runs a routine together with those that it waits for, so that a failure of any of them ends the whole.</summary>
    private static IEnumerator InOne(IEnumerator routine)
    {
        while (routine.MoveNext())
        {
            if (routine.Current is not IEnumerator inner)
            {
                yield return routine.Current;
                continue;
            }

            var steps = InOne(inner);
            while (steps.MoveNext())
                yield return steps.Current;
        }
    }
}
