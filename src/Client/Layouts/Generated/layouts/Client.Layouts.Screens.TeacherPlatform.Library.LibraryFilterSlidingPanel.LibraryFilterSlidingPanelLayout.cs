///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.LibraryFilterSlidingPanel.LibraryFilterSlidingPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.LibraryFilterSlidingPanel;

/// <summary>
/// Binds the library filter panel's controls to typed properties, so panel code can reach them
/// without knowing the scene paths. The constructor resolves everything up front from the given
/// root. The filter sections live under one scrolled Content object, and the apply, cancel and
/// reset buttons sit in a separate bottom panel. Sections are exposed as a parent object plus the
/// controls inside it. Nothing here reads or changes a filter value; that is left to the code
/// holding this layout.
/// </summary>
public class LibraryFilterSlidingPanelLayout
{
	/// <summary>
	/// Paths are relative to root, which must therefore be the parent of BG. The null-forgiving
	/// operator after Get has no effect at run time: if a component lookup gave null, the
	/// non-nullable property would hold that null and fail at its first use, not here.
	/// </summary>
	public LibraryFilterSlidingPanelLayout(global::GameEngine.SceneObject root)
	{
		// The section object is kept apart from the input field inside it, so the whole search
		// section can be handled as one unit.
		SearchParent = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Search");
		SearchInputField = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Search/SearchInputField").Get<global::GameEngine.UiInputField>()!;
		UnitParent = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Unit");
		UnitDropdown = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Unit/Dropdown").Get<global::GameEngine.UiDropdown>()!;
		AgeGroupParent = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/AgeGroup");
		// Same object as AgeGroupParent, read for its flow layout component, which must sit on the
		// section object and not on a child.
		AgeGroupFlowLayoutGroup = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/AgeGroup").Get<global::Client.UiExtensions.FlowLayoutGroup>()!;
		// AgeGroup4 comes before AgeGroup1, but toggles are matched by name, so the order of these
		// lines does not affect which toggle lands in which property.
		AgeGroup4Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/AgeGroup/AgeGroup4").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		AgeGroup1Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/AgeGroup/AgeGroup1").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		AgeGroup2Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/AgeGroup/AgeGroup2").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		AgeGroup3Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/AgeGroup/AgeGroup3").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		DurationParent = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration");
		DurationFlowLayoutGroup = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration").Get<global::Client.UiExtensions.FlowLayoutGroup>()!;
		// The eight duration toggles are bound by fixed names, Duration1 to Duration8. Adding a
		// ninth to the scene would not expose it until a lookup and a property are added here.
		Duration1Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration/Duration1").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		Duration2Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration/Duration2").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		Duration3Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration/Duration3").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		Duration4Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration/Duration4").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		Duration5Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration/Duration5").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		Duration6Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration/Duration6").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		Duration7Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration/Duration7").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		Duration8Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/Duration/Duration8").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		// A section separate from Duration: its path ends in DurationGroup, and it has its own
		// parent, flow layout and three toggles.
		DurationGroupParent = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/DurationGroup");
		DurationGroupFlowLayoutGroup = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/DurationGroup").Get<global::Client.UiExtensions.FlowLayoutGroup>()!;
		// Child names repeat between the two sections, so the parent segment tells them apart:
		// Duration/Duration3 fills Duration3Toggle, while DurationGroup/Duration3 fills
		// DurationGroup3Toggle.
		DurationGroup3Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/DurationGroup/Duration3").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		DurationGroup1Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/DurationGroup/Duration1").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		DurationGroup2Toggle = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/DurationGroup/Duration2").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		// Unlike the age and duration sections, no toggles are bound here; the container and its
		// flow layout are exposed, so toggles placed in this section must be reached by other
		// means.
		ActivityCategoryParent = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/ActivityCategory");
		ActivityCategoryFlowLayoutGroup = root.Require("BG/ContentPanel/Scroll View/Viewport/Content/ActivityCategory").Get<global::Client.UiExtensions.FlowLayoutGroup>()!;
		// BottomPanel is a sibling of ContentPanel, so these three buttons lie outside the
		// scrolled content.
		ApplyButton = root.Require("BG/BottomPanel/ApplyButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CancelButton = root.Require("BG/BottomPanel/CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ResetButton = root.Require("BG/BottomPanel/ResetButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	/// <summary>
	/// The setters are private and the constructor is the one place that assigns them, so the
	/// references stay fixed for the life of this object. If the scene tree is rebuilt, a new
	/// layout must be made from the new root.
	/// </summary>
	public global::GameEngine.SceneObject SearchParent { get; private set; }
	
	public global::GameEngine.UiInputField SearchInputField { get; private set; }
	
	public global::GameEngine.SceneObject UnitParent { get; private set; }
	
	public global::GameEngine.UiDropdown UnitDropdown { get; private set; }
	
	public global::GameEngine.SceneObject AgeGroupParent { get; private set; }
	
	public global::Client.UiExtensions.FlowLayoutGroup AgeGroupFlowLayoutGroup { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle AgeGroup4Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle AgeGroup1Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle AgeGroup2Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle AgeGroup3Toggle { get; private set; }
	
	public global::GameEngine.SceneObject DurationParent { get; private set; }
	
	public global::Client.UiExtensions.FlowLayoutGroup DurationFlowLayoutGroup { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle Duration1Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle Duration2Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle Duration3Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle Duration4Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle Duration5Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle Duration6Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle Duration7Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle Duration8Toggle { get; private set; }
	
	public global::GameEngine.SceneObject DurationGroupParent { get; private set; }
	
	public global::Client.UiExtensions.FlowLayoutGroup DurationGroupFlowLayoutGroup { get; private set; }
	
	/// <summary>
	/// Filled from the child named Duration3 under DurationGroup, not from the Duration section.
	/// </summary>
	public global::Client.UiExtensions.TeacherDashboardToggle DurationGroup3Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle DurationGroup1Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle DurationGroup2Toggle { get; private set; }
	
	public global::GameEngine.SceneObject ActivityCategoryParent { get; private set; }
	
	public global::Client.UiExtensions.FlowLayoutGroup ActivityCategoryFlowLayoutGroup { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ApplyButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ResetButton { get; private set; }
}
