///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.LanguageRevision.LanguageRevisionScene.LanguageRevisionSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.LanguageRevision.LanguageRevisionScene;

/// <summary>
/// Binds the question and response parts of the language revision scene. Unlike a layout built from
/// a single object, it starts from a loaded scene, picks the root objects by name and then follows
/// paths below Canvas. The resulting properties give other code the texts, images and buttons to
/// fill in or listen to; no handlers are attached here.
/// </summary>
public class LanguageRevisionSceneLayout
{
	public LanguageRevisionSceneLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException when no root has the name, so Main Camera,
		// EventSystem and Canvas must all be present for construction to succeed. If two roots
		// share a name, the earlier one in scene.Roots is taken. The comparison is case-sensitive.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		QuestionSceneObject = root2.Require("Question");
		QuestionBackgroundImage = root2.Require("Question/Background").Get<global::GameEngine.UiImage>()!;
		// The image and the button are two components of the same Background object, which is why
		// its path appears twice.
		QuestionButton = root2.Require("Question/Background").Get<global::GameEngine.UiButton>()!;
		QuestionText = root2.Require("Question/Typeset Text").Get<global::GameEngine.UiText>()!;
		ResponseSceneObject = root2.Require("Response");
		ResponseButton = root2.Require("Response/Background").Get<global::GameEngine.UiButton>()!;
		ResponseText = root2.Require("Response/Typeset Text").Get<global::GameEngine.UiText>()!;
		// ResponseImage is addressed directly under Canvas, not under Response, so it is no part
		// of ResponseSceneObject.
		ResponseImage = root2.Require("ResponseImage").Get<global::GameEngine.UiPicture>()!;
		LeftArrowButton = root2.Require("LeftArrow").Get<global::GameEngine.UiButton>()!;
		RightArrowButton = root2.Require("RightArrow").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject QuestionSceneObject { get; private set; }
	
	public global::GameEngine.UiImage QuestionBackgroundImage { get; private set; }
	
	public global::GameEngine.UiButton QuestionButton { get; private set; }
	
	public global::GameEngine.UiText QuestionText { get; private set; }
	
	public global::GameEngine.SceneObject ResponseSceneObject { get; private set; }
	
	public global::GameEngine.UiButton ResponseButton { get; private set; }
	
	public global::GameEngine.UiText ResponseText { get; private set; }
	
	public global::GameEngine.UiPicture ResponseImage { get; private set; }
	
	public global::GameEngine.UiButton LeftArrowButton { get; private set; }
	
	public global::GameEngine.UiButton RightArrowButton { get; private set; }
}
