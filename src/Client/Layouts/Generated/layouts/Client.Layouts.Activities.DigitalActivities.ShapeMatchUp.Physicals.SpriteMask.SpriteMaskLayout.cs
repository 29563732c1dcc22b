///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.ShapeMatchUp.Physicals.SpriteMask.SpriteMaskLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.ShapeMatchUp.Physicals.SpriteMask;

/// <summary>
/// Exposes the sprite mask component of the given root object, read once at construction.
/// </summary>
public class SpriteMaskLayout
{
	public SpriteMaskLayout(global::GameEngine.SceneObject root)
	{
		// The component is read from the root itself, so the mask must not be moved to a child.
		Mask = root.Get<global::GameEngine.SpriteMask>()!;
	}
	
	public global::GameEngine.SpriteMask Mask { get; private set; }
}
