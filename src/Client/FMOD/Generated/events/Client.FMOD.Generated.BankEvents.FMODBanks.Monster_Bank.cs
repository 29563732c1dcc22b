///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Monster_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes the events of a monster game's bank: one music track plus the sounds of spells,
	/// the player and several creatures. The music has its own state parameter, while the other
	/// events each declare MonsterGameVariation with the same 0 to 5 range. That parameter is
	/// repeated per event instead of shared, so callers reach it through the event they are
	/// playing, and a change of range has to be made in each copy.
	/// </summary>
	public static class Monster_Bank
	{
		public static class bgm_MonstersGame
		{
			public static class Parameters
			{
				/// <summary>
				/// Belongs to the music alone; the sound effects in this bank do not declare it,
				/// and the music in turn has no MonsterGameVariation.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter bgmState_Monsters = new("bgmState_Monsters", 0f, 1f, 0f);
			}
		}
		public static class SpellDud
		{
			public static class Parameters
			{
				/// <summary>
				/// Reads as minimum 0, maximum 5 and default 0, which gives six whole values, 0 to
				/// 5. A random whole-number pick with an exclusive upper bound would need 6 there
				/// to reach the last one.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class CockatriceGrab
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class SpellHit
		{
			public static class Parameters
			{
				/// <summary>
				/// A hit and a dud are separate events, so the outcome of a spell is chosen by
				/// event and not by a value of this parameter.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// The blob has just this event and BlobMoving here. Code that pairs each creature with a
		/// grab, jump-out or defeat sound needs a separate case for it.
		/// </summary>
		public static class BlobJumpIn
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class CockatriceJumpIn
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class ToadDefeat
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// Events beginning with Monster stand beside the Toad, Cockatrice and Blob ones as their
		/// own set; nothing in these types links them as a fallback for a creature that lacks a
		/// sound.
		/// </summary>
		public static class MonsterGrab
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class ToadJumpIn
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class MonsterJumpOut
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// The toad and the cockatrice have matching sets: grab, jump in, jump out, running and
		/// defeat. An action added for one probably needs a counterpart for the other wherever code
		/// treats them alike.
		/// </summary>
		public static class ToadGrab
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class CockatriceJumpOut
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class PlayerThrowSpell
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class BlobMoving
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// Distinct from MonsterRunning, and without a toad or cockatrice counterpart in this bank.
		/// </summary>
		public static class MonsterRunningHome
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class MonsterJumpIn
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class CockatriceDefeat
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class MonsterRunning
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class ToadJumpOut
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class MonsterDefeat
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class CockatriceRunning
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
		public static class ToadRunning
		{
			public static class Parameters
			{
				/// <summary>
				/// Static readonly fields are filled when the type is initialised at run time, so
				/// they cannot be used where C# demands a constant, such as attribute arguments or
				/// case labels.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MonsterGameVariation = new("MonsterGameVariation", 0f, 5f, 0f);
			}
		}
	}
}
