///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.CurriculumSelection.CurriculumSelection.CurriculumSelectionLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.CurriculumSelection.CurriculumSelection;

public class CurriculumSelectionLayout
{
	public CurriculumSelectionLayout(global::GameEngine.SceneObject root)
	{
		LogobgImage = root.Require("Logobg").Get<global::GameEngine.UiImage>()!;
		CurriculumDigitalImage = root.Require("HorizontalLayout/CurriculumDigital").Get<global::GameEngine.UiImage>()!;
		CurriculumDigitalButton = root.Require("HorizontalLayout/CurriculumDigital").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		DigitalTitle = root.Require("HorizontalLayout/CurriculumDigital/Title").Get<global::TeacherDashboardText>()!;
		CurriculumBlendedImage = root.Require("HorizontalLayout/CurriculumBlended").Get<global::GameEngine.UiImage>()!;
		CurriculumBlendedButton = root.Require("HorizontalLayout/CurriculumBlended").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		BlendedTitle = root.Require("HorizontalLayout/CurriculumBlended/Title").Get<global::TeacherDashboardText>()!;
		CurriculumReinforcementsImage = root.Require("HorizontalLayout/PhonicsReinforcements/CurriculumReinforcements").Get<global::GameEngine.UiImage>()!;
		CurriculumReinforcementsButton = root.Require("HorizontalLayout/PhonicsReinforcements/CurriculumReinforcements").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ReinforcementsTitle = root.Require("HorizontalLayout/PhonicsReinforcements/CurriculumReinforcements/Title").Get<global::TeacherDashboardText>()!;
		AlphabeticPhonicsImage = root.Require("HorizontalLayout/PhonicsReinforcements/AlphabeticPhonics").Get<global::GameEngine.UiImage>()!;
		AlphabeticPhonicsButton = root.Require("HorizontalLayout/PhonicsReinforcements/AlphabeticPhonics").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		AlphabeticPhonicsTitle = root.Require("HorizontalLayout/PhonicsReinforcements/AlphabeticPhonics/Title").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiImage LogobgImage { get; private set; }
	
	public global::GameEngine.UiImage CurriculumDigitalImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CurriculumDigitalButton { get; private set; }
	
	public global::TeacherDashboardText DigitalTitle { get; private set; }
	
	public global::GameEngine.UiImage CurriculumBlendedImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CurriculumBlendedButton { get; private set; }
	
	public global::TeacherDashboardText BlendedTitle { get; private set; }
	
	public global::GameEngine.UiImage CurriculumReinforcementsImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CurriculumReinforcementsButton { get; private set; }
	
	public global::TeacherDashboardText ReinforcementsTitle { get; private set; }
	
	public global::GameEngine.UiImage AlphabeticPhonicsImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton AlphabeticPhonicsButton { get; private set; }
	
	public global::TeacherDashboardText AlphabeticPhonicsTitle { get; private set; }
}
