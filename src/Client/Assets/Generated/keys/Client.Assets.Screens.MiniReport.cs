///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.MiniReport.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens;

/// <summary>
/// Names the mini report UI, 0, and its normal and small vocabulary content, 1 and 2, as separate
/// keys.
/// </summary>
public enum MiniReport
{
	MiniReportUI,
	MiniReportVocabContent,
	MiniReportVocabSmallContent,
}
