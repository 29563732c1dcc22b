///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.CountingSheep.Physicals.Animal.AnimalLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.CountingSheep.Physicals.Animal;

public class AnimalLayout
{
	public AnimalLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		SpriteRenderer = root.Find("AnimalRect/Animal")!.Get<global::GameEngine.SpriteDrawer>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SpriteDrawer SpriteRenderer { get; private set; }
}
