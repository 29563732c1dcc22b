using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using Client.Animations;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Changes the pictures of eyes and mouths with the clip that an animator plays.</summary>
/// <remarks>First everything is added, then <see cref="WaitUntilLoaded"/>, then the drawers are bound.</remarks>
public sealed class ModelTextureAnimator(Scope scope)
{
    private const int DigitsOfFrame = 3;

    private readonly List<Transient> _assetLoadRequests = [];
    private readonly Dictionary<object, AnimationCurvesAuthoredAsset> _curves = [];
    private readonly Dictionary<Type, Dictionary<int, Material>> _materials = [];
    private readonly List<ModelTextureAnimation> _animations = [];
    private Animator? _animator;
    private AnimationClip? _clip;
    private int _state;

    public void AddCurveFile(object curveKey) => _assetLoadRequests.Add(
        Asset.LoadAsync<AnimationCurvesAuthoredAsset>(curveKey, scope, curves => _curves[curveKey] = curves));

    /// <param name="materialGroup">An enumeration of asset keys. After the prefix, three digits say which picture each member is.</param>
    public void AddMaterialGroup(Type materialGroup, string prefix)
    {
        if (_materials.ContainsKey(materialGroup))
            return;
        var frames = _materials[materialGroup] = [];
        foreach (var key in Enum.GetValues(materialGroup))
        {
            var frame = int.Parse(key.ToString().AsSpan(prefix.Length, DigitsOfFrame), NumberStyles.None, CultureInfo.InvariantCulture);
            _assetLoadRequests.Add(Asset.LoadAsync<Material>(key, scope, material => frames[frame] = material));
        }
    }

    public IEnumerator WaitUntilLoaded()
    {
        foreach (var request in _assetLoadRequests)
            yield return request;
    }

    public void Bind(Drawer drawer, Type materialGroup, object curveKey) =>
        Add(new ModelTextureAnimation(drawer, _materials[materialGroup], _curves[curveKey]));

    public void Add(ModelTextureAnimation animation) => _animations.Add(animation);

    public void SetAnimator(Animator? animator) => _animator = animator;

    /// <summary>Shows the pictures of this moment.</summary>
    public void Step()
    {
        if (!_animator.Exists() || !_animator.SceneObject.ActiveInScene)
            return;
        var state = _animator.State();
        if (state.Id != _state)
        {
            _state = state.Id;
            _clip = _animator.Clips() is [var first, ..] ? first : null;
            foreach (var animation in _animations)
                animation.ChangedAnimationState(_clip);
        }

        if (_clip == null)
            return;
        foreach (var animation in _animations)
            animation.UpdateFrame(state.Time * _clip.Length, _clip);
    }
}
