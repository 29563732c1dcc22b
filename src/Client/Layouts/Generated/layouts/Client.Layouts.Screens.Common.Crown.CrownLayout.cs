///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.Crown.CrownLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.Crown;

/// <summary>
/// Exposes a crown made of three nested objects: the crown itself, Fill inside it, and Frame inside
/// Fill. For each level the constructor stores the object and its rect; Fill and Frame add a UiTint
/// and a UiImage, while the crown adds an Animator.
/// </summary>
public class CrownLayout
{
	public CrownLayout(global::GameEngine.SceneObject root)
	{
		// The root is stored as it was passed in, so this property and the caller's reference are
		// the same object.
		CrownSceneObject = root;
		CrownRectTransform = root.Get<global::GameEngine.UiRect>()!;
		Animator = root.Get<global::GameEngine.Animator>()!;
		FillSceneObject = root.Require("Fill");
		FillRectTransform = root.Require("Fill").Get<global::GameEngine.UiRect>()!;
		// The property says CanvasRenderer, but the type is UiTint.
		FillCanvasRenderer = root.Require("Fill").Get<global::GameEngine.UiTint>()!;
		FillImage = root.Require("Fill").Get<global::GameEngine.UiImage>()!;
		// Frame is a child of Fill, not a sibling, so it sits within Fill's part of the hierarchy.
		FrameSceneObject = root.Require("Fill/Frame");
		FrameRectTransform = root.Require("Fill/Frame").Get<global::GameEngine.UiRect>()!;
		FrameCanvasRenderer = root.Require("Fill/Frame").Get<global::GameEngine.UiTint>()!;
		FrameImage = root.Require("Fill/Frame").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.SceneObject CrownSceneObject { get; private set; }
	
	public global::GameEngine.UiRect CrownRectTransform { get; private set; }
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject FillSceneObject { get; private set; }
	
	public global::GameEngine.UiRect FillRectTransform { get; private set; }
	
	public global::GameEngine.UiTint FillCanvasRenderer { get; private set; }
	
	public global::GameEngine.UiImage FillImage { get; private set; }
	
	public global::GameEngine.SceneObject FrameSceneObject { get; private set; }
	
	public global::GameEngine.UiRect FrameRectTransform { get; private set; }
	
	public global::GameEngine.UiTint FrameCanvasRenderer { get; private set; }
	
	public global::GameEngine.UiImage FrameImage { get; private set; }
}
