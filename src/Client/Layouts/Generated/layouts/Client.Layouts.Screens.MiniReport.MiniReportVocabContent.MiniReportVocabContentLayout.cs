///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.MiniReport.MiniReportVocabContent.MiniReportVocabContentLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.MiniReport.MiniReportVocabContent;

/// <summary>
/// Pairs a vocabulary label with the object that groups its icons, both resolved from direct
/// children of the root at construction.
/// </summary>
public class MiniReportVocabContentLayout
{
	public MiniReportVocabContentLayout(global::GameEngine.SceneObject root)
	{
		VocabText = root.Require("MiniReportVocabText").Get<global::TeacherDashboardText>()!;
		// Kept as a scene object with no component fetched, so the icons inside it are not exposed
		// individually.
		IconsGroup = root.Require("IconsGroup");
	}
	
	public global::TeacherDashboardText VocabText { get; private set; }
	
	public global::GameEngine.SceneObject IconsGroup { get; private set; }
}
