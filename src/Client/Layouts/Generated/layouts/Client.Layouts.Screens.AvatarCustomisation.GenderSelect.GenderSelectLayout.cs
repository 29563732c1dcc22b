///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AvatarCustomisation.GenderSelect.GenderSelectLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AvatarCustomisation.GenderSelect;

public class GenderSelectLayout
{
	public GenderSelectLayout(global::GameEngine.SceneObject root)
	{
		LogoImage = root.Find("Logo")!.Get<global::GameEngine.UiImage>()!;
		ButtonMaleToggle = root.Find("Background/GenderButtons/ButtonMale")!.Get<global::GameEngine.UiToggle>()!;
		ButtonFemaleToggle = root.Find("Background/GenderButtons/ButtonFemale")!.Get<global::GameEngine.UiToggle>()!;
		EnterNameText = root.Find("Background/EnterName")!.Get<global::TeacherDashboardText>()!;
		NameInputField = root.Find("Background/NameInputField")!.Get<global::GameEngine.UiInputField>()!;
		ButtonOkay = root.Find("Background/ButtonOkay")!.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
	
	public global::GameEngine.UiToggle ButtonMaleToggle { get; private set; }
	
	public global::GameEngine.UiToggle ButtonFemaleToggle { get; private set; }
	
	public global::TeacherDashboardText EnterNameText { get; private set; }
	
	public global::GameEngine.UiInputField NameInputField { get; private set; }
	
	public global::GameEngine.UiButton ButtonOkay { get; private set; }
}
