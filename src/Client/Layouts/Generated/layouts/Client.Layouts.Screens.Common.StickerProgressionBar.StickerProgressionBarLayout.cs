///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.StickerProgressionBar.StickerProgressionBarLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.StickerProgressionBar;

/// <summary>
/// Exposes the image on the "Fill" child of a root object, fetched once in the constructor so that
/// callers do not depend on the child's name.
/// </summary>
public class StickerProgressionBarLayout
{
	public StickerProgressionBarLayout(global::GameEngine.SceneObject root)
	{
		FillImage = root.Require("Fill").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiImage FillImage { get; private set; }
}
