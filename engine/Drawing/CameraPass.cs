using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A snapshot of what one camera draws, kept until it is known how much of it later cameras cover.</summary>
internal sealed class CameraPass
{
    /// <summary>The field of view, in degrees, with which an orthographic camera sees the sky.</summary>
    private const float OrthographicSkyDegrees = 60;

    public DrawList List { get; } = new();

    public RenderTexture? Target { get; private set; }

    public PixelArea Area { get; private set; }

    public CameraClear Clear { get; private set; }

    public Color Background { get; private set; }

    public int LayerMask { get; private set; }

    public bool IsOrthographic { get; private set; }

    public Shader? Replacement { get; private set; }

    public ViewValues View { get; private set; }

    /// <summary>Turns clip-space positions into view directions.</summary>
    public Matrix4x4 SkyDirections { get; private set; }

    /// <summary>Whether later passes cover the whole area, so that nothing of this pass is drawn.</summary>
    public bool IsHidden { get; private set; }

    /// <summary>The sorted index of the opaque item that, with later items and passes, hides all before it; null if the background may be visible.</summary>
    public int? FirstVisibleItem { get; private set; }

    /// <summary>The areas that later passes cover, in which nothing needs to be shaded.</summary>
    public List<PixelArea> HiddenAreas { get; } = [];

    public bool DrawsNothing => Clear == CameraClear.Nothing && List.Count == 0;

    public void Begin(Camera camera, PixelArea area, Shader? replacement)
    {
        List.Begin(camera);
        Target = camera.Target;
        Area = area;
        Clear = camera.Clear;
        Background = camera.Background;
        LayerMask = camera.LayerMask;
        IsOrthographic = camera.Orthographic;
        Replacement = replacement;
        View = Atmosphere.ViewOf(camera);
        SkyDirections = SkyDirectionsOf(camera);
    }

    /// <summary>Determines which part of this pass later ones hide, and adds the areas that it covers itself. Call it for the last pass first.</summary>
    public void FindVisiblePart(Coverage coverage)
    {
        FirstVisibleItem = null;
        IsHidden = coverage.Covers(Area);
        HiddenAreas.Clear();
        coverage.CopyTo(HiddenAreas, Area);
        // A pass that keeps the depth buffer depends on the passes before it, and a replacement shader may not be opaque.
        if (IsHidden || Clear == CameraClear.Nothing || Replacement != null)
            return;

        for (var i = List.Count - 1; i >= 0 && FirstVisibleItem == null; i--)
        {
            var opaqueArea = List.Sorted(i).OpaqueArea;
            if (opaqueArea.IsEmpty)
                continue;
            coverage.Add(opaqueArea.Intersection(Area));
            if (coverage.Covers(Area))
                FirstVisibleItem = i;
        }

        coverage.AddParts(List.HiddenAreas);
        if (Clear is CameraClear.Color or CameraClear.Sky)
            coverage.Add(Area);
    }

    private static Matrix4x4 SkyDirectionsOf(Camera camera)
    {
        var pose = camera.Transform;
        var halfHeight = Camera.HalfHeightFor(camera.Orthographic ? OrthographicSkyDegrees : camera.FieldOfView);
        var right = pose.Right * halfHeight * camera.Aspect;
        var up = pose.Up * halfHeight;
        return Matrix4x4.Create(new Vector4(right, 0), new Vector4(up, 0), new Vector4(pose.Forward, 0), Vector4.UnitW);
    }
}
