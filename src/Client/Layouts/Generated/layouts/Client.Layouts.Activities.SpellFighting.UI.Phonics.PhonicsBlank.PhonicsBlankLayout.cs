///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.Phonics.PhonicsBlank.PhonicsBlankLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.Phonics.PhonicsBlank;

/// <summary>
/// Binds the rectangle and image of a phonics blank, both read from the root object itself, so the
/// prefab's top node must carry the two components and no child names matter here.
/// </summary>
public class PhonicsBlankLayout
{
	public PhonicsBlankLayout(global::GameEngine.SceneObject root)
	{
		Rect = root.Get<global::GameEngine.UiRect>()!;
		Image = root.Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiRect Rect { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
}
