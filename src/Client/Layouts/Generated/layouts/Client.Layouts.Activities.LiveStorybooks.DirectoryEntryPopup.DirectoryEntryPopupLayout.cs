///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.LiveStorybooks.DirectoryEntryPopup.DirectoryEntryPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.LiveStorybooks.DirectoryEntryPopup;

/// <summary>
/// Binds the input field and the two buttons of a popup for a directory entry, leaving it to the
/// calling code to read the text and react to the buttons.
/// </summary>
public class DirectoryEntryPopupLayout
{
	public DirectoryEntryPopupLayout(global::GameEngine.SceneObject root)
	{
		InputField = root.Require("InputField").Get<global::GameEngine.UiInputField>()!;
		// Both buttons sit under BottomPanel and are a custom widget type, not UiButton, so Get
		// has to ask for that type.
		OkButton = root.Require("BottomPanel/OkButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		UseDefaultButton = root.Require("BottomPanel/UseDefault").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiInputField InputField { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton OkButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton UseDefaultButton { get; private set; }
}
