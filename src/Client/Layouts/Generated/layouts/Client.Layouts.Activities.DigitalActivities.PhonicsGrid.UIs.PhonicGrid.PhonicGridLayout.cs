///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicGrid.PhonicGridLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicGrid;

/// <summary>
/// Exposes the rectangle component of a phonics grid's root object, read once at construction.
/// </summary>
public class PhonicGridLayout
{
	public PhonicGridLayout(global::GameEngine.SceneObject root)
	{
		// The ! performs no check, so a null result from Get would be kept and only fail when the
		// rectangle is used.
		PhonicGridRectTransform = root.Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiRect PhonicGridRectTransform { get; private set; }
}
