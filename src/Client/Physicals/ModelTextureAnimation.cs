using System;
using System.Collections.Generic;
using Client.Animations;
using GameEngine;
using Tech.General;

namespace Client.Physicals;

/// <summary>One eye or mouth, which shows the numbered picture that the curve of a clip asks for.</summary>
public sealed class ModelTextureAnimation(Renderer renderer, IReadOnlyDictionary<int, Material> materials, AnimationCurvesAuthoredAsset curves)
{
    private Curve? _currentCurve;
    private int _currentFrame;

    public void ChangedAnimationState(AnimationClip? clip) => _currentCurve = clip == null ? null : curves.GetCurve(clip);

    /// <param name="time">In seconds; grows on while the clip loops.</param>
    public void UpdateFrame(float time, AnimationClip clip)
    {
        // A clip that says nothing leaves the first picture.
        var frame = _currentCurve == null ? 0 : (int)Math.Abs(_currentCurve.At(time));
        if (frame == _currentFrame)
            return;
        _currentFrame = frame;
        if (materials.TryGetValue(frame, out var material))
            renderer.SharedMaterial = material;
        else
            Log.Error($"couldn't find {(_currentCurve == null ? "mouth texture" : "material")}: {frame} for animation: {clip.Name}");
    }
}
