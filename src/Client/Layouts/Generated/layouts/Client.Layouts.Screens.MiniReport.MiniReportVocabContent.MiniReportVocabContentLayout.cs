///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.MiniReport.MiniReportVocabContent.MiniReportVocabContentLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.MiniReport.MiniReportVocabContent;

public class MiniReportVocabContentLayout
{
	public MiniReportVocabContentLayout(global::GameEngine.SceneObject root)
	{
		VocabText = root.Find("MiniReportVocabText")!.Get<global::TeacherDashboardText>()!;
		IconsGroup = root.Find("IconsGroup")!;
	}
	
	public global::TeacherDashboardText VocabText { get; private set; }
	
	public global::GameEngine.SceneObject IconsGroup { get; private set; }
}
