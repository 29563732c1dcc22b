using System.Collections;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Curves = Client.Assets.World.Physicals.Actors_.Player;

namespace Client.Activities.Common;

/// <summary>A child character that a timeline animates, with an outfit, a shadow, and a mouth that moves with the timeline's clips.</summary>
public sealed class StageKid : Service
{
    private readonly ModelTextureAnimator _mouth;

    /// <param name="outfit">The child's model and clothes.</param>
    /// <param name="track">The index of the child's track among those whose names begin with "Animation Track Kid".</param>
    public StageKid(Scope scope, StudentOutfitHandler outfit, TimelineDirector timeline, int track)
    {
        DependsOn(scope);
        _mouth = new ModelTextureAnimator(scope);
        _mouth.AddMaterialGroup<MouthShapes>("Mouth");
        _mouth.AddCurveFile(Curves.MouthCurves);
        outfit.StudentPhysical.SceneObject.Get<NavAgent>()?.Enabled = false;
        Loading = NewCoroutine(() => Dress(outfit, timeline, track));
    }

    public Transient Loading { get; }

    public static void AddShadow(Physical figure) => Shadow.Create(figure).SceneObject.SetLayerRecursively(Physical2D.InteractLayer);

    private IEnumerator Dress(StudentOutfitHandler outfit, TimelineDirector timeline, int track)
    {
        yield return outfit.Loading;
        yield return _mouth.WaitUntilLoaded();
        _mouth.SetTimelineWithSpecificTrack(timeline, "Animation Track Kid", track);
        _mouth.Bind(outfit.StudentLayout.MouthRenderer, typeof(MouthShapes), Curves.MouthCurves);
        outfit.StudentPhysical.SceneObject.SetLayerRecursively(Physical2D.InteractLayer);
        AddShadow(outfit.StudentPhysical);
        Tick += _mouth.Step;
    }
}
