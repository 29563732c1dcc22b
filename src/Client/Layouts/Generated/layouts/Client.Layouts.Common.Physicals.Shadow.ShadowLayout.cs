///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Physicals.Shadow.ShadowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Physicals.Shadow;

/// <summary>
/// Exposes the renderer of the child named "Quad", looked up once in the constructor.
/// </summary>
public class ShadowLayout
{
	public ShadowLayout(global::GameEngine.SceneObject root)
	{
		// The renderer is taken from the child, so one placed on root would not be picked up.
		MeshRenderer = root.Require("Quad").Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.MeshRenderer MeshRenderer { get; private set; }
}
