///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Patterns.Patterns.PatternsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Patterns.Patterns;

/// <summary>
/// Collects the parts of the patterns scene that other code needs: the instruction text, the row
/// that lays out the pattern, and four answer transforms. The constructor finds eight roots by name
/// before it reads anything from them. The instruction text is the only item reached through a path
/// below a root; the others come from the roots themselves.
/// </summary>
public class PatternsLayout
{
	public PatternsLayout(global::GameEngine.Scene scene)
	{
		// Any missing name makes First throw InvalidOperationException, so the constructor either
		// finds all eight roots or produces no instance.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "PatternLayout");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		// The four answers are separate scene roots with fixed names, so adding a fifth needs a
		// new lookup, assignment and property.
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Answer1");
		var root5 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Answer2");
		var root6 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Answer3");
		var root7 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Answer4");
		// The whole path is the key: inserting or renaming any of its four levels breaks the
		// lookup.
		InstructionsText = root1.Require("TopPanel/InstructionsHolder/InstructionsPanel/Instructions").Get<global::TeacherDashboardText>()!;
		PatternLayoutSceneObject = root2;
		// The rectangle and the row group are both components of the "PatternLayout" root, which
		// is also exposed as an object.
		PatternLayoutRectTransform = root2.Get<global::GameEngine.UiRect>()!;
		PatternLayoutGroup = root2.Get<global::GameEngine.UiRow>()!;
		// Transform is read as a property rather than through Get, so no null-forgiving mark is
		// needed. The local numbers are offset by three: Answer1 comes from root4 and Answer4 from
		// root7.
		Answer1Transform = root4.Transform;
		Answer2Transform = root5.Transform;
		Answer3Transform = root6.Transform;
		Answer4Transform = root7.Transform;
	}
	
	public global::TeacherDashboardText InstructionsText { get; private set; }
	
	public global::GameEngine.SceneObject PatternLayoutSceneObject { get; private set; }
	
	public global::GameEngine.UiRect PatternLayoutRectTransform { get; private set; }
	
	public global::GameEngine.UiRow PatternLayoutGroup { get; private set; }
	
	public global::GameEngine.Transform Answer1Transform { get; private set; }
	
	public global::GameEngine.Transform Answer2Transform { get; private set; }
	
	public global::GameEngine.Transform Answer3Transform { get; private set; }
	
	public global::GameEngine.Transform Answer4Transform { get; private set; }
}
