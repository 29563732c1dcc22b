///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Hello.Physicals.Building.Buildings.BuildingsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Hello.Physicals.Building.Buildings;

public class BuildingsLayout
{
	public BuildingsLayout(global::GameEngine.SceneObject root)
	{
		BuildingsAnimator = root.Get<global::GameEngine.Animator>()!;
		Door1Animator = root.Find("Door1")!.Get<global::GameEngine.Animator>()!;
		Door4Animator = root.Find("Door4")!.Get<global::GameEngine.Animator>()!;
		Door2Animator = root.Find("Door2")!.Get<global::GameEngine.Animator>()!;
		Door3Animator = root.Find("Door3")!.Get<global::GameEngine.Animator>()!;
		WindowKidR1 = root.Find("WindowKidR1")!;
		WindowKidR2 = root.Find("WindowKidR2")!;
		WindowKidR3 = root.Find("WindowKidR3")!;
		WindowKidR4 = root.Find("WindowKidR4")!;
		WindowKidR5 = root.Find("WindowKidR5")!;
		WindowKidR6 = root.Find("WindowKidR6")!;
		WindowKidL1 = root.Find("WindowKidL1")!;
		WindowKidL2 = root.Find("WindowKidL2")!;
		WindowKidL3 = root.Find("WindowKidL3")!;
		WindowKidL4 = root.Find("WindowKidL4")!;
		WindowKidL5 = root.Find("WindowKidL5")!;
		WindowKidL6 = root.Find("WindowKidL6")!;
		MainKidContainer = root.Find("MainKidContainer")!;
		MainKidContainerAnimator = root.Find("MainKidContainer")!.Get<global::GameEngine.Animator>()!;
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
