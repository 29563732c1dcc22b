///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook2.Physicals.Storybook2InvisibleButton.Storybook2InvisibleButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook2.Physicals.Storybook2InvisibleButton;

/// <summary>
/// Exposes the rect and the button that sit together on the root object; no child is looked up and
/// no graphic is bound here.
/// </summary>
public class Storybook2InvisibleButtonLayout
{
	public Storybook2InvisibleButtonLayout(global::GameEngine.SceneObject root)
	{
		// Both components are read from the same object, so moving the rect moves the button's
		// object with it.
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
}
