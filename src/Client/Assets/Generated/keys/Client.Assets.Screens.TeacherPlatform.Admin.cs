///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Admin.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform;

public enum Admin
{
	Admin,
	AdminAccountRow,
	AdminAddRow,
	AdminClassRow,
	ToggleRow,
}
