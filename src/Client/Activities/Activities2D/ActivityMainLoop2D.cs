using System.Collections;
using System.Collections.Generic;
using Client.Areas.Transitions;
using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Activities2D;

/// <summary>The main loop of a 2D activity, which has a scene of its own and passes the pointer's input to that scene's colliders.</summary>
public abstract class ActivityMainLoop2D<TActivityScene, TAssetLoader, TActivityData>(
    TActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker)
    : ActivityMainLoop<TAssetLoader, TActivityData>(activityData, activity, learningElementTracker)
    where TActivityScene : ActivityScene2D, new()
    where TAssetLoader : ActivityAssetLoader<TActivityData>, new()
    where TActivityData : ActivityData
{
    /// <summary>Whether the pointer's input is passed to the scene's colliders.</summary>
    protected internal bool _allowInput = true;

    private string? _customSceneName;

    /// <summary>The screen with the activity's scene. It is created while the activity loads.</summary>
    public TActivityScene ActivityScene { get; private set; } = null!;

    /// <summary>The height of the visible part of the scene, in its units.</summary>
    public float ScreenSize => 2 * ActivityScene.SceneCamera.OrthographicSize;

    public override bool DisplayGMSequenceOnExit => false;

    public override bool HidesWorld => true;

    /// <summary>Replaces the scene that <typeparamref name="TActivityScene"/> names by another one. Must be called before the activity loads.</summary>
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

        // An activity can also be deleted without a clean-up, for example together with all other screens.
        Deleted += _ => ActivityScene.Close();
        while (ActivityScene.InLoadingPhase)
            yield return null;
        if (ActivityScene.IsDeleted)
            yield break;
        ActivityScene.BringSceneObjectToScene(GetParentSceneObject());

        // Only the top screen gets input. That is the scene's screen, and not the sequence that would call HandleInput.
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
