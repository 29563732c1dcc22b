using System;
using System.Collections.Generic;
using System.Linq;
using Client.Animations;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals;

/// <summary>Animates the mouth of a student model that is not an <see cref="Actor"/>. Its scope must contain the mouth materials and curves.</summary>
/// <remarks>In contrast to <see cref="ModelTextureAnimation"/>, it receives the renderer with each call.</remarks>
public sealed class StudentMouth(Scope scope)
{
    private readonly Dictionary<int, Material> _mouthMaterials = scope.Assets.GetGroup<Material, MouthShapes>().ToDictionary(
        static shape => ModelTextureAnimation.FrameOf(shape.Key, "Mouth"), static shape => shape.Value);

    private readonly AnimationCurvesAuthoredAsset _mouthAnimationCurves =
        scope.Assets.Get<AnimationCurvesAuthoredAsset>(Assets.World.Physicals.Actors_.Player.MouthCurves)!;

    private int _mouthFrame = -1;
    private Curve? _currentMouthCurve;
    private AnimationClip? _currentAnimationClip;
    private StateInfo _currentAnimationState;

    /// <summary>Shows the mouth for a certain time of a clip.</summary>
    /// <param name="time">The time in seconds.</param>
    public void Update(AnimationClip? clip, float time, Renderer renderer)
    {
        _currentMouthCurve = clip == null ? null : _mouthAnimationCurves.GetCurve(clip);
        UpdateMouthFrame(_currentMouthCurve?.At(time) ?? 0, renderer);
    }

    /// <summary>Shows the mouth for the current state of an animator. Not used at present.</summary>
    public void Update(Animator animator, Renderer renderer)
    {
        if (!animator.SceneObject.ActiveInScene)
            return;
        var state = animator.State();
        if (state.Id != _currentAnimationState.Id)
            ChangedAnimationState(state, animator, renderer);
        if (_currentMouthCurve != null && _currentAnimationClip != null)
            UpdateMouthFrame(_currentMouthCurve.At(_currentAnimationClip.Length * state.NormalizedTime), renderer);
    }

    /// <summary>Follows a new animation state. If its clip has no mouth curve, the default mouth is shown. Not used at present.</summary>
    public void ChangedAnimationState(StateInfo state, Animator animator, Renderer renderer)
    {
        _currentAnimationState = state;
        _currentMouthCurve = null;
        if (animator.Clips() is [var clip, ..])
        {
            _currentAnimationClip = clip;
            _currentMouthCurve = _mouthAnimationCurves.GetCurve(clip);
        }

        if (_currentMouthCurve == null)
            ShowFrame(0, renderer, " for animation: " + _currentAnimationClip?.Name);
    }

    public void UpdateMouthFrame(float curveValue, Renderer renderer)
    {
        var frame = (int)MathF.Abs(curveValue);
        if (frame != _mouthFrame)
            ShowFrame(frame, renderer);
    }

    public void SetMouthMaterial(Renderer renderer, Material material) => renderer.SharedMaterial = material;

    private void ShowFrame(int frame, Renderer renderer, string cause = "")
    {
        _mouthFrame = frame;
        if (_mouthMaterials.TryGetValue(frame, out var material))
            SetMouthMaterial(renderer, material);
        else
            Log.Error($"couldn't find mouth texture: {frame}{cause}");
    }
}
