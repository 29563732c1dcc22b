using System.Collections;
using System.Collections.Generic;
using Client.Areas.Transitions;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Localisation;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;
using Tech.General;
using Tech.Localisation;

namespace Client.Activities;

/// <summary>The base class of every activity's logic. An instance lasts for one run; a restart creates a new one.</summary>
public abstract class ActivityMainLoop : Scope
{
    private Coroutine? _run;
    private bool _hasPushedPlayerController;

    protected ActivityMainLoop(ActivitySequence activity) : base(keepScreenActive: false)
    {
        ActivitySequence = activity;
        DependsOn(activity);
    }

    public ActivitySequence ActivitySequence { get; }

    /// <summary>Whether the child has played the activity to its end. Set it and the result before the run ends.</summary>
    public bool Completed { get; set; }

    public ActivityResult? Result { get; private set; }

    /// <summary>Whether the run has begun. It stays true after the end.</summary>
    public bool IsRunning { get; private set; }

    public Cinecamera? ActivityCamera { get; protected set; }

    /// <summary>The computer-controlled classmate who plays along, or null.</summary>
    public Student? StudentNPC { get; protected set; }

    /// <summary>Not used at present.</summary>
    public TeachingCulture CurrentTeachingCulture => LocalisationManager.TeachingCulture;

    public virtual bool CreateActivityCameraAtStart => true;

    public virtual bool DestroyActivityCameraAtFinish => true;

    /// <summary>Whether the growth mindset sequence, in which the tutor praises the child's effort, may follow the activity.</summary>
    public virtual bool DisplayGMSequenceOnExit => true;

    public virtual bool PlayerReturnToOriginalPositionOnComplete => true;

    /// <summary>Whether the activity has a scene of its own, which disappears with the clean-up and uncovers the world.</summary>
    public virtual bool HidesWorld => false;

    public virtual CommonUI.DisplayMode CommonUIDisplayMode => CommonUI.DisplayMode.InGame;

    /// <summary>Whether the sounds of the world are muted during the activity.</summary>
    public virtual bool CullWorldSfx => true;

    public virtual object? BackgroundMusicFMODKey => null;

    /// <summary>Whether the activity is played in an area of its own.</summary>
    /// <remarks>The change of areas then removes and restores the launchers, students and NPCs around the player. Otherwise their managers do it.</remarks>
    public virtual bool IsCustomArea => false;

    /// <summary>Returns the camera's view at the start of the activity, or null to keep the current view.</summary>
    public virtual RuntimeObjectCamera? GetStartCameraData() => null;

    public virtual LerpMode GetStartLerpMode() => LerpMode.Smooth;

    public virtual LerpMode GetEndLerpMode() => LerpMode.Snap;

    /// <summary>Not used at present.</summary>
    public virtual bool UsingMicrophoneInputOnly() => false;

    /// <summary>Returns the transients that the wow moment still needs after the run. <see cref="DeleteAllPhysicals"/> can keep them.</summary>
    public virtual List<Transient> GetTransientsToExcludeFromPhysicalsReset() => [];

    public virtual void CreateActivityCamera()
    {
        ActivityCamera = new Cinecamera(ActivitySequence, "Activity Camera", GameCamera.VirtualCameraRender, LerpMode.Snap);
        var shot = GetStartCameraData() ?? GameCamera.Cinecamera.GetAsRuntimeCamera();
        ActivityCamera.SetCamera(shot, GetStartLerpMode(), null, Easings.Functions.Linear, Easings.Functions.Linear);
    }

    public void DestroyActivityCamera() => ActivityCamera?.Delete(GetEndLerpMode());

    public Coroutine RunActivity() => _run = NewCoroutine(RunActivityInternal);

    public virtual void StopActivity() => _run?.Delete();

    /// <summary>Runs after the activity, however it ended, and also when it is quit before its run.</summary>
    public virtual IEnumerator Cleanup()
    {
        if (!_hasPushedPlayerController)
            yield break;
        _hasPushedPlayerController = false;
        yield return GameWorldRuntime.Player.Controller.PopAnimationController();
    }

    /// <summary>Called on a main loop that a restart has created, before its run.</summary>
    public virtual void RestartingActivity()
    {
    }

    /// <summary>Takes over state from the main loop that a restart replaces, before this one has loaded.</summary>
    public IEnumerator Transplant(ActivityMainLoop oldMainLoop) => TransplantInternal(oldMainLoop);

    public IEnumerator ExitActivity() => ExitActivityInternal();

    public virtual void HandleInput()
    {
    }

    public virtual Transition? CreateEnterTransition(Scope scope) => null;

    public virtual Transition? CreateRestartTransition(Scope scope) => TransitionHelper.CreateTransition(scope, TransitionType.Fade);

    public virtual Transition? CreateExitTransition(Scope scope) => null;

    public void SetResult(int correctAnswers, int totalQuestions, bool didSomeCheat = false) =>
        Result = new ActivityResult(correctAnswers, totalQuestions, didSomeCheat);

    /// <param name="pair">The number of correct answers, and the number of questions.</param>
    public void SetResult(Pair<int, int> pair) => SetResult(pair.A, pair.B);

    /// <summary>Deletes what the activity has created, except for masters, which the wow moment may clone.</summary>
    /// <param name="excludeSpecificPhysicals">Whether to keep the transients of <see cref="GetTransientsToExcludeFromPhysicalsReset"/> too.</param>
    public void DeleteAllPhysicals(bool excludeSpecificPhysicals)
    {
        var excluded = excludeSpecificPhysicals ? GetTransientsToExcludeFromPhysicalsReset() : [];
        foreach (var transient in GetDependantsRecursive())
        {
            // Controllers and shadows end with their actors, some of which stay.
            var isExempt = transient is ActorController or Shadow or ActivityMainLoop or ActivityWowMoment or Physical { IsMaster: true };
            if (!isExempt && !excluded.Contains(transient))
                transient.Delete();
        }
    }

    protected override void CreatePhysicals()
    {
    }

    /// <summary>Gives the player's avatar another animator controller until <see cref="Cleanup"/>.</summary>
    protected Transient PushPlayerController(AnimatorAsset controller)
    {
        _hasPushedPlayerController = true;
        return GameWorldRuntime.Player.Controller.PushAnimatorController(controller);
    }

    /// <summary>Runs the activity itself. An override must run this base routine as soon as the common UI may appear.</summary>
    protected virtual IEnumerator RunActivityInternal()
    {
        IsRunning = true;
        yield break;
    }

    protected virtual IEnumerator TransplantInternal(ActivityMainLoop oldMainLoop)
    {
        yield break;
    }

    protected virtual IEnumerator ExitActivityInternal()
    {
        yield break;
    }

    /// <summary>The score of one run.</summary>
    public sealed record ActivityResult(int CorrectAnswers, int TotalQuestions, bool DidSomeCheat = false)
    {
        public bool ShouldGiveMysteryBox => !DidSomeCheat && TotalQuestions == CorrectAnswers;
    }
}
