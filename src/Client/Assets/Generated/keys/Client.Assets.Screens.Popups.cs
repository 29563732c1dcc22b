///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens;

/// <summary>
/// Names the popups and loading indicators; the dashboard and the activities have generic popups of
/// their own beside GenericPopup, so the choice of key depends on the caller's context.
/// </summary>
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
