///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Fishing_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Gathers the events of four enums, bgm, sfx, Painting and vo, into one level in that order.
	/// Position here is therefore not the enum value: drop is the second class but has the value 0
	/// in its enum.
	/// </summary>
	public static class Fishing_Bank
	{
		/// <summary>
		/// Takes no parameter, unlike the twelve sfx events that follow.
		/// </summary>
		public static class fishingMusic
		{
		}
		/// <summary>
		/// Reach the parameter through the event, as in
		/// Fishing_Bank.drop.Parameters.FishingGameVariations; there is no shared copy at bank
		/// level.
		/// </summary>
		public static class drop
		{
			public static class Parameters
			{
				/// <summary>
				/// Readonly fixes the field after initialization, so code cannot swap in another
				/// parameter at run time. All twelve declarations pass the same name and the
				/// numbers 0, 4 and 0.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class rodthrow
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class moving
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class woosh_for_indicator
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class perfect_zone
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class normal_zone
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class fishfly
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class flyaway
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class fishwow
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class hook
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class success
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class flappingbird
		{
			public static class Parameters
			{
				/// <summary>
				/// The second number is 4 here and 5 for FireworkGameVariation, so values suited to
				/// one bank's parameter should not be carried over to the other.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		/// <summary>
		/// Firework_Bank has a class of the same name; the enclosing bank class keeps them apart.
		/// </summary>
		public static class Correct_Answer_Bling_11
		{
		}
		/// <summary>
		/// Empty as well, so only its name is available, for example through nameof or typeof.
		/// </summary>
		public static class voProgrammerSound
		{
		}
	}
}
