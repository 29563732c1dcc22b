///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.PlayLesson.PronunciationFlashCard.PronunciationFlashCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.PlayLesson.PronunciationFlashCard;

/// <summary>
/// Binds one pronunciation flash card to typed properties. The rect and button come from the root,
/// and two child branches hold the card with its picture element and the container with the
/// grapheme object.
/// </summary>
public class PronunciationFlashCardLayout
{
	public PronunciationFlashCardLayout(global::GameEngine.SceneObject root)
	{
		Transform = root.Get<global::GameEngine.UiRect>()!;
		TeacherDashboardButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CardSceneObject = root.Require("Card");
		// Element is kept both as an object and, on the next line, as its picture component.
		ElementSceneObject = root.Require("Card/Element");
		ElementRawImage = root.Require("Card/Element").Get<global::GameEngine.UiPicture>()!;
		GrapheneContainerSceneObject = root.Require("GrapheneContainer");
		// Bound as a plain scene object with no component read from it, so callers must fetch any
		// text or image on it themselves.
		GrapheneSceneObject = root.Require("GrapheneContainer/Graphene");
	}
	
	public global::GameEngine.UiRect Transform { get; private set; }
	
	/// <summary>
	/// Inside this class the simple name TeacherDashboardButton means this property; the type is
	/// reached through its full global name.
	/// </summary>
	public global::EngineWidgets.TeacherDashboardButton TeacherDashboardButton { get; private set; }
	
	public global::GameEngine.SceneObject CardSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ElementSceneObject { get; private set; }
	
	public global::GameEngine.UiPicture ElementRawImage { get; private set; }
	
	public global::GameEngine.SceneObject GrapheneContainerSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject GrapheneSceneObject { get; private set; }
}
