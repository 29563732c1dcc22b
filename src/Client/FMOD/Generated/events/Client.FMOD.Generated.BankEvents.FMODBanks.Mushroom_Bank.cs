///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Mushroom_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes the events of a mushroom-collecting game's bank: music, pickups, special
	/// mushrooms, answer feedback and a voice slot. Nearly all the sound effects declare
	/// MushroomGameVariations with the same 0 to 5 range, each in its own nested Parameters class.
	/// The music, the answer bling and the voice event declare no parameters, so code that sets the
	/// variation on whatever event it plays has to leave those out.
	/// </summary>
	public static class Mushroom_Bank
	{
		public static class bgm_MushroomActivity
		{
		}
		public static class BombMushroom_Explode
		{
			public static class Parameters
			{
				/// <summary>
				/// The name is plural here, whereas the monster bank uses the singular
				/// MonsterGameVariation; the strings are different parameters even though both run
				/// from 0 to 5 and start at 0.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// The feedback events are not declared in numeric order: 2 comes first, then 1, 3, 50, 4
		/// and 100. Select them by name, not by position.
		/// </summary>
		public static class Mushroom_Feedback2
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class Mushroom_Feedback1
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class MagnetMushroom_Collect
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// Collecting is split by who or what is involved: this event for the player,
		/// CollectMushroomNPC for other characters and CollectMushroomGolden for the golden
		/// mushroom. The choice is made by event, since the parameter is identical in all three.
		/// </summary>
		public static class CollectMushroomPlayer
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class Mushroomdrop
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// Declared well before BombMushroom_Tick1, so source order says nothing about the order in
		/// which the ticks are heard.
		/// </summary>
		public static class BombMushroom_Tick2
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class Mushroom_shockwave
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class IceMushroom_Collect
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// Separate from MagnetMushroom_Collect, which lets the pickup and the flight of mushrooms
		/// towards the player sound independently.
		/// </summary>
		public static class MagnetMushroom_MushroomFlytoPlayer
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class YouGotItRight
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class Mushroom_Feedback3
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class CollectMushroomGolden
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// The suffix jumps from 4 to 50 and then 100, so a name built by counting upwards, such as
		/// Mushroom_Feedback5, matches no event here.
		/// </summary>
		public static class Mushroom_Feedback50
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class BombMushroom_Tick1
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// Right and wrong answers are two events with equal parameters, so the result of an answer
		/// cannot be passed as a parameter value.
		/// </summary>
		public static class YouGotItWrong
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class MushroomAppear
		{
			public static class Parameters
			{
				/// <summary>
				/// The only parameter in this bank that does not start at 0. Its range is 1 to 2
				/// with default 1, so passing 0 to mean "no change" would fall below the minimum; 1
				/// is the neutral starting value.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomAppearPitch = new("MushroomAppearPitch", 1f, 2f, 1f);
				/// <summary>
				/// MushroomAppear is the one event here with two parameters; setting the pitch
				/// leaves the variation to be set separately.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class IceMushroom_Freeze_Player
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class Vomit
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// Freezing the player and breaking the ice are separate events, so neither implies that
		/// the other has been played.
		/// </summary>
		public static class IceMushroom_BreakbyTouch
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class CollectMushroomNPC
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class Mushroom_Feedback4
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		public static class Mushroom_Feedback100
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MushroomGameVariations = new("MushroomGameVariations", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// The same class name also appears in the painting and robot talk banks. They are
		/// unrelated types, so refer to this one through Mushroom_Bank.
		/// </summary>
		public static class Correct_Answer_Bling_11
		{
		}
		public static class voProgrammerSound
		{
		}
	}
}
