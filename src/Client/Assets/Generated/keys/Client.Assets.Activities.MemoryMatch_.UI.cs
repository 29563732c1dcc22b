///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.MemoryMatch_.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.MemoryMatch_;

/// <summary>
/// Interface keys for MemoryMatch_; in the mode buttons the Down form comes directly before its
/// plain form, so ButtonPicToTextDown is 4 and ButtonPicToText is 5. The character icons occupy 8
/// to 19.
/// </summary>
public enum UI
{
	ButtonEyeClosed,
	ButtonEyeOpen,
	ButtonPicToPicDown,
	ButtonPicToPic,
	ButtonPicToTextDown,
	ButtonPicToText,
	ButtonTextToTextDown,
	ButtonTextToText,
	IconAlien,
	IconFlitch,
	IconBrom,
	IconKim,
	IconMei,
	IconTunnick,
	IconMing,
	IconPebbin,
	IconBolto,
	IconPipa,
	IconCorra,
	IconTom,
	PanelGameMode,
	PanelPauseMenu,
	PreviewButton,
	RestartButton,
	ShuffleButton,
}
