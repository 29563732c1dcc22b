using GameEngine;

namespace Client.Animations;

/// <summary>The curve that selects the texture of an eye or mouth for each moment of an animation clip.</summary>
public sealed class AnimationCurveInfo
{
    /// <summary>The name of the animation clip.</summary>
    public string Name = "";

    /// <summary>Maps seconds of the clip to the number of the texture.</summary>
    public Curve? Curve;
}
