///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.LetterFormation.LineRender.LineRenderLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.LetterFormation.LineRender;

public class LineRenderLayout
{
	public LineRenderLayout(global::GameEngine.SceneObject root)
	{
		Renderer = root.Get<global::GameEngine.LineDrawer>()!;
	}
	
	public global::GameEngine.LineDrawer Renderer { get; private set; }
}
