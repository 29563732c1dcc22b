///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Common.Physicals.Curtains.Curtains.CurtainsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Common.Physicals.Curtains.Curtains;

/// <summary>
/// Exposes the animator on the curtains' root object, resolved once at construction, so callers can
/// drive the curtain animation without a lookup of their own.
/// </summary>
public class CurtainsLayout
{
	public CurtainsLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
}
