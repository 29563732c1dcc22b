using System;
using System.Collections.Generic;
using System.Globalization;
using Client.Animations;
using GameEngine;
using Tech.General;

namespace Client.Physicals;

/// <summary>Changes the texture of one eye or mouth according to the curve of the current animation clip.</summary>
public sealed class ModelTextureAnimation(Renderer renderer, IReadOnlyDictionary<int, Material> materials, AnimationCurvesAuthoredAsset curves)
{
    private const int DigitsOfFrame = 3;

    private Curve? _currentCurve;
    private int _currentFrame;

    /// <summary>Returns the number of a texture, which follows the prefix of its asset key in three digits.</summary>
    public static int FrameOf(object materialKey, string prefix) =>
        int.Parse(materialKey.ToString().AsSpan(prefix.Length, DigitsOfFrame), NumberStyles.None, CultureInfo.InvariantCulture);

    public void ChangedAnimationState(AnimationClip? clip) => _currentCurve = clip == null ? null : curves.GetCurve(clip);

    /// <param name="time">The time in seconds, which continues to increase while the clip loops.</param>
    public void UpdateFrame(float time, AnimationClip clip)
    {
        // A clip without a curve shows the first texture.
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
