///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Hello.Physicals.NameProps.Name.NameLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Hello.Physicals.NameProps.Name;

/// <summary>
/// Binds a name prop: the animator sits on the root, while the world-space text is reached through
/// the path "Parent/Text", so renaming or moving either of those nodes breaks the lookup.
/// </summary>
public class NameLayout
{
	public NameLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		Typeset = root.Require("Parent/Text").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.WorldText Typeset { get; private set; }
}
