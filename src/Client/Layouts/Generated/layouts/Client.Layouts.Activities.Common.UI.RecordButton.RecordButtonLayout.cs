///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UI.RecordButton.RecordButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UI.RecordButton;

/// <summary>
/// Exposes the image, button and pointer triggers of one object, so a caller can restyle it and
/// react to presses without searching. All three components are requested from the root, which must
/// therefore be the button object itself.
/// </summary>
public class RecordButtonLayout
{
	public RecordButtonLayout(global::GameEngine.SceneObject root)
	{
		Image = root.Get<global::GameEngine.UiImage>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
		EventTrigger = root.Get<global::GameEngine.PointerTriggers>()!;
	}
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::GameEngine.PointerTriggers EventTrigger { get; private set; }
}
