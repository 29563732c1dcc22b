///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Units.CurriculumSelector.CurriculumSelectorLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Units.CurriculumSelector;

/// <summary>
/// Binds the two buttons of the curriculum selector, one for units and one for levels, to typed
/// properties at construction.
/// </summary>
public class CurriculumSelectorLayout
{
	public CurriculumSelectorLayout(global::GameEngine.SceneObject root)
	{
		// The name is resolved relative to the root passed in, so renaming this child in the scene
		// means changing the string here too.
		UnitButton = root.Require("UnitButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LevelButton = root.Require("LevelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton UnitButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LevelButton { get; private set; }
}
