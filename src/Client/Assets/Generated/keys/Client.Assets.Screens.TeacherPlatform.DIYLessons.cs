///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.DIYLessons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform;

public enum DIYLessons
{
	DIYLessons,
	ActivityGroupElement,
	ActivityGroupItem,
	ActivityInfoElement,
	ActivityArrowElement,
	PlaceholderInfoItem,
	UnitSelectionElement,
}
