///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens;

public enum Popups
{
	ActivityGenericPopup,
	ConfirmPopup,
	DunmarrowLessonEditorPopup,
	GenericPopup,
	LoadingIconDashboard,
	LoadingIconGame,
	LoadingSpinner,
	ParentDashboardGenericPopup,
	ReadyPopup,
	TutorialPopup,
	UpdateClientPopup,
}
