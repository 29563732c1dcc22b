///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Firework_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Flattens the bank: the events of the sfx Firework, Painting and vo enums sit side by side
	/// without their folder levels. Two events of one name from different folders would therefore
	/// collide here, though the enums could hold both.
	/// </summary>
	public static class Firework_Bank
	{
		/// <summary>
		/// Named like the enum member but unrelated to it in the type system; nothing in the code
		/// links the two, so a rename must be made in both.
		/// </summary>
		public static class fireworktakeoff2
		{
			/// <summary>
			/// There is no static constructor, so the runtime may create the field at any moment up
			/// to its first access. Using one event's Parameters does not require those of the
			/// others to be created.
			/// </summary>
			public static class Parameters
			{
				/// <summary>
				/// The string repeats the field name, but only the string reaches the constructor.
				/// Renaming the field alone leaves the parameter's name unchanged.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class fireworktakeoff1
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class BoardRotate
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class TapRocket
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class IgniteRocket
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class fuse_lit
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class DragonFirework
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class SpeakBubble
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class Crowd_sad
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class Crowd_happy
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class failExplosion
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class SuccessExplosion
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		public static class Shake
		{
			public static class Parameters
			{
				/// <summary>
				/// Thirteen events declare this parameter with the same arguments, each through its
				/// own constructor call. A change to the numbers must be repeated in all thirteen
				/// to keep them alike.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter FireworkGameVariation = new("FireworkGameVariation", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// Comes from the Painting enum of this bank and has no Parameters, so code handling the
		/// bank's events uniformly cannot expect that class.
		/// </summary>
		public static class Correct_Answer_Bling_11
		{
		}
		public static class voProgrammerSound
		{
		}
	}
}
