///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.LetterFormation.UI.TouchPoint.TouchPointLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.LetterFormation.UI.TouchPoint;

/// <summary>
/// Exposes the UI image on a touch point's root object; a layout instance belongs to one touch
/// point, so several points need one instance each.
/// </summary>
public class TouchPointLayout
{
	public TouchPointLayout(global::GameEngine.SceneObject root)
	{
		Image = root.Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiImage Image { get; private set; }
}
