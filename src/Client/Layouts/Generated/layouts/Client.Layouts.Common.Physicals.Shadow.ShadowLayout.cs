///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.Shadow.ShadowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.Shadow;

public class ShadowLayout
{
	public ShadowLayout(global::GameEngine.SceneObject root)
	{
		MeshRenderer = root.Find("Quad")!.Get<global::GameEngine.MeshDrawer>()!;
	}
	
	public global::GameEngine.MeshDrawer MeshRenderer { get; private set; }
}
