///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Monster.Physicals.LittleCreaturesContainer.LittleCreaturesContainerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Monster.Physicals.LittleCreaturesContainer;

/// <summary>
/// Looks up the animator on a scene object and five named children of it once, in the constructor,
/// then exposes them through properties that outside code can read but not reassign. The children
/// are found by exact name, so renaming one in the scene needs the same change here.
/// </summary>
public class LittleCreaturesContainerLayout
{
	public LittleCreaturesContainerLayout(global::GameEngine.SceneObject root)
	{
		// The ! only quiets the compiler's null warning; it adds no check at run time.
		Animator = root.Get<global::GameEngine.Animator>()!;
		Creature1Container = root.Require("Creature1");
		Creature2Container = root.Require("Creature2");
		Creature3Container = root.Require("Creature3");
		Creature4Container = root.Require("Creature4");
		Creature5Container = root.Require("Creature5");
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject Creature1Container { get; private set; }
	
	public global::GameEngine.SceneObject Creature2Container { get; private set; }
	
	public global::GameEngine.SceneObject Creature3Container { get; private set; }
	
	public global::GameEngine.SceneObject Creature4Container { get; private set; }
	
	public global::GameEngine.SceneObject Creature5Container { get; private set; }
}
