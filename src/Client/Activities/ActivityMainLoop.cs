using System.Collections;
using System.Collections.Generic;
using Client.Areas.Transitions;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.Localisation;
using Client.Physicals;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;
using Tech.General;
using Tech.Localisation;

namespace Client.Activities;

/// <summary>The base of every activity's logic. It lasts for one run: a restart makes a new one.</summary>
public abstract class ActivityMainLoop : Scope
{
    private Coroutine? _run;

    protected ActivityMainLoop(ActivitySequence activity) : base(keepScreenActive: false)
    {
        ActivitySequence = activity;
        DependsOn(activity);
    }

    public ActivitySequence ActivitySequence { get; }

    /// <summary>Whether the child has played to the end; set it, and the result, before the run ends.</summary>
    public bool Completed { get; set; }

    public ActivityResult? Result { get; private set; }

    public bool IsRunning { get; private set; }

    public Cinecamera? ActivityCamera { get; protected set; }

    /// <summary>The classmate who plays along, if any.</summary>
    public Student? StudentNPC { get; protected set; }

    public TeachingCulture CurrentTeachingCulture => LocalisationManager.TeachingCulture;

    public virtual bool CreateActivityCameraAtStart => true;

    public virtual bool DestroyActivityCameraAtFinish => true;

    /// <summary>Whether the tutor may praise the child's effort afterwards.</summary>
    public virtual bool DisplayGMSequenceOnExit => true;

    public virtual bool PlayerReturnToOriginalPositionOnComplete => true;

    public virtual CommonUI.DisplayMode CommonUIDisplayMode => CommonUI.DisplayMode.InGame;

    /// <summary>Whether the sounds of the world fall silent.</summary>
    public virtual bool CullWorldSfx => true;

    public virtual object? BackgroundMusicFMODKey => null;

    /// <summary>Whether it takes the child to an area of its own.</summary>
    public virtual bool IsCustomArea => false;

    /// <summary>Null leaves the view as it is.</summary>
    public virtual RuntimeObjectCamera? GetStartCameraData() => null;

    public virtual LerpMode GetStartLerpMode() => LerpMode.Smooth;

    public virtual LerpMode GetEndLerpMode() => LerpMode.Snap;

    public virtual bool UsingMicrophoneInputOnly() => false;

    /// <summary>What the wow moment still needs.</summary>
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

    /// <summary>A routine for after the run, however that ended. It also comes if the activity is quit before it ran.</summary>
    public virtual IEnumerator Cleanup()
    {
        yield break;
    }

    /// <summary>Called before the run on a main loop that a restart has made.</summary>
    public virtual void RestartingActivity()
    {
    }

    /// <summary>A routine in which a new main loop, not loaded yet, takes over from the old one.</summary>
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

    /// <param name="pair">The right answers, and the questions.</param>
    public void SetResult(Pair<int, int> pair) => SetResult(pair.A, pair.B);

    /// <summary>Clears the stage. Masters stay, so that the wow moment can make clones of them.</summary>
    public void DeleteAllPhysicals(bool excludeSpecificPhysicals)
    {
        var spared = excludeSpecificPhysicals ? GetTransientsToExcludeFromPhysicalsReset() : [];
        foreach (var transient in GetDependantsRecursive())
        {
            var isExempt = transient is ActorController or Shadow or ActivityMainLoop or ActivityWowMoment or Physical { IsMaster: true };
            if (!isExempt && !spared.Contains(transient))
                transient.Delete();
        }
    }

    protected override void CreatePhysicals()
    {
    }

    /// <summary>The run itself. Who overrides it runs this first, which lets the common interface appear.</summary>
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

    /// <summary>How a run went.</summary>
    public sealed record ActivityResult(int CorrectAnswers, int TotalQuestions, bool DidSomeCheat = false)
    {
        public bool ShouldGiveMysteryBox => !DidSomeCheat && TotalQuestions == CorrectAnswers;
    }
}
