///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LoginScreen2018.LanguageSelector.LanguageSelectorLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LoginScreen2018.LanguageSelector;

/// <summary>
/// Exposes the parts of a language picker: its rectangle, its background and one button for each of
/// eight languages. The constructor resolves them all from the given root, taking the rectangle
/// from the root itself and the rest from direct children found by name. It attaches no click
/// handlers and holds no notion of a selected language, so both are left to the code that uses the
/// properties.
/// </summary>
public class LanguageSelectorLayout
{
	public LanguageSelectorLayout(global::GameEngine.SceneObject root)
	{
		MainRectTransform = root.Get<global::GameEngine.UiRect>()!;
		// The child named Image is looked up twice, once for the object itself and once for its
		// image component, so renaming it in the scene tree means changing both strings.
		BackgroundSceneObject = root.Require("Image");
		BackgroundImage = root.Require("Image").Get<global::GameEngine.UiImage>()!;
		// Each button is found by the English name of its language, so these strings are lookup
		// keys and not display text; translating them would break the match. Adding a language
		// takes a child in the scene tree, a lookup here and a property below.
		EnglishTeacherDashboardButton = root.Require("English").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ChineseTeacherDashboardButton = root.Require("Chinese").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		VietnameseTeacherDashboardButton = root.Require("Vietnamese").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		RussianTeacherDashboardButton = root.Require("Russian").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SpanishTeacherDashboardButton = root.Require("Spanish").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		UkrainianTeacherDashboardButton = root.Require("Ukrainian").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		KoreanTeacherDashboardButton = root.Require("Korean").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		JapaneseTeacherDashboardButton = root.Require("Japanese").Get<global::EngineWidgets.TeacherDashboardButton>()!;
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
