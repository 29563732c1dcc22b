///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Hello.Physicals.Building.Building.BuildingLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Hello.Physicals.Building.Building;

/// <summary>
/// Resolves the building's animator from the root object itself and its kid container by child
/// name, once at construction, so the prefab must keep a child called "KidContainer" for the string
/// lookup to match.
/// </summary>
public class BuildingLayout
{
	public BuildingLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		KidContainer = root.Require("KidContainer");
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject KidContainer { get; private set; }
}
