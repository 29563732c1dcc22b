///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignSquare.AnswerSignSquareLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignSquare;

/// <summary>
/// Resolves the picture and the tutorial anchor of a sign at construction, exposing the picture as
/// a mesh renderer, so its look is changed through the renderer and not through a UiImage.
/// </summary>
public class AnswerSignSquareLayout
{
	public AnswerSignSquareLayout(global::GameEngine.SceneObject root)
	{
		Picture = root.Require("Picture").Get<global::GameEngine.MeshRenderer>()!;
		// The string must match the scene child, whatever the property is called.
		TutorialPosition = root.Require("TutorialCenter");
	}
	
	public global::GameEngine.MeshRenderer Picture { get; private set; }
	
	public global::GameEngine.SceneObject TutorialPosition { get; private set; }
}
