///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.Content.Props.Prop.PropLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.Content.Props.Prop;

/// <summary>
/// Binds the rigid body and the model's renderer of a prop when constructed. The body is on the
/// root, the visible model on its child Model.
/// </summary>
public class PropLayout
{
	public PropLayout(global::GameEngine.SceneObject root)
	{
		Rigidbody = root.Get<global::GameEngine.RigidBody>()!;
		// Mesh and Renderer make the same request, a MeshRenderer from Model; Mesh is thus not the
		// mesh data.
		Mesh = root.Require("Model").Get<global::GameEngine.MeshRenderer>()!;
		Renderer = root.Require("Model").Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.RigidBody Rigidbody { get; private set; }
	
	public global::GameEngine.MeshRenderer Mesh { get; private set; }
	
	public global::GameEngine.MeshRenderer Renderer { get; private set; }
}
