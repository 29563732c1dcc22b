///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningJourneyProgressionDot.LearningJourneyProgressionDotLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningJourneyProgressionDot;

/// <summary>
/// Binds the two state nodes of a progress dot, its animator and its activity icon, so that callers
/// can switch its look. It does not choose between the states; that is left to whoever holds the
/// layout.
/// </summary>
public class LearningJourneyProgressionDotLayout
{
	public LearningJourneyProgressionDotLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		// The node names incomplete and complete begin in lower case, unlike Tick and
		// ActivityIcon, so copy the spelling exactly.
		Incomplete = root.Require("incomplete");
		Complete = root.Require("complete");
		CompleteImage = root.Require("complete").Get<global::GameEngine.UiImage>()!;
		// Tick is a child of complete, not of root, so it belongs to that state's branch.
		Tick = root.Require("complete/Tick");
		ActivityIconImage = root.Require("ActivityIcon").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject Incomplete { get; private set; }
	
	public global::GameEngine.SceneObject Complete { get; private set; }
	
	public global::GameEngine.UiImage CompleteImage { get; private set; }
	
	public global::GameEngine.SceneObject Tick { get; private set; }
	
	public global::GameEngine.UiImage ActivityIconImage { get; private set; }
}
