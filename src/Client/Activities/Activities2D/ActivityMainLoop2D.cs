using System.Collections;
using System.Collections.Generic;
using Client.Areas.Transitions;
using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Activities2D;

/// <summary>The main loop of a flat activity: it plays in a scene of its own, whose colliders hear of the pointer.</summary>
public abstract class ActivityMainLoop2D<TActivityScene, TAssetLoader, TActivityData>(
    TActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker)
    : ActivityMainLoop<TAssetLoader, TActivityData>(activityData, activity, learningElementTracker)
    where TActivityScene : ActivityScene2D, new()
    where TAssetLoader : ActivityAssetLoader<TActivityData>, new()
    where TActivityData : ActivityData
{
    /// <summary>While it is false, no collider hears of the pointer.</summary>
    protected internal bool _allowInput = true;

    private string? _customSceneName;

    /// <summary>There from the middle of loading on.</summary>
    public TActivityScene ActivityScene { get; private set; } = null!;

    /// <summary>The height that is seen, in units of the scene.</summary>
    public float ScreenSize => 2 * ActivityScene.SceneCamera.OrthographicSize;

    public override bool DisplayGMSequenceOnExit => false;

    /// <summary>Chooses another scene than the one that the scene's class names.</summary>
    public void LoadScene(string sceneName)
    {
        Assert.True(ActivityScene is not { IsLoading: true }, "Do not try loading the scene when the scene is already being loaded");
        _customSceneName = sceneName;
    }

    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset() => [ActivityScene];

    public override void CreateActivityCamera() => ActivityCamera = ActivityScene.SceneCamera;

    public override IEnumerator Cleanup()
    {
        if (ScreenManager.Owns(ActivityScene))
            ScreenManager.Back(ActivityScene);
        return base.Cleanup();
    }

    public override Transition? CreateEnterTransition(Scope scope) =>
        WrenfoldApp.Product.FadeIn2DActivities ? new TransitionCircleFade(scope) : null;

    public override Transition? CreateExitTransition(Scope scope) => CreateEnterTransition(scope);

    /// <summary>Passes the pointer's input of this frame to the game.</summary>
    public virtual void ActivityInput() => InputController2D.HandleMouseInput();

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        ActivityScene = new TActivityScene();
        if (!string.IsNullOrEmpty(_customSceneName))
            ActivityScene.SetLoadScene(_customSceneName);

        // An activity that is left while it loads never comes to its clean-up.
        Deleted += _ => ActivityScene.Close();
        while (ActivityScene.InLoadingPhase)
            yield return null;
        if (ActivityScene.IsDeleted)
            yield break;
        ActivityScene.BringSceneObjectToScene(GetParentSceneObject());

        // The scene's screen lies above the sequence, which therefore gets no input to pass on.
        NewService().Tick += () =>
        {
            if (_allowInput && !ActivityScene.IsDeleted)
                ActivityInput();
        };
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        Physical2DExtensions.ResetSortingOrderBackAndFront();
    }
}
