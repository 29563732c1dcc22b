/*
 * Spawn clones the instance made by Prepare and hangs it on the activity camera, which must exist
 * by then, so the paint moves with the view.
 */
using System.Numerics;
using Tech.Engine;
using Effects = Client.Assets.Activities.Drawing.Effects;

namespace Client.Activities.Drawing;

/// <summary>The paint on the camera's lens after the child has thrown it there.</summary>
public sealed class WowCameraPaintSplat(Scope scope) : Physical(scope)
{
    private static readonly Vector3 OffsetFromCamera = new(0, 0, 0.66f);

    public override object PrefabKey => Effects.WowCameraPaintSplat;

    public static void Prepare(Scope scope) => _ = new WowCameraPaintSplat(scope);

    public static WowCameraPaintSplat Spawn(ActivityMainLoop activity)
    {
        var splat = activity.CloneMaster<WowCameraPaintSplat>();
        splat.SetParentAndReset(activity.ActivityCamera!.Transform);
        // Set after the parenting, because that resets the local position and would discard the
        // offset.
        splat.LocalPosition = OffsetFromCamera;
        return splat;
    }
}
