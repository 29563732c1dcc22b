///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Stork_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the sound events of the Stork bank as nested static classes, most of them empty. Two
	/// events, whose names differ only in the case of the first letter, also describe one input
	/// each through a Parameters class.
	/// </summary>
	public static class Stork_Bank
	{
		public static class flap
		{
			public static class Parameters
			{
				/// <summary>
				/// Belongs to the lower-case flap only; Flap has a different input with a different
				/// span.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter BatFlapVariations = new("BatFlapVariations", 0f, 2f, 0f);
			}
		}
		public static class Artclass_TalkIdle
		{
		}
		public static class Artclass_TalkEnter
		{
		}
		public static class Artclass_JumpOffBox
		{
		}
		public static class Artclass_LookCloser
		{
		}
		public static class Idle
		{
		}
		public static class Idle_Sitting
		{
		}
		public static class Talk_Sitting
		{
		}
		public static class Artclass_Wow
		{
		}
		/// <summary>
		/// Distinct from Artclass_LookCloser, which lacks the second underscore; both compile, so a
		/// slip between them goes unreported.
		/// </summary>
		public static class Artclass_Look_Closer
		{
		}
		public static class Run
		{
		}
		public static class Artclass_LookPositive
		{
		}
		public static class Artclass_Look_Closer_Idle
		{
		}
		public static class Artclass_Talk_Enter
		{
		}
		public static class Songs_Flute_End
		{
		}
		public static class Artclass_LookPainting1
		{
		}
		public static class Artclass_Talk_Crossout
		{
		}
		public static class Walk
		{
		}
		public static class Storybook_TakeOut
		{
		}
		public static class Artclass_Look_Idle_Painting
		{
		}
		public static class Artclass_EnterScreen
		{
		}
		public static class Flap
		{
			public static class Parameters
			{
				/// <summary>
				/// Spans 0 to 3, the same name and numbers as the field under Robot_Idle, yet a
				/// separate object.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class Artclass_Talk_Loop
		{
		}
		public static class Artclass_Talk
		{
		}
		public static class Artclass_LookNegative
		{
		}
		public static class Storybook_PutAway
		{
		}
		public static class Artclass_TakeOutArtbox
		{
		}
		public static class Artclass_Yay
		{
		}
		public static class Artclass_LookIdle
		{
		}
		public static class Artclass_Look_Idle_Bubble
		{
		}
		public static class Artclass_Nay
		{
		}
		public static class Songs_Flute_Idle
		{
		}
		public static class Idle_Sitting_Attention
		{
		}
	}
}
