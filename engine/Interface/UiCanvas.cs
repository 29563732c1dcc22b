using System.Numerics;

namespace GameEngine;

/// <summary>The plane on which UI elements are drawn, in hierarchy order.</summary>
public sealed class UiCanvas : UiPart
{
    public UiCanvas() => Painter = new UiPainter(this);

    public UiCanvasMode Mode
    {
        get;
        set
        {
            field = value;
            FitToCamera();
        }
    } = UiCanvasMode.Overlay;

    /// <summary>The camera whose view a canvas of the mode <see cref="UiCanvasMode.Camera"/> fills; without one, it is drawn as an overlay.</summary>
    /// <remarks>A canvas in the world uses it only for the pointer, and there null means the main camera.</remarks>
    public Camera? Camera { get; set; }

    /// <summary>The number of pixels per canvas unit.</summary>
    public float ScaleFactor
    {
        get;
        set
        {
            if (!(value > 0) || field == value)
                return;
            field = value;
            FitToCamera();
        }
    } = 1;

    /// <summary>The canvas's distance in front of its camera.</summary>
    public float Distance { get; set; } = 100;

    /// <summary>A sprite with this many pixels per unit is drawn with one pixel per canvas unit.</summary>
    public float ReferencePixelsPerUnit { get; set; } = Sprite.DefaultPixelsPerUnit;

    /// <summary>Canvases of a higher order cover those of a lower one. A nested canvas with 0 has the order of the canvas around it.</summary>
    public int SortingOrder { get; set; }

    /// <summary>Has no effect, because the engine does not snap elements to whole pixels.</summary>
    public bool PixelPerfect { get; set; }

    /// <summary>Not used by the engine; stored for code that copies canvas settings.</summary>
    public int ExtraChannels { get; set; }

    /// <summary>Draws the canvas and its descendants, if it is a root canvas.</summary>
    internal UiPainter Painter { get; }

    /// <summary>The outermost canvas around this one, or itself.</summary>
    internal UiCanvas Root => OutermostAround(Transform) ?? this;

    /// <summary>The camera through which the pointer hits the canvas; null for an overlay. A canvas in the world is drawn by other cameras too.</summary>
    internal Camera? ViewCamera => Mode switch
    {
        UiCanvasMode.World => Camera.Exists() ? Camera : GameEngine.Camera.Main,
        UiCanvasMode.Camera when Camera.Exists() => Camera,
        _ => null,
    };

    /// <summary>Whether the canvas is drawn as an overlay, which includes a camera canvas without a camera.</summary>
    internal bool IsOverlay => Mode != UiCanvasMode.World && ViewCamera == null;

    /// <summary>Fits all canvases and runs all pending layouts immediately.</summary>
    public static void UpdateNow() => InterfaceModule.Current.UpdateLayout();

    /// <summary>Returns the outermost canvas on a transform or above it, or null.</summary>
    internal static UiCanvas? OutermostAround(Transform transform)
    {
        UiCanvas? outermost = null;
        for (var above = transform; above != null; above = above.Parent)
            outermost = above.UiRect?.OwnCanvas ?? outermost;
        return outermost;
    }

    /// <summary>Fits the canvas to its camera's view, or to the window if it has no camera. A canvas in the world keeps its size.</summary>
    internal void FitToCamera()
    {
        if (IsDestroyed || Mode == UiCanvasMode.World || Root != this)
            return;
        var camera = ViewCamera;
        var pixels = camera?.PixelArea.Size ?? new Vector2(Window.Width, Window.Height);
        if (pixels.X < 1 || pixels.Y < 1)
            return;
        var size = pixels / ScaleFactor;
        if (camera == null)
        {
            Place(new Vector3(pixels / 2, 0), Quaternion.Identity, ScaleFactor, size);
            return;
        }

        var viewHeight = 2 * (camera.Orthographic ? camera.Size : Distance * camera.HalfHeightAtOneMetre);
        var pose = camera.Transform;
        Place(pose.Position + pose.Forward * Distance, pose.Rotation, viewHeight / size.Y, size);
    }

    internal bool IsSeenBy(Camera camera) => Mode switch
    {
        UiCanvasMode.World => true,
        UiCanvasMode.Camera => camera == Camera,
        _ => false,
    };

    internal override void AttachTo(SceneObject owner)
    {
        base.AttachTo(owner);
        UiRect.OwnCanvas = this;
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        InterfaceModule.Current.Add(this);
        DrawingModule.Current.Sources.Add(Painter);
        FitToCamera();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        InterfaceModule.Current.Remove(this);
        DrawingModule.Current.Sources.Remove(Painter);
    }

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        if (UiRect.OwnCanvas == this)
            UiRect.OwnCanvas = null;
    }

    private void Place(Vector3 position, Quaternion rotation, float scale, Vector2 size)
    {
        UiRect.Size = size;
        Transform.Position = position;
        Transform.Rotation = rotation;
        Transform.LocalScale = new Vector3(scale);
    }
}
