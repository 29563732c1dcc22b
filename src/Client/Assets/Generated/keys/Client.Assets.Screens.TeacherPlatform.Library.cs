///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Library.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum Library
{
	/// <summary>
	/// Keys assets grouped under TeacherPlatform.Library; inside code that imports the namespace,
	/// Library names the enum and Library.Library its first key, with value 0.
	/// </summary>
	Library,
	LibraryCategories,
	LibraryCategory,
	ActivitySection,
	LibraryActivity,
	FilterToggle,
	LibraryFilterSlidingPanel,
	ActivityInfoSlidingPanel,
}
