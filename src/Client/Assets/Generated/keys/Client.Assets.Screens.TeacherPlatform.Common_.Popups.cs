///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Common_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.Common_;

public enum Popups
{
	/// <summary>
	/// Holds the single popup key of the Common group, which is therefore 0 and also the default
	/// value.
	/// </summary>
	GenericClassroomPopup,
}
