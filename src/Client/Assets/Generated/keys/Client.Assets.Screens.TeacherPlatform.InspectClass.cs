///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.InspectClass.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum InspectClass
{
	/// <summary>
	/// Keys assets grouped under TeacherPlatform.InspectClass, numbered 0 to 6 by position, so
	/// reordering members changes any number already stored or serialized.
	/// </summary>
	InspectClass,
	ScheduleHeader,
	ScheduledItem,
	StudentHeader,
	StudentRow,
	HistoryRow,
	ClassHistoryItem,
}
