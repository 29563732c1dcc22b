using System;
using System.Numerics;
using GameEngine;

namespace Client.Activities;

/// <summary>The page objects and the path with which <see cref="BookPageCurl"/> turns a page in one direction.</summary>
/// <remarks>
/// <see cref="BookPageCurl"/> computes the fold from the page's flat corner, which is the clip's position for a lifted corner
/// of size 0. Of the two rotations it uses only the signs.
/// </remarks>
public sealed record TurnPageVariables
{
    /// <summary>The pivot of the page clip, which lies on its edge along the fold.</summary>
    public required Vector2 PageClipPivot { get; init; }

    /// <summary>The rectangle of the page that is lifted.</summary>
    public required UiRect PageRectTransform { get; init; }

    /// <summary>Returns the clip's position at the start of a turn, from the size of the open book and the size of the lifted corner.</summary>
    public required Func<Vector2, float, Vector3> MakePageClipInitPos { get; init; }

    /// <summary>The clip's rotation at the start of a turn, in degrees.</summary>
    public required Vector3 PageClipInitRot { get; init; }

    /// <summary>Returns the control points of the Bézier curve of the page's back, from the same sizes as <see cref="MakePageClipInitPos"/>.</summary>
    public required Func<Vector2, float, Vector3[]> MakePageCurvePoints { get; init; }

    /// <summary>The rotation of the page's back at the start of a turn, in degrees.</summary>
    public required Vector3 PageCurveInitRot { get; init; }

    /// <summary>The next page that appears below the lifted one.</summary>
    public required SceneObject PageNextStay { get; init; }

    /// <summary>The front of the lifted page.</summary>
    public required SceneObject PageStay { get; init; }

    /// <summary>The back of the lifted page.</summary>
    public required SceneObject PageNextFlip { get; init; }

    public required UiRect PageNextFlipRectTransform { get; init; }

    /// <summary>The shadow on the back of the lifted page, along the fold.</summary>
    public required SceneObject Shadow { get; init; }

    public required UiRect ShadowRectTransform { get; init; }

    public required UiImage ShadowImage { get; init; }

    /// <summary>The distance of <see cref="Shadow"/> from the fold, as a share of its width.</summary>
    public required float ShadowShiftRatio { get; init; }

    /// <summary>The shadow that the lifted page casts on the one below.</summary>
    public required SceneObject ShadowUnder { get; init; }

    public required UiRect ShadowUnderRectTransform { get; init; }

    public required UiImage ShadowUnderImage { get; init; }

    /// <summary>The distance of <see cref="ShadowUnder"/> from the fold, as a share of its width.</summary>
    public required float ShadowUnderShiftRatio { get; init; }
}
