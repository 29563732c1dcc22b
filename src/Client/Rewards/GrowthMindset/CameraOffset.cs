using Client.Layouts.Sequences.GrowthMindset.Physicals.Camera.GMCameraOffset;
using Tech.Engine;

namespace Client.Sequences.GrowthMindset;

/// <summary>Says where the camera stands before the avatar.</summary>
public sealed class CameraOffset(Scope scope) : Physical(scope)
{
    public GMCameraOffsetLayout Layout => field ??= new GMCameraOffsetLayout(SceneObject);

    public override object PrefabKey => Assets.Sequences.GrowthMindset.Physicals.Camera.GMCameraOffset;
}
