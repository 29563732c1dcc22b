///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Firework.Physicals.FireworkSign.FireworkSignLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Firework.Physicals.FireworkSign;

/// <summary>
/// Binds a firework sign's animator and its picture, so callers can play the sign's animation and
/// change what the picture shows.
/// </summary>
public class FireworkSignLayout
{
	public FireworkSignLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		// Picture and PictureMeshRenderer refer to the same child: the object serves for switching
		// it on or off, the renderer for its appearance.
		Picture = root.Require("Picture");
		PictureMeshRenderer = root.Require("Picture").Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject Picture { get; private set; }
	
	public global::GameEngine.MeshRenderer PictureMeshRenderer { get; private set; }
}
