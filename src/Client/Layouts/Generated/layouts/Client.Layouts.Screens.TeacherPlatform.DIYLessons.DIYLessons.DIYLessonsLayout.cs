///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.DIYLessons.DIYLessonsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.DIYLessons;

/// <summary>
/// Gives typed access to the parts of the DIY lessons screen, so that other code need not look them
/// up by path. The constructor does all the work: it resolves fixed, slash-separated paths under
/// the root it is given and stores either the object found or a component taken from it. After that
/// the class is a plain holder, since the setters are private and nothing else here assigns them.
/// The paths must match the names in the scene hierarchy, so renaming or moving an object there
/// means changing the string here.
/// </summary>
public class DIYLessonsLayout
{
	/// <summary>
	/// Root has to be the top object of this screen, because the paths start at its children, such
	/// as Header and Unit Selector. The trailing ! silences the nullable warning and checks nothing
	/// at run time, so a null from Get would be stored in a property typed as non-null and show up
	/// at first use.
	/// </summary>
	public DIYLessonsLayout(global::GameEngine.SceneObject root)
	{
		// The same path is resolved here and on the next line, once for the rectangle and once for
		// the text, so both properties describe a single label object.
		LessonTitleLabelRectTransform = root.Require("Header/LessonNameContainer/LessonTitleLabel").Get<global::GameEngine.UiRect>()!;
		LessonTitleLabelText = root.Require("Header/LessonNameContainer/LessonTitleLabel").Get<global::TeacherDashboardText>()!;
		MaximizedLessonTitleRect = root.Require("Header/LessonNameContainer/MaximizedRect").Get<global::GameEngine.UiRect>()!;
		MinimizedLessonTitleRect = root.Require("Header/LessonNameContainer/MinimizedRect").Get<global::GameEngine.UiRect>()!;
		// The input field sits on LessonName itself, while the text stored next comes from its
		// child Text.
		LessonNameInputField = root.Require("Header/LessonNameContainer/LessonName").Get<global::GameEngine.UiInputField>()!;
		LessonNameText = root.Require("Header/LessonNameContainer/LessonName/Text").Get<global::TeacherDashboardText>()!;
		LessonCancelButton = root.Require("Header/CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CancelButtonText = root.Require("Header/CancelButton/Text").Get<global::TeacherDashboardText>()!;
		LessonCreateButton = root.Require("Header/CreateButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CreateButtonText = root.Require("Header/CreateButton/Text").Get<global::TeacherDashboardText>()!;
		// Stored without a Get call, so callers receive the parent of the four age toggles as one
		// object.
		AgeGroupSelectorSceneObject = root.Require("Header/AgeGroupSelector");
		// AgeGroup4 is resolved ahead of 1, 2 and 3. The lookups are independent, so their order
		// has no effect; the number in the path decides which toggle a property holds.
		AgeGroup4Toggle = root.Require("Header/AgeGroupSelector/AgeGroup4").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		AgeGroup1Toggle = root.Require("Header/AgeGroupSelector/AgeGroup1").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		AgeGroup2Toggle = root.Require("Header/AgeGroupSelector/AgeGroup2").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		AgeGroup3Toggle = root.Require("Header/AgeGroupSelector/AgeGroup3").Get<global::Client.UiExtensions.TeacherDashboardToggle>()!;
		FilterButton = root.Require("Header/FilterButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		UnitSelectorContainer = root.Require("Unit Selector");
		UnitSelectorScrollView = root.Require("Unit Selector/Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		DIYLessonsIconParent = root.Require("Unit Selector/Scroll View/Viewport/IconGroup");
		// This rectangle belongs to the outer Activity Selector, whereas the one on the next line
		// belongs to the Scroll View inside it. They share a type, so the compiler would not
		// notice if they were swapped.
		ActivitySelectorContainerRectTransform = root.Require("Activity Selector").Get<global::GameEngine.UiRect>()!;
		ActivitySelectorRectTransform = root.Require("Activity Selector/Scroll View").Get<global::GameEngine.UiRect>()!;
		ActivitySelectorScrollRect = root.Require("Activity Selector/Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		// One object is exposed in two forms, here as the SceneObject and on the next line through
		// its rectangle.
		ActivitySelectorContentView = root.Require("Activity Selector/Scroll View/Viewport/ActivityGroupLayout");
		ActivityGroupLayoutRectTransform = root.Require("Activity Selector/Scroll View/Viewport/ActivityGroupLayout").Get<global::GameEngine.UiRect>()!;
		// This container is itself a child of ActivityGroupLayout, so code that clears the
		// children of ActivitySelectorContentView wholesale would take it and its three texts
		// along.
		LearningOutcomeContainer = root.Require("Activity Selector/Scroll View/Viewport/ActivityGroupLayout/LearningOutcomeContainer");
		UnitTitleText = root.Require("Activity Selector/Scroll View/Viewport/ActivityGroupLayout/LearningOutcomeContainer/UnitTitle").Get<global::TeacherDashboardText>()!;
		LearningOutcomeTitleText = root.Require("Activity Selector/Scroll View/Viewport/ActivityGroupLayout/LearningOutcomeContainer/LearningOutcomeTitle").Get<global::TeacherDashboardText>()!;
		LearningOutcomeBodyText = root.Require("Activity Selector/Scroll View/Viewport/ActivityGroupLayout/LearningOutcomeContainer/LearningOutcomeBody").Get<global::TeacherDashboardText>()!;
		// SelectUnitText hangs from Viewport beside ActivityGroupLayout, not within it, so hiding
		// the layout group leaves this text as it is.
		SelectUnitText = root.Require("Activity Selector/Scroll View/Viewport/SelectUnitText").Get<global::TeacherDashboardText>()!;
		ActivityInfoBar = root.Require("ActivityInfoBar");
		PopupsContainer = root.Require("Popups");
	}
	
	public global::GameEngine.UiRect LessonTitleLabelRectTransform { get; private set; }
	
	public global::TeacherDashboardText LessonTitleLabelText { get; private set; }
	
	public global::GameEngine.UiRect MaximizedLessonTitleRect { get; private set; }
	
	public global::GameEngine.UiRect MinimizedLessonTitleRect { get; private set; }
	
	public global::GameEngine.UiInputField LessonNameInputField { get; private set; }
	
	public global::TeacherDashboardText LessonNameText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LessonCancelButton { get; private set; }
	
	public global::TeacherDashboardText CancelButtonText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LessonCreateButton { get; private set; }
	
	public global::TeacherDashboardText CreateButtonText { get; private set; }
	
	public global::GameEngine.SceneObject AgeGroupSelectorSceneObject { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle AgeGroup4Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle AgeGroup1Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle AgeGroup2Toggle { get; private set; }
	
	public global::Client.UiExtensions.TeacherDashboardToggle AgeGroup3Toggle { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton FilterButton { get; private set; }
	
	public global::GameEngine.SceneObject UnitSelectorContainer { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved UnitSelectorScrollView { get; private set; }
	
	public global::GameEngine.SceneObject DIYLessonsIconParent { get; private set; }
	
	public global::GameEngine.UiRect ActivitySelectorContainerRectTransform { get; private set; }
	
	public global::GameEngine.UiRect ActivitySelectorRectTransform { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved ActivitySelectorScrollRect { get; private set; }
	
	public global::GameEngine.SceneObject ActivitySelectorContentView { get; private set; }
	
	public global::GameEngine.UiRect ActivityGroupLayoutRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject LearningOutcomeContainer { get; private set; }
	
	public global::TeacherDashboardText UnitTitleText { get; private set; }
	
	public global::TeacherDashboardText LearningOutcomeTitleText { get; private set; }
	
	public global::TeacherDashboardText LearningOutcomeBodyText { get; private set; }
	
	public global::TeacherDashboardText SelectUnitText { get; private set; }
	
	public global::GameEngine.SceneObject ActivityInfoBar { get; private set; }
	
	public global::GameEngine.SceneObject PopupsContainer { get; private set; }
}
