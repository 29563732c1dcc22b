///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardSettingsPage.ParentDashboardSettingsPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardSettingsPage;

/// <summary>
/// Binds a settings screen to typed properties: the constructor walks slash-separated paths down
/// from the given root, fetches a component or keeps the node itself, and stores the result. The
/// setters are private and used only by the constructor, so nodes swapped afterwards are not picked
/// up. The path strings are the link to the scene hierarchy, so renaming or moving a node there
/// means changing its string here.
/// </summary>
public class ParentDashboardSettingsPageLayout
{
	public ParentDashboardSettingsPageLayout(global::GameEngine.SceneObject root)
	{
		// The ! only quiets the nullable warning; it adds no runtime check, so a null from Get
		// would be stored unchanged.
		LogoImage = root.Require("Left/Logo").Get<global::GameEngine.UiImage>()!;
		LogOutButton = root.Require("Left/Menu/LogOutButton").Get<global::GameEngine.UiButton>()!;
		LanguagePlaceholder = root.Require("Right/UpperHorizontal/LanguageSection/LanguagePlaceholder");
		AvatarNameOutline = root.Require("Right/UpperHorizontal/AvatarName/NameField/Outline").Get<global::GameEngine.UiImage>()!;
		AvatarInputField = root.Require("Right/UpperHorizontal/AvatarName/NameField/InputField").Get<global::GameEngine.UiInputField>()!;
		PlayDurationSectionRectTransform = root.Require("Right/PlayDurationSection").Get<global::GameEngine.UiRect>()!;
		// Kept as a node with no Get, so callers fetch whatever component they need from it.
		TimeSetterSceneObject = root.Require("Right/PlayDurationSection/TimeSetter");
		ParentAuthorisationDisplay = root.Require("Right/ParentAuthorisationDisplay");
	}
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
	
	public global::GameEngine.UiButton LogOutButton { get; private set; }
	
	public global::GameEngine.SceneObject LanguagePlaceholder { get; private set; }
	
	public global::GameEngine.UiImage AvatarNameOutline { get; private set; }
	
	public global::GameEngine.UiInputField AvatarInputField { get; private set; }
	
	public global::GameEngine.UiRect PlayDurationSectionRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject TimeSetterSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ParentAuthorisationDisplay { get; private set; }
}
