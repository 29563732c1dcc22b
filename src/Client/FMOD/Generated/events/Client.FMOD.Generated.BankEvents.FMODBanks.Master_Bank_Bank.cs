///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Master_Bank_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Catalogues the events of the master bank: music, ambience, map sounds, mutes and footsteps.
	/// Most are empty classes that serve as names only, while events with adjustable inputs add a
	/// nested Parameters class holding one static field per parameter. Each field pairs the
	/// parameter's name with three numbers that read as minimum, maximum and default.
	/// </summary>
	public static class Master_Bank_Bank
	{
		public static class bgm_LearningJourney
		{
			public static class Parameters
			{
				/// <summary>
				/// Spans 0 to 100 rather than 0 to 1, so a caller holding a normalised level of 0.5
				/// has to pass 50.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter SnapshotFader = new("SnapshotFader", 0f, 100f, 0f);
			}
		}
		public static class sfxProgrammerSound
		{
		}
		public static class sfxProgressBubble
		{
		}
		public static class sfx_TickedGoal
		{
		}
		public static class sfx_NewGoal
		{
		}
		public static class sfx_ProgressBar
		{
		}
		public static class sfx_UrineFillingUp
		{
		}
		public static class sfx_UnlockWorld
		{
		}
		public static class NurseryRhymeGeneralAmbience
		{
			public static class Parameters
			{
				/// <summary>
				/// The upper bound matches the 3 in the name, so distances beyond 3 fall outside
				/// the declared range.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter SnapshotFader = new("SnapshotFader", 0f, 100f, 0f);
			}
		}
		public static class NurseryRhymeBeachAmbience
		{
			public static class Parameters
			{
				/// <summary>
				/// Repeats the range used by NurseryRhymeGeneralAmbience in a separate field; a
				/// change to one has to be made in the other to keep the two ambiences alike.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter SnapshotFader = new("SnapshotFader", 0f, 100f, 0f);
			}
		}
		public static class sfxCullWorld
		{
		}
		public static class sfxMute
		{
		}
		public static class bgmMute
		{
		}
		public static class MuteAll
		{
		}
		public static class bgm_Ducking
		{
		}
		public static class sfx_Map_Orchid
		{
		}
		public static class Footsteps
		{
			public static class Parameters
			{
				/// <summary>
				/// Surfaces are separate 0 to 1 amounts instead of one selector, so several can be
				/// above zero together. The declared defaults already mix three: Dirt 0.355, Leafy
				/// 0.16 and Short Grass 1.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Dirt = new("Dirt", 0f, 1f, 0.355f);
				public static readonly global::Tech.FMOD.FMODEventParameter Concrete = new("Concrete", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Metal = new("Metal", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Carpet = new("Carpet", 0f, 1f, 0f);
				/// <summary>
				/// The string keeps the space that a C# identifier cannot hold, so the field name
				/// is no substitute for it when looking the parameter up by name.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Long_grass = new("Long grass", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Water = new("Water", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Leafy = new("Leafy", 0f, 1f, 0.16f);
				/// <summary>
				/// The only surface whose default is the full 1; changing to another surface
				/// therefore means lowering this one as well as raising the other.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Short_Grass = new("Short Grass", 0f, 1f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter Wood = new("Wood", 0f, 1f, 0f);
				/// <summary>
				/// Not a surface amount, although it shares their 0 to 1 range; code that loops
				/// over surfaces to reset them should leave it out.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Speed = new("Speed", 0f, 1f, 0.675f);
			}
		}
		public static class sfx_Map_MushroomField
		{
		}
		public static class sfx_Map_FormalGarden
		{
		}
		public static class sfx_Map_MusicHall
		{
		}
		public static class sfx_Map_Fishing
		{
		}
		public static class sfx_Map_RobotArea
		{
		}
		public static class sfx_Map_FarmArea
		{
		}
		public static class sfx_Map_Bedroom
		{
		}
		public static class sfx_Map_Kitchen
		{
		}
		public static class sfx_Map_MainQuad
		{
		}
		public static class sfx_Map_Fireworks
		{
		}
		public static class voProgrammerSound
		{
		}
	}
}
