///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.AvatarCustomisation.AvatarCustomisation.ContentLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.AvatarCustomisation.AvatarCustomisation;

/// <summary>
/// Exposes the root object unchanged under the name Content, with no child lookup.
/// </summary>
public class ContentLayout
{
	public ContentLayout(global::GameEngine.SceneObject root)
	{
		// Stores the caller's reference, so changes made through Content affect the object that
		// was passed in.
		Content = root;
	}
	
	public global::GameEngine.SceneObject Content { get; private set; }
}
