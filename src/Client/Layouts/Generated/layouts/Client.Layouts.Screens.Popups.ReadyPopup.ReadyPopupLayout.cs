///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.ReadyPopup.ReadyPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.ReadyPopup;

/// <summary>
/// Finds one button, the ReadyPopupButton child of the root, and exposes it; handling the click is
/// up to the code that holds this instance.
/// </summary>
public class ReadyPopupLayout
{
	public ReadyPopupLayout(global::GameEngine.SceneObject root)
	{
		ReadyButton = root.Require("ReadyPopupButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiButton ReadyButton { get; private set; }
}
