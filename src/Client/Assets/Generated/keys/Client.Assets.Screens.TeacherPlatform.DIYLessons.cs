///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.DIYLessons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum DIYLessons
{
	/// <summary>
	/// Keys assets grouped under TeacherPlatform.DIYLessons; the member named after the group comes
	/// first, so it is 0 and what an unset field holds.
	/// </summary>
	DIYLessons,
	ActivityGroupElement,
	ActivityGroupItem,
	ActivityInfoElement,
	ActivityArrowElement,
	PlaceholderInfoItem,
	UnitSelectionElement,
}
