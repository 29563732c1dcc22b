///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Admin.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum Admin
{
	/// <summary>
	/// Serves as the key set for assets grouped under TeacherPlatform.Admin; members number from 0,
	/// so a default value means Admin.
	/// </summary>
	Admin,
	AdminAccountRow,
	AdminAddRow,
	AdminClassRow,
	ToggleRow,
}
