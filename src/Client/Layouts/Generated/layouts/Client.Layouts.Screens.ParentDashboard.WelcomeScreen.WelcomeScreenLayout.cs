///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.WelcomeScreen.WelcomeScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.WelcomeScreen;

/// <summary>
/// Collects the widgets of a welcome screen from the root's hierarchy in one pass through the
/// constructor, then exposes them read-only to outside code. Several nodes are looked up twice,
/// once for the node or its rect and once for the button component, so two properties can describe
/// the same object. No click handlers or visibility are set here; that is left to the code holding
/// the instance.
/// </summary>
public class WelcomeScreenLayout
{
	public WelcomeScreenLayout(global::GameEngine.SceneObject root)
	{
		BottomBarImageScroller = root.Require("Background/BottomBar").Get<global::EngineWidgets.UIImageScroller>()!;
		TopBarImageScroller = root.Require("Background/TopBar").Get<global::EngineWidgets.UIImageScroller>()!;
		// This node and the button on the next line come from the same path, so both strings must
		// change together if the node is renamed.
		LearningJourneyButtonGO = root.Require("LearningJourneyButton");
		LearningJourneyButton = root.Require("LearningJourneyButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Locked and unlocked entry buttons are two separate nodes, both resolved whatever the
		// current state; nothing here chooses between them.
		EnterGWLocked = root.Require("EnterGWButton_Locked");
		EnterGWLockedButton = root.Require("EnterGWButton_Locked").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EnterGWUnlocked = root.Require("EnterGWButton_Unlocked");
		EnterGWUnlockedButton = root.Require("EnterGWButton_Unlocked").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The rect and the button below share the ParentDashButton node, so moving this rect moves
		// that button.
		ParentDashButtonRect = root.Require("ParentDashButton").Get<global::GameEngine.UiRect>()!;
		ParentDashButton = root.Require("ParentDashButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		QuitButton = root.Require("QuitButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Blackout = root.Require("Blackout");
	}
	
	public global::EngineWidgets.UIImageScroller BottomBarImageScroller { get; private set; }
	
	public global::EngineWidgets.UIImageScroller TopBarImageScroller { get; private set; }
	
	public global::GameEngine.SceneObject LearningJourneyButtonGO { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LearningJourneyButton { get; private set; }
	
	public global::GameEngine.SceneObject EnterGWLocked { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EnterGWLockedButton { get; private set; }
	
	public global::GameEngine.SceneObject EnterGWUnlocked { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EnterGWUnlockedButton { get; private set; }
	
	public global::GameEngine.UiRect ParentDashButtonRect { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ParentDashButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton QuitButton { get; private set; }
	
	public global::GameEngine.SceneObject Blackout { get; private set; }
}
