///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.OldMacdonald.Physicals.Animators.AnimalKid.AnimalKidContainer.AnimalKidContainerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.OldMacdonald.Physicals.Animators.AnimalKid.AnimalKidContainer;

/// <summary>
/// Exposes the animator found on the root of the animal kid container; no child is looked up, so
/// the names of objects below the root do not matter to this class.
/// </summary>
public class AnimalKidContainerLayout
{
	public AnimalKidContainerLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
}
