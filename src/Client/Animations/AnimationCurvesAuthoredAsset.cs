using System.Collections.Generic;
using GameEngine;

namespace Client.Animations;

/// <summary>The texture curves of one eye or mouth, one for each animation clip.</summary>
public sealed class AnimationCurvesAuthoredAsset : AuthoredAsset
{
    public List<AnimationCurveInfo> Curves = [];

    private readonly Dictionary<int, AnimationCurveInfo?> _curveDict = [];

    /// <summary>Returns the first curve with the name of the clip, or null. Each clip is looked up only once.</summary>
    public Curve? GetCurve(AnimationClip clip)
    {
        if (!_curveDict.TryGetValue(clip.Id, out var info))
        {
            info = Curves.Find(curve => curve.Name == clip.Name);
            _curveDict[clip.Id] = info;
        }

        return info?.Curve;
    }
}
