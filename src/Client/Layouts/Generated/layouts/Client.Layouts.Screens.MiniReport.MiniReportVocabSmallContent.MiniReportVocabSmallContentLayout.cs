///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.MiniReport.MiniReportVocabSmallContent.MiniReportVocabSmallContentLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.MiniReport.MiniReportVocabSmallContent;

/// <summary>
/// Supplies the label and icon group of the small vocabulary entry, looked up under the same child
/// names as in MiniReportVocabContentLayout.
/// </summary>
public class MiniReportVocabSmallContentLayout
{
	public MiniReportVocabSmallContentLayout(global::GameEngine.SceneObject root)
	{
		// The property carries the child's full name here, whereas MiniReportVocabContentLayout
		// calls its counterpart VocabText, so the two classes are not interchangeable in calling
		// code.
		MiniReportVocabText = root.Require("MiniReportVocabText").Get<global::TeacherDashboardText>()!;
		IconsGroup = root.Require("IconsGroup");
	}
	
	public global::TeacherDashboardText MiniReportVocabText { get; private set; }
	
	public global::GameEngine.SceneObject IconsGroup { get; private set; }
}
