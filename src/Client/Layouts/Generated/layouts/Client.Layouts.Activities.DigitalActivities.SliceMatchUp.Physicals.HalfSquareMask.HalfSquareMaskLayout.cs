///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.SliceMatchUp.Physicals.HalfSquareMask.HalfSquareMaskLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.SliceMatchUp.Physicals.HalfSquareMask;

/// <summary>
/// Exposes the rectangle and sprite mask of a half-square mask, both read at construction from the
/// same root object.
/// </summary>
public class HalfSquareMaskLayout
{
	public HalfSquareMaskLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		// No name lookup is involved, so renaming objects has no effect here, but both components
		// must stay on the root.
		SpriteMask = root.Get<global::GameEngine.SpriteMask>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.SpriteMask SpriteMask { get; private set; }
}
