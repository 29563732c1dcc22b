///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.SolidSprite.SolidSpriteLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.SolidSprite;

/// <summary>
/// Pairs the rigid body on the root object with the mesh renderer on its "Sphere" child.
/// </summary>
public class SolidSpriteLayout
{
	public SolidSpriteLayout(global::GameEngine.SceneObject root)
	{
		Rigidbody = root.Get<global::GameEngine.RigidBody>()!;
		// Despite its name, this property holds the child's renderer, not its scene object or a
		// collider.
		Sphere = root.Require("Sphere").Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.RigidBody Rigidbody { get; private set; }
	
	public global::GameEngine.MeshRenderer Sphere { get; private set; }
}
