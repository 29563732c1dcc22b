///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Library.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform;

public enum Library
{
	Library,
	LibraryCategories,
	LibraryCategory,
	ActivitySection,
	LibraryActivity,
	FilterToggle,
	LibraryFilterSlidingPanel,
	ActivityInfoSlidingPanel,
}
