///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.CultureDisplayButton.CultureDisplayButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.CultureDisplayButton;

/// <summary>
/// Exposes the language button, whose UiButton sits on root itself, together with two icon objects
/// and the text for the current language. Both icons are resolved whatever their state; which one
/// is shown is decided elsewhere.
/// </summary>
public class CultureDisplayButtonLayout
{
	public CultureDisplayButtonLayout(global::GameEngine.SceneObject root)
	{
		CultureDisplayButton = root.Get<global::GameEngine.UiButton>()!;
		LanguageIconStandard = root.Require("LanguageIcon");
		LanguageIconPurple = root.Require("LanguageIconPurple");
		// Found under the plain name Text, and typed as TeacherDashboardText rather than UiText.
		CurrentLanguage = root.Require("Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiButton CultureDisplayButton { get; private set; }
	
	public global::GameEngine.SceneObject LanguageIconStandard { get; private set; }
	
	public global::GameEngine.SceneObject LanguageIconPurple { get; private set; }
	
	public global::TeacherDashboardText CurrentLanguage { get; private set; }
}
