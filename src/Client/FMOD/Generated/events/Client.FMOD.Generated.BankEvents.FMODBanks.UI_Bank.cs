///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.UI_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the sound events of the UI bank, one nested static class per event. Most are empty
	/// identifiers; two of the LevelUp events also describe an input through a Parameters class.
	/// </summary>
	public static class UI_Bank
	{
		public static class LevelUp_CrownFill
		{
			public static class Parameters
			{
				/// <summary>
				/// Runs from 0 to 1, so a fill expressed as a percentage needs dividing by 100
				/// first: 50 becomes 0.5.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter FillAmount = new("FillAmount", 0f, 1f, 0f);
			}
		}
		public static class LevelUp_CrownSpin
		{
		}
		public static class LevelUp_CrownWhoosh
		{
		}
		public static class LevelUp_TwoCrown
		{
		}
		public static class LevelUp_LevelUp
		{
			public static class Parameters
			{
				/// <summary>
				/// The range starts at 1, not 0, and the third value is also 1. That fits minimum,
				/// maximum and default in that order, since 0 would lie outside the range.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Crowns = new("Crowns", 1f, 3f, 1f);
			}
		}
		public static class LevelUp_ThreeCrown
		{
		}
		public static class LevelUp_OneCrown
		{
		}
		public static class sfx_ModeConfirm
		{
		}
		public static class FastTravelAction
		{
		}
		public static class sfx_ModeSelect
		{
		}
		public static class Xp
		{
		}
		public static class DismissButton
		{
		}
		public static class GenderSelectButton
		{
		}
		public static class sfx_WorldMapClose
		{
		}
		public static class sfx_WorldMapOpen
		{
		}
		public static class ConfirmButton
		{
		}
		public static class Coins
		{
		}
		public static class HairColourButton
		{
		}
		public static class TabButton
		{
		}
		public static class UnlockItem
		{
		}
	}
}
