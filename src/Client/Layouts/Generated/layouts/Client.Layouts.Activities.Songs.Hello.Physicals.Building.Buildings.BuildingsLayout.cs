///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Hello.Physicals.Building.Buildings.BuildingsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Hello.Physicals.Building.Buildings;

/// <summary>
/// Gathers typed references into a street of buildings: animators for the whole set, for four doors
/// and for the main kid container, plus twelve window objects split into six on the R side and six
/// on the L side. All lookups run once in the constructor, against names relative to the root
/// passed in. Later code reads the properties, which cannot be reassigned from outside the class.
/// </summary>
public class BuildingsLayout
{
	public BuildingsLayout(global::GameEngine.SceneObject root)
	{
		BuildingsAnimator = root.Get<global::GameEngine.Animator>()!;
		// The door order here is 1, 4, 2, 3; each property still pairs with the child of the same
		// number, so the sequence has no effect on the result.
		Door1Animator = root.Require("Door1").Get<global::GameEngine.Animator>()!;
		Door4Animator = root.Require("Door4").Get<global::GameEngine.Animator>()!;
		Door2Animator = root.Require("Door2").Get<global::GameEngine.Animator>()!;
		Door3Animator = root.Require("Door3").Get<global::GameEngine.Animator>()!;
		// Windows are kept as plain scene objects, with no component fetched, so a caller that
		// needs one must get it from the object.
		WindowKidR1 = root.Require("WindowKidR1");
		WindowKidR2 = root.Require("WindowKidR2");
		WindowKidR3 = root.Require("WindowKidR3");
		WindowKidR4 = root.Require("WindowKidR4");
		WindowKidR5 = root.Require("WindowKidR5");
		WindowKidR6 = root.Require("WindowKidR6");
		WindowKidL1 = root.Require("WindowKidL1");
		WindowKidL2 = root.Require("WindowKidL2");
		WindowKidL3 = root.Require("WindowKidL3");
		WindowKidL4 = root.Require("WindowKidL4");
		WindowKidL5 = root.Require("WindowKidL5");
		WindowKidL6 = root.Require("WindowKidL6");
		MainKidContainer = root.Require("MainKidContainer");
		// Looks up the same child as the line before, so the object and its animator belong
		// together; renaming "MainKidContainer" means changing both strings.
		MainKidContainerAnimator = root.Require("MainKidContainer").Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator BuildingsAnimator { get; private set; }
	
	public global::GameEngine.Animator Door1Animator { get; private set; }
	
	public global::GameEngine.Animator Door4Animator { get; private set; }
	
	public global::GameEngine.Animator Door2Animator { get; private set; }
	
	public global::GameEngine.Animator Door3Animator { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidR1 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidR2 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidR3 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidR4 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidR5 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidR6 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidL1 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidL2 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidL3 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidL4 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidL5 { get; private set; }
	
	public global::GameEngine.SceneObject WindowKidL6 { get; private set; }
	
	public global::GameEngine.SceneObject MainKidContainer { get; private set; }
	
	public global::GameEngine.Animator MainKidContainerAnimator { get; private set; }
}
