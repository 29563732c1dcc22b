///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AccountLogin.PhoneNumberEntry.PhoneNumberEntryLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AccountLogin.PhoneNumberEntry;

/// <summary>
/// Binds the phone number entry form: two input fields, two flag objects and the send button, found
/// by name under root.
/// </summary>
public class PhoneNumberEntryLayout
{
	public PhoneNumberEntryLayout(global::GameEngine.SceneObject root)
	{
		AreaCodeField = root.Require("AreaCodeField").Get<global::GameEngine.UiInputField>()!;
		// Both flags are nested in the area code field and kept as scene objects, so they can be
		// handled individually but still follow the field.
		AusFlagSceneObject = root.Require("AreaCodeField/AusFlag");
		CNFlagSceneObject = root.Require("AreaCodeField/CNFlag");
		PhoneNumberField = root.Require("PhoneNumberField").Get<global::GameEngine.UiInputField>()!;
		// Only the button reference is obtained here; no click handler is attached and neither
		// field is validated.
		SendCodeButton = root.Require("SendCodeButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiInputField AreaCodeField { get; private set; }
	
	public global::GameEngine.SceneObject AusFlagSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject CNFlagSceneObject { get; private set; }
	
	public global::GameEngine.UiInputField PhoneNumberField { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SendCodeButton { get; private set; }
}
