///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Storybook.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Storybook.sfx.Activities
{
	/// <summary>
	/// Related members are not neighbours: sfx_StickerON is 1 and sfx_StickerOFF is 12, so one
	/// cannot be derived from the other by adding one.
	/// </summary>
	public enum Storybook
	{
		sfx_StickerRewarded,
		sfx_StickerON,
		single_page_flip,
		stickerExitReturn,
		sfx_NewStickerPopup,
		book_page_flip,
		stickerEnter,
		stickerLevelUp,
		stickerIdle,
		ProgressionBar,
		stickeraExit,
		PositiveScoreBling,
		sfx_StickerOFF,
	}
}

namespace Client.FMOD.Banks.Storybook.vo.Activities
{
	/// <summary>
	/// Shares its name with the sfx enum; the namespace separates them.
	/// </summary>
	public enum Storybook
	{
		voProgrammerSound,
	}
}

