using System.Collections;
using System.Linq;
using Client.Activities.Common;
using GameEngine;
using Tech.Engine;

namespace Client.Activities;

/// <summary>The stage of one rhyme, with its timeline and its singers.</summary>
public sealed class RhymePhysical(SceneObject stage, Scope scope) : Physical(stage, scope, preserveSceneObject: false)
{
    public override object? PrefabKey => null;

    public TimelineDirector Timeline { get; } = stage.Get<TimelineDirector>()!;

    /// <summary>Where the scene's camera shall stand, if the rhyme says so.</summary>
    public Transform? CameraContainerTransform { get; } = stage.Find("CameraContainer")?.Transform;

    /// <summary>The rhyme's own camera, or null.</summary>
    public Camera? FindCamera() => SceneObject.GetBelow<Camera>().FirstOrDefault();

    public IEnumerator SetActorOutfits()
    {
        var singers = SceneObject.GetBelow<StudentOutfitSpecifier>(inactiveToo: true);
        yield return NewBarrier([.. singers.Select((singer, track) => new StageKid(Scope, singer.SceneObject, Timeline, track).Loading)]);
    }
}
