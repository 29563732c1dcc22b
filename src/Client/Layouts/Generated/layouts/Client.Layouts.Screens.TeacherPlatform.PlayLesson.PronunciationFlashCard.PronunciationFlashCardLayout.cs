///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.PlayLesson.PronunciationFlashCard.PronunciationFlashCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.PlayLesson.PronunciationFlashCard;

public class PronunciationFlashCardLayout
{
	public PronunciationFlashCardLayout(global::GameEngine.SceneObject root)
	{
		Transform = root.Get<global::GameEngine.UiRect>()!;
		TeacherDashboardButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CardSceneObject = root.Find("Card")!;
		ElementSceneObject = root.Find("Card/Element")!;
		ElementRawImage = root.Find("Card/Element")!.Get<global::GameEngine.UiPicture>()!;
		GrapheneContainerSceneObject = root.Find("GrapheneContainer")!;
		GrapheneSceneObject = root.Find("GrapheneContainer/Graphene")!;
	}
	
	public global::GameEngine.UiRect Transform { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton TeacherDashboardButton { get; private set; }
	
	public global::GameEngine.SceneObject CardSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ElementSceneObject { get; private set; }
	
	public global::GameEngine.UiPicture ElementRawImage { get; private set; }
	
	public global::GameEngine.SceneObject GrapheneContainerSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject GrapheneSceneObject { get; private set; }
}
