///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Areas.Formal_Garden.Internals.Canvas.CanvasLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Areas.Formal_Garden.Internals.Canvas;

/// <summary>
/// Accepts a root object but binds nothing from it, so an instance holds no state and exposes no
/// properties.
/// </summary>
public class CanvasLayout
{
	public CanvasLayout(global::GameEngine.SceneObject root)
	{
	}
}
