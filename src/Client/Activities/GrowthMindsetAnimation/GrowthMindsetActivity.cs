/*
 * Plays the timeline of a scene that the activity data selects. The constructor requests the scene
 * by the name of the animation type, LoadAllContent creates the beat and finds the director, and
 * RunActivityInternal lets the beat prepare the actors before the timeline is shown.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Entities.ActivityLauncher;
using Client.TimelineExtensions;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>Shows one part of the story in which the squirrel learns to say "not yet".</summary>
public sealed class GrowthMindsetActivity : ActivityMainLoop2D<GrowthMindsetActivityScene, GMAnimationActivityData>
{
    /// <summary>
    /// Holds factories, not beats, because a beat's constructor already searches the scene for its
    /// actors.
    /// </summary>
    private readonly Dictionary<GMAnimationType, Func<GrowthMindsetBeat>> _beats;
    private GrowthMindsetBeat? _beat;

    public GrowthMindsetActivity(GMAnimationActivityData data, ActivitySequence sequence) : base(data, sequence)
    {
        _beats = new()
        {
            [GMAnimationType.ThePowerOfYetPart1] = () => new PowerOfYetBeat(this),
            [GMAnimationType.ThePowerOfYetPart2] = () => new PowerOfYetBeat(this),
        };
        LoadScene(data.GrowthMindsetAnimation.ToString());
    }

    /// <summary>Creates the beat of an animation; null if it has none.</summary>
    public GrowthMindsetBeat? GetBeat(GMAnimationType type) => _beats.GetValueOrDefault(type)?.Invoke();

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        // Has to follow the base loading, since the beat reads ActivityScene.
        _beat = GetBeat(ActivityData.GrowthMindsetAnimation);
        // Director is null until this call, and the preloading below needs it.
        ActivityScene.AssignDirector();
        yield return _beat?.InternalLoad();
        yield return ActivityScene.Director.PreLoadFmodEvents(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return _beat?.PrepareScene();
        yield return base.RunActivityInternal();
        yield return new TimelineShow(this, ActivityScene.Director);
    }
}
