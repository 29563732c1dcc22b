///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.CurriculumSelection_.Images.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform.CurriculumSelection_;

public enum Images
{
	SecondaryLogo02Purpal,
}
