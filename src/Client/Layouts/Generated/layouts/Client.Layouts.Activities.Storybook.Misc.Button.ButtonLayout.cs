///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook.Misc.Button.ButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook.Misc.Button;

/// <summary>
/// Resolves the components of one button a single time, in the constructor, so that callers read
/// typed properties instead of searching the scene object again.
/// </summary>
public class ButtonLayout
{
	public ButtonLayout(global::GameEngine.SceneObject root)
	{
		RawImage = root.Get<global::GameEngine.UiPicture>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
		// Taken from the child found under "Tick", whereas the other two components sit on root
		// itself.
		TickImage = root.Require("Tick").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiPicture RawImage { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::GameEngine.UiImage TickImage { get; private set; }
}
