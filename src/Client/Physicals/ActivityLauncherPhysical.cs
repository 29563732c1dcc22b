/*
 * Represents a world object that offers an activity, either a cutscene's object already in the
 * scene or a prefab that is loaded later. Create picks the form and fills in the data that the
 * other members rely on. Interact turns a tap away while another question is open or a needed
 * microphone permission is missing; otherwise it hides the common UI and asks, in the cutscene or
 * with a yes/no prompt. A yes leads to StartActivity and a refusal brings the UI back. Each path
 * also arranges for EndInteraction, which frees the player.
 */
using System;
using System.Numerics;
using Client.Activities;
using Client.EditorWorldData.RuntimeObjects;
using Client.Entities.ActivityLauncher;
using Client.Permissions;
using Client.Screens.Common;
using Client.Sequences.ActivityLauncher;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>An object in the world that asks the player whether to start an activity.</summary>
public sealed class ActivityLauncherPhysical : Interactable
{
    private ILearningElementTracker? _tracker;

    private ActivityLauncherPhysical(Scope scope) : base(scope)
    {
    }

    /// <summary>
    /// The scene object exists already, so RevealPlayerBehind can run at once. A launcher that has
    /// to be loaded calls it in PostInstantiate instead.
    /// </summary>
    private ActivityLauncherPhysical(SceneObject sceneObject, Scope scope) : base(sceneObject, scope, preserveSceneObject: true) =>
        RevealPlayerBehind();

    /// <summary>
    /// Create sets this and the other data right after construction. Until then it is null, so
    /// nothing that a constructor runs may read PrefabKey, InteractionPoint or InteractRange.
    /// </summary>
    public RuntimeObjectActivityLauncher ActivityLauncherRuntimeObject { get; private set; } = null!;

    public ActivityConfiguration ActivityConfig { get; private set; } = null!;

    public ActivityVariationExecutor? ActivityVariationExecutor { get; private set; }

    public ActivityData ActivityData { get; private set; } = null!;

    /// <summary>The latest cutscene in which the launcher has asked, if it has one.</summary>
    public ActivityLauncherSequence? Sequence { get; private set; }

    public override object? PrefabKey => ActivityLauncherRuntimeObject.RepresentativeObjectAssetKey;

    public override Vector3 InteractionPoint =>
        ActivityLauncherRuntimeObject.UseInteractionPoint ? ActivityLauncherRuntimeObject.InteractionPoint : Position;

    /// <summary>
    /// Tests the same flag as InteractionPoint, because the two belong together: a point of its own
    /// goes with range 0, and the object's position with the base range.
    /// </summary>
    public override float InteractRange => ActivityLauncherRuntimeObject.UseInteractionPoint ? 0 : base.InteractRange;

    /// <summary>Creates a launcher. One with a cutscene wraps the cutscene's object in the scene; any other still has to be loaded.</summary>
    public static ActivityLauncherPhysical Create(
        Scope scope,
        RuntimeObjectActivityLauncher activityLauncherRuntimeObject,
        ActivityConfiguration activityConfig,
        ActivityData activityData,
        ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker)
    {
        var launcher = activityLauncherRuntimeObject.PlayableDirectorReference?.Object is { } cutscene
            ? new ActivityLauncherPhysical(cutscene, scope)
            : new ActivityLauncherPhysical(scope);
        launcher.ActivityLauncherRuntimeObject = activityLauncherRuntimeObject;
        launcher.ActivityConfig = activityConfig;
        launcher.ActivityData = activityData;
        launcher.ActivityVariationExecutor = activityVariationExecutor;
        launcher._tracker = learningElementTracker;
        return launcher;
    }

    /// <summary>False during an activity, because some activities take place among the launchers of their area.</summary>
    public override bool CanInteract() => !GameManager.PlayerIsInActivity();

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        if (IsNotNullAndNotDeleted(YesNoPrompt.Current) || IsNotNullAndNotDeleted(ActivityLauncherSequence.Current))
        {
            // Otherwise the player would stay busy with the launcher, and could use nothing else.
            EndInteraction();
            return;
        }

        if (ActivityConfig.RequiresMicrophone && !WrenfoldApp.Platform.Factory.GetDevicePermissions().HasMicrophonePermission())
        {
            // The request runs by itself and does not resume this tap. Once the permission is
            // granted, the player has to tap again.
            _ = new Coroutine(static () => MicrophonePermissions.RequestPermission(showCustomPopupFirst: false, accessRequiredImmediately: true));
            EndInteraction();
            return;
        }

        // Read before the UI is hidden; read afterwards, it would make a refusal restore the
        // hidden mode.
        var mode = CommonUI.CurrentDisplayMode;
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN, updateStats: false, muteSound: true);
        if (ActivityLauncherRuntimeObject.PlayableDirectorReference?.Object is { } cutscene)
            AskInCutscene(cutscene, Refused);
        else
            Ask(Refused);

        // Only a refusal restores the UI. After a yes, this class leaves it hidden.
        void Refused() => CommonUI.SetVisible(mode, updateStats: false);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        var record = ActivityLauncherRuntimeObject;
        Position = record.Position;
        Rotation = record.Rotation;
        LocalScale = record.LocalScale;
        RevealPlayerBehind();
    }

    private void AskInCutscene(SceneObject cutscene, Action refused)
    {
        Sequence = ActivityLauncherSequence.Create(this, cutscene, StartActivity, refused);
        // Tied to the deletion of the sequence and not to an answer, so the player is also freed
        // if the sequence is deleted without one.
        Sequence.Deleted += _ => EndInteraction();
    }

    private void Ask(Action refused)
    {
        var question = YesNoPrompt.CreateFuture(Scope);
        question.A.SnapButtonGroupToTheBottom();
        question.A.ShowTopic(SceneObject);
        question.B.Deleted += _ =>
        {
            // The player is released before the answer is acted on, so the activity does not start
            // while the launcher still holds the interaction. A stored value of false counts as a
            // refusal.
            EndInteraction();
            if (question.B.StoredValue)
                StartActivity();
            else
                refused();
        };
    }

    private void StartActivity() => new ActivitySequence(ActivityConfig, ActivityData, ActivityVariationExecutor, _tracker, this).StartWhenReady();
}
