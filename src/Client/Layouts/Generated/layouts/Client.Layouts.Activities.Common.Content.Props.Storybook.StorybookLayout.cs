///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.Content.Props.Storybook.StorybookLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.Content.Props.Storybook;

/// <summary>
/// Binds the animator of a storybook model and the skinned renderers of its end page and title page
/// when constructed, so that callers need no model paths.
/// </summary>
public class StorybookLayout
{
	public StorybookLayout(global::GameEngine.SceneObject root)
	{
		// The animator is on storybook_anim, the parent of mesh_group. The page paths therefore
		// start with the same name, and renaming it breaks all three lookups.
		StorybookAnimator = root.Require("storybook_anim").Get<global::GameEngine.Animator>()!;
		EndpageMeshSkinnedMeshRenderer = root.Require("storybook_anim/mesh_group/endpage_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		TitlepageMeshSkinnedMeshRenderer = root.Require("storybook_anim/mesh_group/titlepage_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
	}
	
	public global::GameEngine.Animator StorybookAnimator { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer EndpageMeshSkinnedMeshRenderer { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer TitlepageMeshSkinnedMeshRenderer { get; private set; }
}
