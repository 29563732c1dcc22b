///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities2D.CloseButton.CloseButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities2D.CloseButton;

/// <summary>
/// Wraps the object it is given, exposing it and its transform without any lookup by name.
/// </summary>
public class CloseButtonLayout
{
	public CloseButtonLayout(global::GameEngine.SceneObject root)
	{
		// Keeps the caller's own reference, not a copy, so both properties refer to the same live
		// object.
		CloseButtonSceneObject = root;
		CloseButtonTransform = root.Transform;
	}
	
	public global::GameEngine.SceneObject CloseButtonSceneObject { get; private set; }
	
	public global::GameEngine.Transform CloseButtonTransform { get; private set; }
}
