///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignSquare.QuestionSignSquareLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignSquare;

/// <summary>
/// Finds the Picture child of a question sign once and exposes its mesh renderer, so the shown
/// picture is changed through that renderer and not through a text component.
/// </summary>
public class QuestionSignSquareLayout
{
	public QuestionSignSquareLayout(global::GameEngine.SceneObject root)
	{
		Picture = root.Require("Picture").Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.MeshRenderer Picture { get; private set; }
}
