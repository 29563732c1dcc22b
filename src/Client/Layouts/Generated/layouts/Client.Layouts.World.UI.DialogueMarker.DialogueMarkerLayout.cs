///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.UI.DialogueMarker.DialogueMarkerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.UI.DialogueMarker;

/// <summary>
/// Resolves the mesh renderers of a dialogue marker's two quads, front and back, in the
/// constructor. Both quads are direct children of the root, and each renderer is kept separately,
/// so a caller has to update both to change the whole marker.
/// </summary>
public class DialogueMarkerLayout
{
	public DialogueMarkerLayout(global::GameEngine.SceneObject root)
	{
		FrontImageMeshRenderer = root.Require("QuadFront").Get<global::GameEngine.MeshRenderer>()!;
		BackImageMeshRenderer = root.Require("QuadBack").Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.MeshRenderer FrontImageMeshRenderer { get; private set; }
	
	public global::GameEngine.MeshRenderer BackImageMeshRenderer { get; private set; }
}
