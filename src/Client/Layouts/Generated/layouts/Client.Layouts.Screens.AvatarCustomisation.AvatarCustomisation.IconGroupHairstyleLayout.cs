///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AvatarCustomisation.AvatarCustomisation.IconGroupHairstyleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AvatarCustomisation.AvatarCustomisation;

/// <summary>
/// Accepts a root SceneObject, as the other layout classes do, but reads nothing from it and stores
/// no reference, so an instance exposes no widgets.
/// </summary>
public class IconGroupHairstyleLayout
{
	public IconGroupHairstyleLayout(global::GameEngine.SceneObject root)
	{
	}
}
