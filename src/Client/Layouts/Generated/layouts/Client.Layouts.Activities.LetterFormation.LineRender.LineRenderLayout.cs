///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.LetterFormation.LineRender.LineRenderLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.LetterFormation.LineRender;

/// <summary>
/// Exposes the line renderer found on the root object itself, so that drawing code gets it ready
/// typed; the reference is taken once, when the layout is constructed.
/// </summary>
public class LineRenderLayout
{
	public LineRenderLayout(global::GameEngine.SceneObject root)
	{
		Renderer = root.Get<global::GameEngine.LineRenderer>()!;
	}
	
	public global::GameEngine.LineRenderer Renderer { get; private set; }
}
