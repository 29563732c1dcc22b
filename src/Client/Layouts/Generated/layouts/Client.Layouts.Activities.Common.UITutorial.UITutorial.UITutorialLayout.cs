///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UITutorial.UITutorial.UITutorialLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UITutorial.UITutorial;

/// <summary>
/// Finds the TutorialHand child of the root at construction and exposes it as a plain scene object,
/// without wrapping it in a layout of its own or reading any component.
/// </summary>
public class UITutorialLayout
{
	public UITutorialLayout(global::GameEngine.SceneObject root)
	{
		TutorialHand = root.Require("TutorialHand");
	}
	
	public global::GameEngine.SceneObject TutorialHand { get; private set; }
}
