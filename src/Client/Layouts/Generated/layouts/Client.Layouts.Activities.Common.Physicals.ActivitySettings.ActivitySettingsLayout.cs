///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.Physicals.ActivitySettings.ActivitySettingsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.Physicals.ActivitySettings;

/// <summary>
/// Binds the parts of the activity settings panel when constructed: background, title, the two
/// holders with their grids, and the continue button with its label. Code that fills the panel can
/// then use the properties alone.
/// </summary>
public class ActivitySettingsLayout
{
	public ActivitySettingsLayout(global::GameEngine.SceneObject root)
	{
		// The root is kept as well, so that callers can reach the whole panel through the layout.
		ActivitySettingsSceneObject = root;
		BG = root.Get<global::GameEngine.UiImage>()!;
		TitleText = root.Require("TitleText").Get<global::GameEngine.UiText>()!;
		// The holder is exposed as an object and, by the next line, as the grid component on it.
		ButtonHolder = root.Require("ButtonHolder");
		ButtonHolderGridLayoutGroup = root.Require("ButtonHolder").Get<global::GameEngine.UiGrid>()!;
		// The property name is shorter than that of the object, PeripheralTogglesHolder, which is
		// the name the path must match.
		TogglesHolder = root.Require("PeripheralTogglesHolder");
		PeripheralTogglesHolderGridLayoutGroup = root.Require("PeripheralTogglesHolder").Get<global::GameEngine.UiGrid>()!;
		ContinueButton = root.Require("ContinueButton").Get<global::GameEngine.UiButton>()!;
		// The space in "Typeset Text" belongs to the object's name; the label is a child of the
		// button.
		ContinueButtonText = root.Require("ContinueButton/Typeset Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.SceneObject ActivitySettingsSceneObject { get; private set; }
	
	public global::GameEngine.UiImage BG { get; private set; }
	
	public global::GameEngine.UiText TitleText { get; private set; }
	
	public global::GameEngine.SceneObject ButtonHolder { get; private set; }
	
	public global::GameEngine.UiGrid ButtonHolderGridLayoutGroup { get; private set; }
	
	public global::GameEngine.SceneObject TogglesHolder { get; private set; }
	
	public global::GameEngine.UiGrid PeripheralTogglesHolderGridLayoutGroup { get; private set; }
	
	public global::GameEngine.UiButton ContinueButton { get; private set; }
	
	public global::GameEngine.UiText ContinueButtonText { get; private set; }
}
