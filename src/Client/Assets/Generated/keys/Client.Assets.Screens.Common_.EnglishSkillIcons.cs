///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Common_.EnglishSkillIcons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.Common_;

/// <summary>
/// Names the mini report button images at 0 to 3, covering down and no-progression combinations,
/// then a general skill icon and the four language skills at 5 to 8.
/// </summary>
public enum EnglishSkillIcons
{
	ButtonMiniReportDownNoProgression,
	ButtonMiniReportDown,
	ButtonMiniReportNoProgression,
	ButtonMiniReport,
	EnglishSkillIcon,
	Listen,
	Read,
	Speak,
	Write,
}
