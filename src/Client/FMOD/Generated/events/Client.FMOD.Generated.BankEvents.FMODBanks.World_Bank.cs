///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the events of one sound bank as nested static classes, so that other code refers to
	/// them and their parameters by identifier rather than by loose strings. An event that has
	/// parameters holds a class Parameters, whose read-only fields each describe one of them by
	/// name, lowest value, highest value and starting value. There are no methods and no order of
	/// calls: the runtime creates the descriptors of a Parameters class once, and all callers share
	/// them. The outer class is partial, so that each bank can add its own nested class to it. The
	/// code is generated, so an edit by hand lasts only until the next generation.
	/// </summary>
	public static class World_Bank
	{
		/// <summary>
		/// An empty class means that the event offers no parameter to set. It holds no key or path
		/// either, only the name. Because it is static, it can be neither instantiated nor passed
		/// as a type argument; typeof and nameof still work on it.
		/// </summary>
		public static class bgm_OverworldMap
		{
		}
		public static class bgm_World_Exploration
		{
		}
		public static class CutsceneIntroFlythrough
		{
		}
		public static class MonsterKitchen
		{
		}
		public static class sfx_FireplaceLoop
		{
			/// <summary>
			/// Each event nests its own class of this name, so callers must qualify it with the
			/// event, as in sfx_FireplaceLoop.Parameters. Equal field names in different events
			/// therefore do not collide.
			/// </summary>
			public static class Parameters
			{
				/// <summary>
				/// The arguments are the name, the minimum, the maximum and the starting value:
				/// here 0 to 15, starting at 0. The number at the end of a MeterDistanceMax name
				/// equals the maximum, so a new limit normally brings a new field name, and callers
				/// of the old one stop compiling.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax15 = new("MeterDistanceMax15", 0f, 15f, 0f);
			}
		}
		public static class sfx_Kitchen_microwave
		{
			public static class Parameters
			{
				/// <summary>
				/// This event has two parameters with different ranges, 0 to 3 here and 0 to 2
				/// below, so a value computed for one must be rescaled before it is used for the
				/// other.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
				/// <summary>
				/// The string is the name that FMOD knows, with a space, which a C# identifier
				/// cannot contain; the field has an underscore instead. A lookup by name must use
				/// the string, because nameof would give "Parameter_1".
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Parameter_1 = new("Parameter 1", 0f, 2f, 0f);
			}
		}
		public static class NewCaveAmbience
		{
		}
		public static class shorelineTransmitter
		{
		}
		public static class Night_Ambience_mixdown
		{
		}
		/// <summary>
		/// A separate event from Fountain, with a shorter range: a distance of 10 lies within the 0
		/// to 15 of Fountain, but beyond the 0 to 6 here.
		/// </summary>
		public static class Fountain2
		{
			public static class Parameters
			{
				/// <summary>
				/// The name lacks the "Max" that the similar parameters have, so a search for
				/// "MeterDistanceMax" does not find it.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistance6 = new("MeterDistance6", 0f, 6f, 0f);
			}
		}
		public static class BeeBushes
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax5 = new("MeterDistanceMax5", 0f, 5f, 0f);
			}
		}
		public static class sfx_Windmill
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax15 = new("MeterDistanceMax15", 0f, 15f, 0f);
			}
		}
		public static class FishingIcelake
		{
		}
		public static class RobotAreaAmbience
		{
		}
		public static class submarine
		{
		}
		public static class sfx_Kitchen_Ambience
		{
		}
		public static class Flies
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax5 = new("MeterDistanceMax5", 0f, 5f, 0f);
			}
		}
		/// <summary>
		/// The range here reaches 15, but that of TreeAmbienceReceiver ends at 7. At a distance of
		/// 10, this event is still inside its range while the other is past its end, so one limit
		/// cannot serve both.
		/// </summary>
		public static class TreeAmbienceTransmitter
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax15 = new("MeterDistanceMax15", 0f, 15f, 0f);
			}
		}
		public static class Forest_Woodland_Loop_2a
		{
		}
		public static class GeneralBarnAmbience
		{
		}
		public static class Insidethecave
		{
		}
		/// <summary>
		/// Unlike the pair for tree ambience, this event and TreeRustleReceiver have the same
		/// range, 0 to 15. They still have separate descriptors, so each must be given its own
		/// value.
		/// </summary>
		public static class TreeRustleTransmitter
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax15 = new("MeterDistanceMax15", 0f, 15f, 0f);
			}
		}
		public static class FishingBeach
		{
		}
		public static class slot
		{
		}
		public static class Fountain
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax15 = new("MeterDistanceMax15", 0f, 15f, 0f);
			}
		}
		public static class ship
		{
		}
		public static class BeachGeneralAmbience
		{
			public static class Parameters
			{
				/// <summary>
				/// The name does not contain the limit, unlike the MeterDistanceMax names. If the
				/// maximum of 15 changes, the field name can stay the same and callers still
				/// compile, so a limit that is copied into other code goes out of step unnoticed.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceShoreline = new("DistanceShoreline", 0f, 15f, 0f);
			}
		}
		public static class TreeRustleReceiver
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax15 = new("MeterDistanceMax15", 0f, 15f, 0f);
			}
		}
		public static class BedroomAmbience
		{
		}
		/// <summary>
		/// Has the DistanceShoreline parameter, while shorelineTransmitter has none. Code that
		/// treats the two as a pair can set the distance only here.
		/// </summary>
		public static class shorelineReceiver
		{
			public static class Parameters
			{
				/// <summary>
				/// Has the same name and range as the parameter of BeachGeneralAmbience, but is a
				/// separate object. Changing the range of one does not change the other.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceShoreline = new("DistanceShoreline", 0f, 15f, 0f);
			}
		}
		public static class MonsterLake
		{
		}
		public static class Forest_Jungle_Ambience
		{
		}
		public static class Flowerbed
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax5 = new("MeterDistanceMax5", 0f, 5f, 0f);
			}
		}
		public static class TreeRustleCloseOnly
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax15 = new("MeterDistanceMax15", 0f, 15f, 0f);
			}
		}
		public static class MonsterSky
		{
		}
		public static class Greenhouse
		{
		}
		public static class FishingCave
		{
		}
		/// <summary>
		/// Declared in the same form as the events around it, with a range of 0 to 3; nothing in
		/// its type sets it apart from them.
		/// </summary>
		public static class ReverbTunnelSnapshot
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class Outsidethecave
		{
		}
		/// <summary>
		/// Has no parameters, although Waterfall below has one. Code that sets DistanceWaterfall
		/// cannot be pointed at this event by changing only the class name.
		/// </summary>
		public static class HugeWaterfall
		{
		}
		public static class Waterfall
		{
			public static class Parameters
			{
				/// <summary>
				/// The range of 0 to 20 is the widest of the distance ranges in this bank. Code
				/// that stops updating distances at 15, which is enough for the others, would never
				/// reach the last quarter of this one.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceWaterfall = new("DistanceWaterfall", 0f, 20f, 0f);
			}
		}
		public static class Corn
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax15 = new("MeterDistanceMax15", 0f, 15f, 0f);
			}
		}
		public static class Light_Buzz
		{
			public static class Parameters
			{
				/// <summary>
				/// The limit of 3 is not visible in the name. It equals that of the
				/// MeterDistanceMax3 parameters, but the name that must be sent is a different one.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceLightBuzz = new("DistanceLightBuzz", 0f, 3f, 0f);
			}
		}
		public static class FlythroughWhoosh
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class MonsterGarden
		{
		}
		/// <summary>
		/// The counterpart of TreeAmbienceTransmitter, with less than half of its range: 7 instead
		/// of 15.
		/// </summary>
		public static class TreeAmbienceReceiver
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax7 = new("MeterDistanceMax7", 0f, 7f, 0f);
			}
		}
		public static class GetOutOfBed
		{
		}
		/// <summary>
		/// The events whose names start with sfx_Map_ have no parameters, so choosing the event is
		/// the only choice that a caller has here.
		/// </summary>
		public static class sfx_Map_Orchid
		{
		}
		/// <summary>
		/// The sfx_IW_ events come in pairs, one ending in idle and one in reaction, and each has
		/// its own MeterDistanceMax3 from 0 to 3. The two halves of a pair can stand far apart,
		/// because the list is not sorted. A change to one animal's range has to be checked in both
		/// places.
		/// </summary>
		public static class sfx_IW_chicken_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_Map_MushroomField
		{
		}
		public static class sfx_IW_duck_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_fruit_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class Poof1
		{
		}
		public static class sfx_Map_FormalGarden
		{
		}
		public static class sfx_IW_sheep_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_WorldGlobe
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax5 = new("MeterDistanceMax5", 0f, 5f, 0f);
			}
		}
		public static class sfx_IW_horse_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_Map_MusicHall
		{
		}
		public static class sfx_IW_rat_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class Outfit_Unlock
		{
		}
		public static class sfx_IW_rat_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_fruit_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_pig_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class TeslaCoils
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax5 = new("MeterDistanceMax5", 0f, 5f, 0f);
			}
		}
		public static class sfx_DoorOpen
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_duck_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class MicReady
		{
		}
		public static class sfx_Map_Fishing
		{
		}
		public static class sfx_Map_RobotArea
		{
		}
		public static class WardrobeOpen
		{
		}
		public static class sfx_Map_FarmArea
		{
		}
		/// <summary>
		/// The three numbered items are separate events without parameters, not values of one
		/// parameter. They do not stand in numerical order, so their position here says nothing
		/// about their number.
		/// </summary>
		public static class sfx_Interactive_item1
		{
		}
		public static class BulldogSnoring
		{
		}
		public static class Typing
		{
		}
		public static class sfx_IW_dog_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class BulldogStirring
		{
		}
		public static class sfx_RadarTower
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax5 = new("MeterDistanceMax5", 0f, 5f, 0f);
			}
		}
		public static class sfx_player_footsteps
		{
			public static class Parameters
			{
				/// <summary>
				/// One parameter from 0 to 4 covers the surfaces of this event. The event Footsteps
				/// has a separate parameter from 0 to 1 for each surface instead, so a value such
				/// as 3 is valid here but out of range there.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter SurfaceType = new("SurfaceType", 0f, 4f, 0f);
			}
		}
		public static class sfx_Interactive_item3
		{
		}
		/// <summary>
		/// "Reaction" has a capital letter here, unlike in the other sfx_IW_ names. Identifiers are
		/// case-sensitive, so a name put together from an animal and "_reaction" finds the cat but
		/// not the dog.
		/// </summary>
		public static class sfx_IW_dog_Reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class WardrobeClose
		{
		}
		public static class sfx_IW_cat_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_Map_Bedroom
		{
		}
		public static class sfx_IW_goat_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_bat_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_chicken_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_bee_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_bat_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_Map_Kitchen
		{
		}
		/// <summary>
		/// The capitals differ within the pair: "Popup" here but "PopDown" in the other event.
		/// Neither name can be derived from the other by replacing only "up" with "Down".
		/// </summary>
		public static class MolePopup
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_pig_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_cow_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_IW_cow_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class MolePopDown
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_Interactive_item2
		{
		}
		public static class BulldogChopping
		{
		}
		public static class sparklePuff
		{
		}
		public static class BulldogChopping2
		{
		}
		public static class sfx_IW_sheep_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_DoorClosed
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class Poof2
		{
		}
		public static class sfx_IW_cat_reaction
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_RobotFootsteps
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_Area_Transition
		{
			public static class Parameters
			{
				/// <summary>
				/// Ranges from 0 to 1 and starts at 0, so an instance whose parameter is left alone
				/// stays at the lower end.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter TransitionState = new("TransitionState", 0f, 1f, 0f);
			}
		}
		public static class sfx_IW_bee_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_Map_MainQuad
		{
		}
		public static class TypingEnd
		{
		}
		public static class sfx_IW_horse_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_Map_Fireworks
		{
		}
		public static class sfx_IW_goat_idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		/// <summary>
		/// The surface is part of the event name in this group, so a caller chooses it by choosing
		/// an event and has no parameter to set. The names differ slightly from the parameters of
		/// Footsteps: Grass stands beside "Short Grass", and LongGrass beside "Long grass".
		/// Matching the two sets by text would therefore miss both.
		/// </summary>
		public static class Footsteps_Metal_Emitter
		{
		}
		public static class Footsteps_Dirt_Emitter
		{
		}
		public static class Footsteps_Water_Emitter
		{
		}
		public static class Footsteps_Wood_Emitter
		{
		}
		public static class Footsteps_Leafy_Emitter
		{
		}
		public static class Footsteps_LongGrass_Emitter
		{
		}
		public static class Footsteps_Concrete_Emitter
		{
		}
		public static class Footsteps_Grass_Emitter
		{
		}
		public static class Footsteps_Carpet_Emitter
		{
		}
		public static class sfx_NPC_HackySack
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		/// <summary>
		/// Has the same range as sfx_NPC_Yoyo2, but is an event of its own, so a distance set for
		/// one does not reach the other.
		/// </summary>
		public static class sfx_NPC_Yoyo1
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class NEW_TEST_EVENT
		{
		}
		public static class sfx_NPC_Yoyo2
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_NPC_HackySack_Exit
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_NPC_Talking
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class sfx_NPC_Picnic
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		/// <summary>
		/// Has the same parameters as Footsteps except Metal, with equal ranges and starting values
		/// but in another order. Code shared by both events must go by name, not by position, and
		/// must leave out Metal here.
		/// </summary>
		public static class NPC_Kid_Footsteps
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Carpet = new("Carpet", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Concrete = new("Concrete", 0f, 1f, 0f);
				/// <summary>
				/// Dirt, Leafy and Short Grass do not start at 0. Raising Wood to 1 alone therefore
				/// leaves Short Grass at 1, Dirt at 0.355 and Leafy at 0.16. Code that wants a
				/// single surface must also set these three to 0.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Dirt = new("Dirt", 0f, 1f, 0.355f);
				public static readonly global::Tech.FMOD.FMODEventParameter Leafy = new("Leafy", 0f, 1f, 0.16f);
				/// <summary>
				/// Written with a small g in the string, while "Short Grass" has a capital one.
				/// Copy both exactly as they are when comparing names.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Long_grass = new("Long grass", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Short_Grass = new("Short Grass", 0f, 1f, 1f);
				/// <summary>
				/// The one parameter here that is not a surface. A loop that sets all the surfaces
				/// to 0 must skip it, or it also loses its starting value of 0.675.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Speed = new("Speed", 0f, 1f, 0.675f);
				public static readonly global::Tech.FMOD.FMODEventParameter Water = new("Water", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Wood = new("Wood", 0f, 1f, 0f);
			}
		}
		/// <summary>
		/// The four HelloIntro events differ in name only: each has one parameter from 0 to 3, so
		/// the same distance value fits them all.
		/// </summary>
		public static class vo_SquirrelHelloIntro
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class vo_MoleHelloIntro
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class vo_BulldogHelloIntro
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class vo_OtterHelloIntro
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class Footsteps
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Dirt = new("Dirt", 0f, 1f, 0.355f);
				public static readonly global::Tech.FMOD.FMODEventParameter Concrete = new("Concrete", 0f, 1f, 0f);
				/// <summary>
				/// Only this event has a Metal parameter; NPC_Kid_Footsteps offers no equivalent.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Metal = new("Metal", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Carpet = new("Carpet", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Long_grass = new("Long grass", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Water = new("Water", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Leafy = new("Leafy", 0f, 1f, 0.16f);
				/// <summary>
				/// Starts at its maximum, so an instance with untouched parameters has this surface
				/// at full value, next to Dirt at 0.355 and Leafy at 0.16.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Short_Grass = new("Short Grass", 0f, 1f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter Wood = new("Wood", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Speed = new("Speed", 0f, 1f, 0.675f);
			}
		}
	}
}
