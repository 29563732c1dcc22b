///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AvatarCustomisation.GenderSelect.GenderSelectLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AvatarCustomisation.GenderSelect;

/// <summary>
/// Exposes the widgets of the gender and name entry screen as typed properties, filled once by the
/// constructor from paths below the given root. It only holds the references: reading the toggles,
/// checking the typed name and reacting to the okay button are left to the code that uses it.
/// </summary>
public class GenderSelectLayout
{
	public GenderSelectLayout(global::GameEngine.SceneObject root)
	{
		LogoImage = root.Require("Logo").Get<global::GameEngine.UiImage>()!;
		ButtonMaleToggle = root.Require("Background/GenderButtons/ButtonMale").Get<global::GameEngine.UiToggle>()!;
		ButtonFemaleToggle = root.Require("Background/GenderButtons/ButtonFemale").Get<global::GameEngine.UiToggle>()!;
		// This label is a TeacherDashboardText and not a UiText, so it cannot be treated like the
		// text properties of other layouts. It is a separate object from NameInputField.
		EnterNameText = root.Require("Background/EnterName").Get<global::TeacherDashboardText>()!;
		NameInputField = root.Require("Background/NameInputField").Get<global::GameEngine.UiInputField>()!;
		ButtonOkay = root.Require("Background/ButtonOkay").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
	
	public global::GameEngine.UiToggle ButtonMaleToggle { get; private set; }
	
	public global::GameEngine.UiToggle ButtonFemaleToggle { get; private set; }
	
	public global::TeacherDashboardText EnterNameText { get; private set; }
	
	public global::GameEngine.UiInputField NameInputField { get; private set; }
	
	public global::GameEngine.UiButton ButtonOkay { get; private set; }
}
