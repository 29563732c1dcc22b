///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.BreadCrumb.BreadCrumbLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.BreadCrumb;

public class BreadCrumbLayout
{
	public BreadCrumbLayout(global::GameEngine.SceneObject root)
	{
		Letter = root.Find("Letter")!;
		Text = root.Find("Letter")!.Get<global::GameEngine.WorldText>()!;
		Animator = root.Find("Letter")!.Get<global::GameEngine.Animator>()!;
		Dot = root.Find("Dot")!;
		DotTransform = root.Find("Dot")!.Transform;
		DotMeshRenderer = root.Find("Dot")!.Get<global::GameEngine.MeshRenderer>()!;
		Icon = root.Find("Icon")!;
		IconMeshRenderer = root.Find("Icon")!.Get<global::GameEngine.MeshRenderer>()!;
		IconAnimator = root.Find("Icon")!.Get<global::GameEngine.Animator>()!;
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
