///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.Physicals.ActivitySettingsButton.ActivitySettingsButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.Physicals.ActivitySettingsButton;

/// <summary>
/// Binds the image, the button and the caption of one settings button when constructed, so that
/// callers can set it up without object paths.
/// </summary>
public class ActivitySettingsButtonLayout
{
	public ActivitySettingsButtonLayout(global::GameEngine.SceneObject root)
	{
		Image = root.Require("Image").Get<global::GameEngine.UiImage>()!;
		// The clickable component is on the child Image, not on root, so that child must carry
		// both a UiImage and a UiButton.
		ActivitySettingsButton = root.Require("Image").Get<global::GameEngine.UiButton>()!;
		ButtonText = root.Require("ButtonText").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::GameEngine.UiButton ActivitySettingsButton { get; private set; }
	
	public global::GameEngine.UiText ButtonText { get; private set; }
}
