using GameEngine;

namespace Client.Animations;

/// <summary>Which picture of an eye or mouth belongs to which moment of a clip.</summary>
public sealed class AnimationCurveInfo
{
    /// <summary>The name of the clip.</summary>
    public string Name = "";

    /// <summary>From seconds of the clip to the number of the picture.</summary>
    public Curve? Curve;
}
