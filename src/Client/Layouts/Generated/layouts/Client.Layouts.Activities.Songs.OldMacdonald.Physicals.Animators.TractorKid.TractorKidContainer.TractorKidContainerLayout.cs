///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.OldMacdonald.Physicals.Animators.TractorKid.TractorKidContainer.TractorKidContainerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.OldMacdonald.Physicals.Animators.TractorKid.TractorKidContainer;

/// <summary>
/// Exposes the animator found on the root of the tractor kid container; the component has to sit on
/// the very object passed in, since the constructor does not look into children.
/// </summary>
public class TractorKidContainerLayout
{
	public TractorKidContainerLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
}
