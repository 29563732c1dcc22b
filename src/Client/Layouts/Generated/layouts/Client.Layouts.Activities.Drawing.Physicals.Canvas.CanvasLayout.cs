///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Drawing.Physicals.Canvas.CanvasLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Drawing.Physicals.Canvas;

/// <summary>
/// Binds the pieces of a drawing canvas: its UI canvas and raycaster, the painting with its images,
/// the container for target word images, the empty painting and two paint splat particle systems.
/// Paths start below the root, so "Canvas" is a child of the object passed in. The constructor does
/// all the work, and later code only reads the properties.
/// </summary>
public class CanvasLayout
{
	public CanvasLayout(global::GameEngine.SceneObject root)
	{
		UICanvas = root.Require("Canvas/UICanvas").Get<global::GameEngine.UiCanvas>()!;
		// Read from the same "UICanvas" object as the canvas itself, so the two components must
		// stay together on it.
		UICanvasGraphicRaycaster = root.Require("Canvas/UICanvas").Get<global::GameEngine.UiRayCaster>()!;
		PaintingSceneObject = root.Require("Canvas/UICanvas/Painting");
		// Backdrop and Position are children of Painting, so moving or renaming Painting affects
		// three lookups: its own and these two.
		BackdropImage = root.Require("Canvas/UICanvas/Painting/Backdrop").Get<global::GameEngine.UiImage>()!;
		PositionImage = root.Require("Canvas/UICanvas/Painting/Position").Get<global::GameEngine.UiImage>()!;
		TargetWordImagesContainerSceneObject = root.Require("Canvas/UICanvas/TargetWordImagesContainer");
		// EmptyPainting is a sibling of Painting, not a child, which lets the two be handled
		// separately.
		EmptyPaintingSceneObject = root.Require("Canvas/UICanvas/EmptyPainting");
		// Splats sits one level down, inside PaintSplatReveal, whereas PaintSplatIdle carries its
		// particle system directly.
		SplatsParticleSystem = root.Require("Canvas/PaintSplatReveal/Splats").Get<global::GameEngine.ParticleSystem>()!;
		PaintSplatIdleParticleSystem = root.Require("Canvas/PaintSplatIdle").Get<global::GameEngine.ParticleSystem>()!;
	}
	
	public global::GameEngine.UiCanvas UICanvas { get; private set; }
	
	public global::GameEngine.UiRayCaster UICanvasGraphicRaycaster { get; private set; }
	
	public global::GameEngine.SceneObject PaintingSceneObject { get; private set; }
	
	public global::GameEngine.UiImage BackdropImage { get; private set; }
	
	public global::GameEngine.UiImage PositionImage { get; private set; }
	
	public global::GameEngine.SceneObject TargetWordImagesContainerSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject EmptyPaintingSceneObject { get; private set; }
	
	public global::GameEngine.ParticleSystem SplatsParticleSystem { get; private set; }
	
	public global::GameEngine.ParticleSystem PaintSplatIdleParticleSystem { get; private set; }
}
