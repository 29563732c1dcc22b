///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.GMSequence.GMCameraOffset.GMCameraOffsetLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.GMSequence.GMCameraOffset;

/// <summary>
/// Exposes the transform of the GMCamera child, not that of the root passed in, so code that
/// offsets the camera through this property works on the child object.
/// </summary>
public class GMCameraOffsetLayout
{
	public GMCameraOffsetLayout(global::GameEngine.SceneObject root)
	{
		GMCameraTransform = root.Require("GMCamera").Transform;
	}
	
	public global::GameEngine.Transform GMCameraTransform { get; private set; }
}
