///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Storybook_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the sound events of the Storybook bank as empty static classes, with no parameters and
	/// no run-time state.
	/// </summary>
	public static class Storybook_Bank
	{
		public static class sfx_StickerRewarded
		{
		}
		public static class sfx_StickerON
		{
		}
		public static class single_page_flip
		{
		}
		public static class stickerExitReturn
		{
		}
		public static class sfx_NewStickerPopup
		{
		}
		public static class book_page_flip
		{
		}
		public static class stickerEnter
		{
		}
		public static class stickerLevelUp
		{
		}
		public static class stickerIdle
		{
		}
		public static class ProgressionBar
		{
		}
		/// <summary>
		/// Has an extra a after sticker, unlike stickerEnter and stickerIdle, so a search for
		/// stickerExit finds stickerExitReturn but not this class.
		/// </summary>
		public static class stickeraExit
		{
		}
		public static class PositiveScoreBling
		{
		}
		public static class sfx_StickerOFF
		{
		}
		public static class voProgrammerSound
		{
		}
	}
}
