/*
 * Prepares a randomly dressed child on the scene's timeline, then plays that timeline as the whole
 * exercise. Loading places the child and waits for its outfit and the timeline's sounds, so that
 * the run only has to start the show.
 */
using System.Collections;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.TimelineExtensions;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Activities.Mindfulness;

/// <summary>A breathing exercise that a different child demonstrates each time.</summary>
public sealed class MindfulnessActivity(ActivityData data, ActivitySequence sequence) : ActivityMainLoop2D<MindfulnessScene>(data, sequence)
{
    private static readonly Vector3 KidPosition = new(0, 0.03f, 0);

    public override object BackgroundMusicFMODKey => FMOD.Banks.MindfulBreathing.sfx.Activities.MindfulBreathing.mindfulBreathing;

    protected override IEnumerator LoadAllContent()
    {
        // The base load comes first, because the steps below use the scene's layout.
        yield return base.LoadAllContent();
        var layout = ActivityScene.SceneLayout;
        layout.SkipButton.SceneObject.Active = false;
        layout.KidTransform.Position = KidPosition;
        var outfit = new StudentOutfitHandler(this, layout.KidSceneObject, CreateKid(), Layers.N2DActivities);
        // The child is put on track 0 and must finish loading before the sounds are preloaded and
        // loading ends.
        yield return new StageKid(this, outfit, layout.Timeline, track: 0).Loading;
        yield return layout.Timeline.PreLoadFmodEvents(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return new TimelineShow(this, ActivityScene.SceneLayout.Timeline);
    }

    private static StudentData CreateKid()
    {
        // The gender is set before the looks, outfits and hat are randomised on the same object.
        var kid = new StudentData { Gender = Rand.RandomEnumVal<Gender>() };
        kid.RandomizeLooks();
        kid.RandomizeOutfits();
        kid.RandomizeHat();
        return kid;
    }
}
