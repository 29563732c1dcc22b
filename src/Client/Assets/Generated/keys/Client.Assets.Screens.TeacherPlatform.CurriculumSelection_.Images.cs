///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.CurriculumSelection_.Images.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.CurriculumSelection_;

public enum Images
{
	/// <summary>
	/// Holds the single image key of the CurriculumSelection group; the spelling is part of the
	/// identifier that callers must use.
	/// </summary>
	SecondaryLogo02Purpal,
}
