///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MushroomCollector.UI.MushroomCollectorHud.StudentScoreLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MushroomCollector.UI.MushroomCollectorHud;

/// <summary>
/// Binds the count text, name text and icon of one student's score entry, found by child name under
/// the root passed in.
/// </summary>
public class StudentScoreLayout
{
	public StudentScoreLayout(global::GameEngine.SceneObject root)
	{
		CountText = root.Require("Count").Get<global::GameEngine.UiText>()!;
		NameText = root.Require("Name").Get<global::GameEngine.UiText>()!;
		// Kept as the whole object, not an image component, so callers can act on the icon as a
		// unit.
		IconSceneObject = root.Require("Icon");
	}
	
	public global::GameEngine.UiText CountText { get; private set; }
	
	public global::GameEngine.UiText NameText { get; private set; }
	
	public global::GameEngine.SceneObject IconSceneObject { get; private set; }
}
