using System.Collections.Generic;
using GameEngine;

namespace Client.Animations;

/// <summary>The curves of one eye or mouth, one for each clip.</summary>
public sealed class AnimationCurvesAuthoredAsset : AuthoredAsset
{
    private readonly Dictionary<int, AnimationCurveInfo?> _curveDict = [];

    public List<AnimationCurveInfo> Curves = [];

    /// <summary>The first curve with the name of the clip, or null. What was found, or not, stays so for each clip.</summary>
    public Curve? GetCurve(AnimationClip clip)
    {
        if (!_curveDict.TryGetValue(clip.Id, out var info))
            _curveDict[clip.Id] = info = Curves.Find(curve => curve.Name == clip.Name);
        return info?.Curve;
    }
}
