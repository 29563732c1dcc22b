using Client.Layouts.Sequences.GrowthMindset.Physicals.Camera.GMCameraOffset;
using Tech.Engine;

namespace Client.Sequences.GrowthMindset;

/// <summary>A template that contains the camera's position relative to the avatar.</summary>
public sealed class CameraOffset(Scope scope) : Physical(scope)
{
    public GMCameraOffsetLayout Layout => field ??= new GMCameraOffsetLayout(SceneObject);

    public override object PrefabKey => Assets.Sequences.GrowthMindset.Physicals.Camera.GMCameraOffset;
}
