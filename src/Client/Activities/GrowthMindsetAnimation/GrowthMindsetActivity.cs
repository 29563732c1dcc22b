using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Entities.ActivityLauncher;
using Client.TimelineExtensions;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>Shows one part of the story in which the squirrel learns to say "not yet".</summary>
public sealed class GrowthMindsetActivity : ActivityMainLoop2D<GrowthMindsetActivityScene, GMAnimationActivityData>
{
    public GrowthMindsetActivity(GMAnimationActivityData data, ActivitySequence sequence) : base(data, sequence) =>
        LoadScene(data.GrowthMindsetAnimation.ToString());

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        _ = new GrowthMindsetBeat(this);
        yield return ActivityScene.Director.PreLoadFmodEvents(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return new TimelineShow(this, ActivityScene.Director);
    }
}
