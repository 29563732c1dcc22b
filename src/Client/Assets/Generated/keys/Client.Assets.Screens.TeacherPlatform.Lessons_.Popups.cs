///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Lessons_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.Lessons_;

public enum Popups
{
	/// <summary>
	/// Holds the only popup key of the Lessons group, kept apart from ClassSelectButton, which the
	/// Lessons enum declares.
	/// </summary>
	ClassSelectPopup,
}
