///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.GrowthMindset.Physicals.Camera.GMCameraOffset.GMCameraOffsetLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.GrowthMindset.Physicals.Camera.GMCameraOffset;

/// <summary>
/// Binds two transforms of a camera rig, the offset object and the camera object beneath it, at
/// construction.
/// </summary>
public class GMCameraOffsetLayout
{
	public GMCameraOffsetLayout(global::GameEngine.SceneObject root)
	{
		// The offset is the root itself, so the camera's transform is a separate one found below
		// it.
		GMCameraOffsetTransform = root.Transform;
		GMCameraTransform = root.Require("GMCamera").Transform;
	}
	
	public global::GameEngine.Transform GMCameraOffsetTransform { get; private set; }
	
	public global::GameEngine.Transform GMCameraTransform { get; private set; }
}
