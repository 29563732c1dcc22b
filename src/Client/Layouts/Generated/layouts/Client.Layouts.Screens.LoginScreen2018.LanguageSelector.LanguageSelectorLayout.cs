///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LoginScreen2018.LanguageSelector.LanguageSelectorLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LoginScreen2018.LanguageSelector;

public class LanguageSelectorLayout
{
	public LanguageSelectorLayout(global::GameEngine.SceneObject root)
	{
		MainRectTransform = root.Get<global::GameEngine.UiRect>()!;
		BackgroundSceneObject = root.Find("Image")!;
		BackgroundImage = root.Find("Image")!.Get<global::GameEngine.UiImage>()!;
		EnglishTeacherDashboardButton = root.Find("English")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ChineseTeacherDashboardButton = root.Find("Chinese")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		VietnameseTeacherDashboardButton = root.Find("Vietnamese")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		RussianTeacherDashboardButton = root.Find("Russian")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SpanishTeacherDashboardButton = root.Find("Spanish")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		UkrainianTeacherDashboardButton = root.Find("Ukrainian")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		KoreanTeacherDashboardButton = root.Find("Korean")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		JapaneseTeacherDashboardButton = root.Find("Japanese")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiRect MainRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject BackgroundSceneObject { get; private set; }
	
	public global::GameEngine.UiImage BackgroundImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EnglishTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ChineseTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton VietnameseTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton RussianTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SpanishTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton UkrainianTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton KoreanTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton JapaneseTeacherDashboardButton { get; private set; }
}
