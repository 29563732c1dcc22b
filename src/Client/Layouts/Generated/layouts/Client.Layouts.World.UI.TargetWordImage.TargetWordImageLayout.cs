///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.UI.TargetWordImage.TargetWordImageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.UI.TargetWordImage;

/// <summary>
/// Binds a target word image's rectangle, taken from the root, and its two picture children to
/// properties at construction.
/// </summary>
public class TargetWordImageLayout
{
	public TargetWordImageLayout(global::GameEngine.SceneObject root)
	{
		TargetWordImageRectTransform = root.Get<global::GameEngine.UiRect>()!;
		// RawImage and Image are sibling objects with different component types, UiPicture and
		// UiImage, so they are not interchangeable.
		RawImage = root.Require("RawImage").Get<global::GameEngine.UiPicture>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiRect TargetWordImageRectTransform { get; private set; }
	
	public global::GameEngine.UiPicture RawImage { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
}
