///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MemoryMatch.MemoryMatchScene.MemoryMatchSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MemoryMatch.MemoryMatchScene;

/// <summary>
/// Binds the camera, background canvas and image reveal effect of the memory match scene. The
/// constructor first finds the scene's root objects by name, then reads components and children
/// from them, so the root lookups must come before the assignments.
/// </summary>
public class MemoryMatchSceneLayout
{
	public MemoryMatchSceneLayout(global::GameEngine.Scene scene)
	{
		// First throws when no root matches, so the four named roots must exist in the scene,
		// EventSystem included.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "ImageRevealingEffects");
		SceneCamera = root0.Get<global::GameEngine.Camera>()!;
		BGCanvasRoot = root2;
		// One root serves two properties: here as the whole object, below through its animator.
		EndScreenRoot = root3;
		ImageRevealingEffectsAnimator = root3.Get<global::GameEngine.Animator>()!;
		MaskPlaceholder = root3.Require("Mask").Get<global::GameEngine.UiImage>()!;
		// Placeholder is a child of Mask, so the two image properties refer to nested objects.
		BGImageHolder = root3.Require("Mask/Placeholder").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.Camera SceneCamera { get; private set; }
	
	public global::GameEngine.SceneObject BGCanvasRoot { get; private set; }
	
	public global::GameEngine.SceneObject EndScreenRoot { get; private set; }
	
	public global::GameEngine.Animator ImageRevealingEffectsAnimator { get; private set; }
	
	public global::GameEngine.UiImage MaskPlaceholder { get; private set; }
	
	public global::GameEngine.UiImage BGImageHolder { get; private set; }
}
