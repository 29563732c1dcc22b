///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.BedroomCustomisation.BedroomCustomisationUI.BedroomCustomisationUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.BedroomCustomisation.BedroomCustomisationUI;

/// <summary>
/// Exposes the only widget this layout looks up, the UiButton on the DoneButton child of root. It
/// is resolved once at construction, and no click handler is attached here.
/// </summary>
public class BedroomCustomisationUILayout
{
	public BedroomCustomisationUILayout(global::GameEngine.SceneObject root)
	{
		DoneButtonButton = root.Require("DoneButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiButton DoneButtonButton { get; private set; }
}
