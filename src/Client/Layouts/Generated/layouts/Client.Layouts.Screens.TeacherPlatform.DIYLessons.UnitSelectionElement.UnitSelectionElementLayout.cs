///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.UnitSelectionElement.UnitSelectionElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.UnitSelectionElement;

/// <summary>
/// Wraps one entry of the unit selection list, so that code creating several entries needs one
/// layout per instance, built from that instance's own root. The constructor takes the button from
/// the root object and the remaining parts from its children.
/// </summary>
public class UnitSelectionElementLayout
{
	public UnitSelectionElementLayout(global::GameEngine.SceneObject root)
	{
		UnitSelectionElementButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Icon = root.Require("Icon").Get<global::GameEngine.UiImage>()!;
		// LockedIcon and Arrow are kept as whole objects and not as images, which suits switching
		// them on or off, while Icon is kept as a UiImage so that its picture can be reached
		// directly.
		LockedIcon = root.Require("LockedIcon");
		TitleText = root.Require("TextMask/Title").Get<global::TeacherDashboardText>()!;
		DescriptionText = root.Require("TextMask/Text").Get<global::TeacherDashboardText>()!;
		ArrowSceneObject = root.Require("Arrow");
	}
	
	public global::EngineWidgets.TeacherDashboardButton UnitSelectionElementButton { get; private set; }
	
	public global::GameEngine.UiImage Icon { get; private set; }
	
	public global::GameEngine.SceneObject LockedIcon { get; private set; }
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::TeacherDashboardText DescriptionText { get; private set; }
	
	public global::GameEngine.SceneObject ArrowSceneObject { get; private set; }
}
