///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Common_.Prefabs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.Common_;

public enum Prefabs
{
	/// <summary>
	/// Keys the shared prefabs of the Common group; ActivityInfoElement also exists in DIYLessons,
	/// with value 3 in both, so only the enum type tells the two keys apart.
	/// </summary>
	Banner,
	AccountManagementPopup,
	ActivityInfoBar,
	ActivityInfoElement,
	GenericPopup,
	InfoSlidingPanel,
	NotificationSlidingPanel,
	ProfileSlidingPanel,
	ResourceLinks,
	Tab,
	TPConfirmationPopup,
}
