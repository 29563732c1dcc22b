using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Animations;
using Client.TimelineExtensions;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Changes the textures of a model's eyes and mouth in sync with an animator or a timeline.</summary>
/// <remarks>Add the curves and materials first, then run <see cref="WaitUntilLoaded"/>, and then bind the renderers.</remarks>
public sealed class ModelTextureAnimator(Scope scope)
{
    private readonly List<Transient> _assetLoadRequests = [];
    private readonly Dictionary<object, AnimationCurvesAuthoredAsset> _curves = [];
    private readonly Dictionary<Type, Dictionary<int, Material>> _materials = [];
    private readonly List<ModelTextureAnimation> _animations = [];
    private Animator? _animator;
    private TimelineDirector? _director;
    private List<TimelineAnim> _timelineAnims = [];
    private AnimationClip? _clip;
    private int _state;

    public void AddCurveFile(object curveKey) => _assetLoadRequests.Add(
        Asset.LoadAsync<AnimationCurvesAuthoredAsset>(curveKey, scope, curves => _curves[curveKey] = curves));

    /// <param name="materialGroup">An enumeration of asset keys. After the prefix, each member's name has the number of its texture in three digits.</param>
    public void AddMaterialGroup(Type materialGroup, string prefix)
    {
        if (_materials.ContainsKey(materialGroup))
            return;
        var frames = new Dictionary<int, Material>();
        _materials[materialGroup] = frames;
        foreach (var key in Enum.GetValues(materialGroup))
            _assetLoadRequests.Add(Asset.LoadAsync<Material>(key, scope, material => frames[ModelTextureAnimation.FrameOf(key, prefix)] = material));
    }

    /// <summary>Loads a whole group of materials with one request.</summary>
    /// <inheritdoc cref="AddMaterialGroup(Type, string)"/>
    public void AddMaterialGroup<TMaterialGroup>(string prefix) where TMaterialGroup : struct, Enum
    {
        var loading = Asset.LoadGroupAsync<Material, TMaterialGroup>(scope);
        loading.Arrived += group => _materials[typeof(TMaterialGroup)] =
            group.Value.ToDictionary(entry => ModelTextureAnimation.FrameOf(entry.Key, prefix), static entry => entry.Value);
        _assetLoadRequests.Add(loading);
    }

    public IEnumerator WaitUntilLoaded()
    {
        foreach (var request in _assetLoadRequests)
            yield return request;
    }

    public void Bind(Renderer renderer, Type materialGroup, object curveKey) =>
        Add(new ModelTextureAnimation(renderer, _materials[materialGroup], _curves[curveKey]));

    public void Add(ModelTextureAnimation animation) => _animations.Add(animation);

    public void SetAnimator(Animator? animator) => _animator = animator;

    /// <summary>Follows the first <see cref="TrackedAnimationTrack"/> of a timeline instead of the animator. Not used at present.</summary>
    public void SetTimeline(TimelineDirector director)
    {
        _director = director;
        var track = director.Timeline?.Tracks.OfType<TrackedAnimationTrack>().FirstOrDefault();
        _timelineAnims = TimelineAnim.Of(track, static clip => (clip.Asset as TrackedAnimationClip)?.Template.AnimationClip);
    }

    /// <summary>Follows an ordinary animation track of a timeline, which may be inside a group.</summary>
    /// <param name="director">The director that plays the timeline.</param>
    /// <param name="lookUpTrackPrefixName">The prefix of the track's name.</param>
    /// <param name="lookUpAnimationTrackIndex">The index of the track among those with the prefix; -1 for the first.</param>
    public void SetTimelineWithSpecificTrack(TimelineDirector director, string lookUpTrackPrefixName, int lookUpAnimationTrackIndex)
    {
        _director = director;
        var track = WithInner(director.Timeline?.Tracks ?? []).OfType<AnimationTrack>()
            .Where(track => track.Name.StartsWith(lookUpTrackPrefixName, StringComparison.Ordinal))
            .ElementAtOrDefault(Math.Max(lookUpAnimationTrackIndex, 0));
        _timelineAnims = TimelineAnim.Of(track, static clip => clip.AnimationClip);
    }

    /// <summary>Updates the textures for the current time.</summary>
    public void Step()
    {
        if (_director.Exists())
        {
            FollowTimeline(_director);
            return;
        }

        if (!_animator.Exists() || !_animator.SceneObject.ActiveInScene)
            return;
        // While a character speaks, its face follows its voice, which has the top layer.
        var layer = _animator.IsSpeaking() ? _animator.LayerCount - 1 : 0;
        var state = _animator.State(layer);
        if (state.Id != _state)
        {
            _state = state.Id;
            Follow(_animator.Clips(layer) is [var first, ..] ? first : null);
        }

        Show(state.NormalizedTime);
    }

    private static IEnumerable<TimelineTrack> WithInner(IReadOnlyList<TimelineTrack> tracks) =>
        tracks.SelectMany(static track => track is GroupTrack group ? WithInner(group.Tracks) : [track]);

    private void FollowTimeline(TimelineDirector director)
    {
        if (director.State != DirectorState.Playing || !director.SceneObject.ActiveInScene)
            return;
        var time = director.Time;
        // Between two clips, the last texture stays.
        if (AnimAt(time) is not { AnimationClip: { } clip } current)
            return;
        if (clip != _clip)
            Follow(clip);
        Show((float)((time - current.Start) / current.Duration));
    }

    private TimelineAnim? AnimAt(double time)
    {
        foreach (var anim in _timelineAnims)
        {
            if (anim.Start <= time && time <= anim.End)
                return anim;
        }

        return null;
    }

    private void Follow(AnimationClip? clip)
    {
        _clip = clip;
        foreach (var animation in _animations)
            animation.ChangedAnimationState(clip);
    }

    /// <param name="time">The time as a fraction of the clip's length.</param>
    private void Show(float time)
    {
        if (_clip == null)
            return;
        foreach (var animation in _animations)
            animation.UpdateFrame(time * _clip.Length, _clip);
    }
}
