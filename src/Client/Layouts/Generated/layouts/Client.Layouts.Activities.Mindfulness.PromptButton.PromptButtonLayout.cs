///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Mindfulness.PromptButton.PromptButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Mindfulness.PromptButton;

/// <summary>
/// Exposes the image and button components of a prompt button, both read from the root object, so
/// the layout must be given the button object itself and not a container.
/// </summary>
public class PromptButtonLayout
{
	public PromptButtonLayout(global::GameEngine.SceneObject root)
	{
		Image = root.Get<global::GameEngine.UiImage>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
}
