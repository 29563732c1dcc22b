///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.UIs.CircularTimer.CircularTimerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.UIs.CircularTimer;

/// <summary>
/// Gathers the parts of a circular timer from its root scene object once, in the constructor, so
/// that other code reads typed properties instead of repeating the lookups.
/// </summary>
public class CircularTimerLayout
{
	public CircularTimerLayout(global::GameEngine.SceneObject root)
	{
		// The rect is taken from the root itself, while the image comes from the Progress child.
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		ProgressImage = root.Require("Progress").Get<global::GameEngine.UiImage>()!;
		Frozen = root.Require("Frozen");
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.UiImage ProgressImage { get; private set; }
	
	public global::GameEngine.SceneObject Frozen { get; private set; }
}
