///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.BreadCrumb.BreadCrumbLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.BreadCrumb;

/// <summary>
/// Binds the three parts of a breadcrumb, namely a letter, a dot and an icon, each found by name
/// under root. Every part is exposed as a scene object as well as through its components, so a
/// caller can treat it as a whole or adjust one aspect. The constructor only reads; it does not
/// choose which part is shown.
/// </summary>
public class BreadCrumbLayout
{
	public BreadCrumbLayout(global::GameEngine.SceneObject root)
	{
		Letter = root.Require("Letter");
		// Text and Animator both come from the "Letter" object, although their names do not say
		// so.
		Text = root.Require("Letter").Get<global::GameEngine.WorldText>()!;
		Animator = root.Require("Letter").Get<global::GameEngine.Animator>()!;
		Dot = root.Require("Dot");
		DotTransform = root.Require("Dot").Transform;
		DotMeshRenderer = root.Require("Dot").Get<global::GameEngine.MeshRenderer>()!;
		Icon = root.Require("Icon");
		IconMeshRenderer = root.Require("Icon").Get<global::GameEngine.MeshRenderer>()!;
		// Separate from Animator, which drives the letter; the dot has no animator bound.
		IconAnimator = root.Require("Icon").Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.SceneObject Letter { get; private set; }
	
	public global::GameEngine.WorldText Text { get; private set; }
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject Dot { get; private set; }
	
	public global::GameEngine.Transform DotTransform { get; private set; }
	
	public global::GameEngine.MeshRenderer DotMeshRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Icon { get; private set; }
	
	public global::GameEngine.MeshRenderer IconMeshRenderer { get; private set; }
	
	public global::GameEngine.Animator IconAnimator { get; private set; }
}
