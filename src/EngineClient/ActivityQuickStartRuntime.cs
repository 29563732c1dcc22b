/*
 * Acts as the program's runtime and root screen while activities are tried out. ActivityQuickStart
 * calls CreateInstance and waits on LoadingTransient, while LoadAllContent loads the outfits and
 * shared interface parts. It then calls InstantiatePhysicals, which makes the common interface and
 * the camera.
 */
using System.Collections;
using Client.Character;
using Client.GameData.Common;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace EngineClient;

/// <summary>The root screen of the <see cref="ActivityQuickStart"/> scene, which loads only what the activities there need.</summary>
public sealed class ActivityQuickStartRuntime : Screen, IApplicationRuntime
{
    private ActivityQuickStartRuntime()
    {
    }

    /// <summary>
    /// Set by CreateInstance and not cleared in this class, so a second call fails the assertion
    /// there.
    /// </summary>
    public static ActivityQuickStartRuntime? Instance { get; private set; }

    public override bool ShouldShowLoadingIcon => false;

    public override bool ManagerCheck => false;

    public Transient LoadingTransient => Loading;

    public static ActivityQuickStartRuntime CreateInstance()
    {
        Assert.True(Instance == null, "ClassroomWorldScreen instance already intialized");
        Instance = new ActivityQuickStartRuntime();
        RuntimeInstance.SetRuntime(Instance);
        return Instance;
    }

    public void InstantiatePhysicals()
    {
        CommonUI.InstantiateMaster();
        SetDependant(new GameCamera(NewSceneObject("_cameraTarget").Transform));
    }

    public IEnumerator Destroy(bool logout)
    {
        yield break;
    }

    /// <summary>
    /// Empty because InstantiatePhysicals makes the objects, at a moment that the scene chooses.
    /// </summary>
    protected override void CreatePhysicals()
    {
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return OutfitData.Initialize();
        CommonUIClassroom.Initialize(this);
        Shadow.Initialize(this);
        yield return StudentCustomizer.Initialize(this);
        yield return base.LoadAllContent();
    }
}
