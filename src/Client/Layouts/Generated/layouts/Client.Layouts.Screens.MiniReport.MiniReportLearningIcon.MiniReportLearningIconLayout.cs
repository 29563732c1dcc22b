///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.MiniReport.MiniReportLearningIcon.MiniReportLearningIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.MiniReport.MiniReportLearningIcon;

/// <summary>
/// Mirrors the constructor signature of the other layouts but looks nothing up and stores nothing,
/// so an instance carries no link to the root.
/// </summary>
public class MiniReportLearningIconLayout
{
	public MiniReportLearningIconLayout(global::GameEngine.SceneObject root)
	{
	}
}
