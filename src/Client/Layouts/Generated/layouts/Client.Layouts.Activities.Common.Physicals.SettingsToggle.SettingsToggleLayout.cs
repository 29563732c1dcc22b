///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.Physicals.SettingsToggle.SettingsToggleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.Physicals.SettingsToggle;

/// <summary>
/// Resolves the toggle's component references once, at construction, so that callers read typed
/// properties instead of searching the scene tree; the button comes from the root object itself and
/// the image from its child named Image.
/// </summary>
public class SettingsToggleLayout
{
	public SettingsToggleLayout(global::GameEngine.SceneObject root)
	{
		SettingsToggleButton = root.Get<global::GameEngine.UiButton>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiButton SettingsToggleButton { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
}
