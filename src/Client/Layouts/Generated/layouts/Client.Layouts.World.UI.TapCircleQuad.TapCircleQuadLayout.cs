///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.UI.TapCircleQuad.TapCircleQuadLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.UI.TapCircleQuad;

/// <summary>
/// Keeps the mesh renderer found on the tap circle's root object, so that callers need no lookup of
/// their own; no child objects are involved.
/// </summary>
public class TapCircleQuadLayout
{
	public TapCircleQuadLayout(global::GameEngine.SceneObject root)
	{
		TapCircleQuadMeshRenderer = root.Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.MeshRenderer TapCircleQuadMeshRenderer { get; private set; }
}
