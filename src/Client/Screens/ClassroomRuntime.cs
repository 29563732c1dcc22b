/*
 * Sets up the classroom's shared controls, activities and characters in a fixed order, then adds
 * the platform screen as a dependant and waits for its loading, so this screen's loading also
 * covers that one's.
 */
using System.Collections;
using Client.Activities;
using Client.Character;
using Client.Physicals;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>The root screen of the Teacher Platform. It owns the classroom and the objects that all its activities share.</summary>
public sealed class ClassroomRuntime : Screen, IApplicationRuntime
{
    public ClassroomRuntime() => RuntimeInstance.SetRuntime(this);

    public override bool ShouldShowLoadingIcon => false;

    public override bool ManagerCheck => false;

    public Transient LoadingTransient => Loading;

    /// <summary>
    /// Call this only after LoadAllContent has run its first two steps: InstantiateMaster
    /// dereferences CommonUI.Instance, and the controls subscribe to ActivityManager.Instance as
    /// they are created.
    /// </summary>
    public void InstantiatePhysicals()
    {
        CommonUI.InstantiateMaster();
        SetDependant(new GameCamera(NewSceneObject("_cameraTarget").Transform));
    }

    public IEnumerator Destroy(bool logout)
    {
        yield break;
    }

    protected override void CreatePhysicals()
    {
    }

    protected override IEnumerator LoadAllContent()
    {
        CommonUIClassroom.Initialize(this);
        ActivityManager.Initialize();
        Shadow.Initialize(this);
        yield return StudentCustomizer.Initialize(this);
        yield return base.LoadAllContent();
        yield return SetDependant(new TeacherPlatform.TeacherPlatform()).Loading;
    }
}
