using System.Collections;
using System.Numerics;
using Client.EditorWorldData;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Storybook;

/// <summary>The part of the storybook activity that depends on where the book is read: the book object, the camera and the surroundings.</summary>
public abstract class StorybookPlatformBeat : ActivityBeat<StorybookActivity>
{
    public const float NearClippingPlane = 0.2f;
    public const float FarClippingPlane = 1000;

    /// <summary>The camera's field of view in degrees, which decides how large the 3D book appears behind the pages on the canvas.</summary>
    public const float StorybookCameraFoV = 20;

    /// <summary>The distance of the zoomed camera from the book, in metres.</summary>
    public const float ZoomedOutCamPosOffsetFromBook = 10;

    private readonly int _storybookCullingMask = Layers.Storybook.ToMask();
    private int? _originalCullingMask;

    protected StorybookPlatformBeat(StorybookActivity activity) : base(activity) => Deleted += _ => PutCullingMaskBack();

    /// <summary>Whether a table is shown behind the book.</summary>
    public abstract bool ShouldShowBackground { get; }

    /// <summary>Whether the child sees how the book opens.</summary>
    public abstract bool ShouldDoOpenBookAnimation { get; }

    /// <summary>Returns a fixed camera with the settings of the storybook.</summary>
    public static RuntimeObjectCamera RuntimeObjectCamera(Vector3 position, Quaternion rotation) => new()
    {
        Mode = CameraMode.Fixed,
        Transform = new GeTransform(position, rotation),
        Fov = StorybookCameraFoV,
        ClippingPlanes = new Vector2(NearClippingPlane, FarClippingPlane),
    };

    /// <summary>Returns a camera that looks back at a point from far away.</summary>
    /// <param name="forward">The direction from the point to the camera.</param>
    public static RuntimeObjectCamera GetZoomedCamera(Vector3 forward, Vector3 point) =>
        RuntimeObjectCamera(point + forward * ZoomedOutCamPosOffsetFromBook, Rotations.Looking(-forward, Vector3.UnitY));

    public abstract Future<Physicals.Storybook> CreateStorybookPhysical();

    /// <summary>A routine that shows the book from afar.</summary>
    public abstract IEnumerator TransitionToZoomedStorybookCamera();

    /// <summary>Moves the camera back to where it was.</summary>
    /// <returns>A transient that ends when the camera is there.</returns>
    public abstract Transient CameraCleanup();

    public virtual IEnumerator PreLoadAllContent()
    {
        yield break;
    }

    public virtual IEnumerator PostLoadAllContent()
    {
        yield break;
    }

    /// <summary>A routine that runs after the clean-up of the main loop.</summary>
    public virtual IEnumerator PostBaseCleanup()
    {
        yield break;
    }

    /// <summary>Called before the clean-up of the main loop.</summary>
    public virtual void PreBaseCleanup()
    {
    }

    /// <summary>Lets the world's camera draw everything again.</summary>
    public virtual void RestoreCullingMask() => PutCullingMaskBack();

    /// <summary>Returns the camera with which the book is read.</summary>
    /// <param name="distance">The height above the book, in metres.</param>
    /// <param name="rotationOffset">The rotation relative to the book.</param>
    public RuntimeObjectCamera GetStorybookCamera(Transform book, float distance, Quaternion rotationOffset) =>
        RuntimeObjectCamera(book.Position + book.Up * distance, book.Rotation * rotationOffset);

    /// <summary>Lets the world's camera draw nothing but the book and, if there is one, the table behind it.</summary>
    public void SetCullingMask()
    {
        _originalCullingMask ??= GameCamera.VirtualCameraRender.LayerMask;
        GameCamera.VirtualCameraRender.LayerMask = _storybookCullingMask;
    }

    private void PutCullingMaskBack()
    {
        if (_originalCullingMask is { } mask && GameCamera.VirtualCameraRender.Exists())
            GameCamera.VirtualCameraRender.LayerMask = mask;
        _originalCullingMask = null;
    }
}
