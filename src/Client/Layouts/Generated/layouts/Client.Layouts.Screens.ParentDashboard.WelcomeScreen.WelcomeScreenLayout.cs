///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.WelcomeScreen.WelcomeScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.WelcomeScreen;

public class WelcomeScreenLayout
{
	public WelcomeScreenLayout(global::GameEngine.SceneObject root)
	{
		BottomBarImageScroller = root.Find("Background/BottomBar")!.Get<global::EngineWidgets.UIImageScroller>()!;
		TopBarImageScroller = root.Find("Background/TopBar")!.Get<global::EngineWidgets.UIImageScroller>()!;
		LearningJourneyButtonGO = root.Find("LearningJourneyButton")!;
		LearningJourneyButton = root.Find("LearningJourneyButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EnterGWLocked = root.Find("EnterGWButton_Locked")!;
		EnterGWLockedButton = root.Find("EnterGWButton_Locked")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EnterGWUnlocked = root.Find("EnterGWButton_Unlocked")!;
		EnterGWUnlockedButton = root.Find("EnterGWButton_Unlocked")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ParentDashButtonRect = root.Find("ParentDashButton")!.Get<global::GameEngine.UiRect>()!;
		ParentDashButton = root.Find("ParentDashButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		QuitButton = root.Find("QuitButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Blackout = root.Find("Blackout")!;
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
