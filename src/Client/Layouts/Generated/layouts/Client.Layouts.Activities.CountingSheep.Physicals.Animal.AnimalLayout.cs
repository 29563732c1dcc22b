///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.CountingSheep.Physicals.Animal.AnimalLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.CountingSheep.Physicals.Animal;

/// <summary>
/// Exposes an animal's animator, read from the root, and its sprite renderer, read from the nested
/// AnimalRect/Animal object, so that motion and picture can be changed separately without any
/// lookup by the caller.
/// </summary>
public class AnimalLayout
{
	public AnimalLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		SpriteRenderer = root.Require("AnimalRect/Animal").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SpriteRenderer SpriteRenderer { get; private set; }
}
