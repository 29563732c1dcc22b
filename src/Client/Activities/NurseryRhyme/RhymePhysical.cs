using System.Collections;
using System.Linq;
using Client.Activities.Common;
using Client.Physicals;
using Client.TimelineExtensions;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities;

/// <summary>The stage of one rhyme, with its timeline and its singers.</summary>
public sealed class RhymePhysical : Physical
{
    /// <summary>The animators that the current suspension has stopped; null while the rhyme is running.</summary>
    private Animator[]? _stoppedAnimators;

    public RhymePhysical(SceneObject stage, Scope scope) : base(stage, scope, preserveSceneObject: false) => Initialise();

    public override object? PrefabKey => null;

    public TimelineDirector Timeline { get; private set; } = null!;

    /// <summary>The position that the rhyme specifies for the scene's camera; null if it specifies none.</summary>
    public Transform? CameraContainerTransform { get; private set; }

    /// <summary>The rhyme's own camera, or null.</summary>
    public Camera? FindCamera() => SceneObject.GetBelow<Camera>().FirstOrDefault();

    /// <summary>Finds the rhyme's timeline and the place of its camera.</summary>
    public void Initialise()
    {
        Timeline = SceneObject.Get<TimelineDirector>()!;
        CameraContainerTransform = SceneObject.Find("CameraContainer")?.Transform;
    }

    /// <summary>Whether the song is over.</summary>
    public bool IsComplete() => Timeline.Graph == null || Timeline.Graph.IsComplete();

    public override void Suspend()
    {
        if (_stoppedAnimators != null)
            return;
        _stoppedAnimators = [.. SceneObject.GetBelow<Animator>(inactiveToo: true).Where(static animator => animator.Enabled)];
        base.Suspend();
        foreach (var animator in _stoppedAnimators)
            animator.Enabled = false;
    }

    public override void Resume()
    {
        if (_stoppedAnimators == null)
            return;
        base.Resume();
        foreach (var animator in _stoppedAnimators)
            animator.Enabled = true;
        _stoppedAnimators = null;
    }

    /// <summary>A routine that dresses the singers, who stay hidden until then.</summary>
    public IEnumerator SetActorOutfits()
    {
        var singers = SceneObject.GetBelow<StudentOutfitSpecifier>(inactiveToo: true);
        singers.ForEach(static singer => singer.SceneObject.Active = false);
        yield return NewBarrier([.. singers.Select(Dress)]);
        singers.ForEach(static singer => singer.SceneObject.Active = true);

        Transient Dress(StudentOutfitSpecifier singer, int track)
        {
            var outfit = StudentOutfitHandler.Create(Scope, singer.SceneObject, Layers.N2DActivities);
            return new StageKid(Scope, outfit, Timeline, track).Loading;
        }
    }
}
