///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Student_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the sound events of the Student bank, one nested static class per event. Most are
	/// empty and act purely as identifiers. The others hold a Parameters class, whose fields pair
	/// an FMOD parameter name with three floats that fit minimum, maximum and default. Several
	/// parameters, such as NoTimeline, SnowboardSpeed and SnowboardTurning, recur under more than
	/// one event, each time as a separate object. The copies share no definition, so their ranges
	/// agree only as long as each one is kept the same.
	/// </summary>
	public static class Student_Bank
	{
		public static class rodthrow
		{
			public static class Parameters
			{
				/// <summary>
				/// The upper bound is 4 and the lower bound 0; if whole numbers are used as
				/// choices, that leaves five values, 0 to 4.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter FishingGameVariations = new("FishingGameVariations", 0f, 4f, 0f);
			}
		}
		public static class TreeRustle
		{
		}
		public static class Hats_Panda
		{
		}
		public static class Hats_Alien
		{
		}
		public static class Hats_Bee
		{
		}
		public static class Slide
		{
		}
		public static class Hats_Misc
		{
		}
		public static class GuitarSweep
		{
		}
		public static class Hats_Pirate
		{
		}
		public static class Hats_Cat
		{
		}
		public static class Hats_Helmet
		{
		}
		public static class TypingTerminal
		{
			public static class Parameters
			{
				/// <summary>
				/// Spans 0 to 1 with a third value of 0. The type is still float, so nothing here
				/// limits it to the two end values.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter NoTimeline = new("NoTimeline", 0f, 1f, 0f);
			}
		}
		public static class Photobooth
		{
		}
		public static class Spell
		{
		}
		public static class Hats_Chef
		{
		}
		public static class Hats_Monkey
		{
		}
		public static class Hats_Woman
		{
		}
		public static class Hats_Helicopter
		{
		}
		public static class Action_Coinflip
		{
		}
		public static class Holotube
		{
		}
		public static class VO
		{
			public static class Parameters
			{
				/// <summary>
				/// Ranges differ between the Kid parameters: 13 is the top here, but 20 for SFX and
				/// 5 for Mumble, so a value picked for one event cannot be reused blindly for
				/// another.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter KidVOVariations = new("KidVOVariations", 0f, 13f, 0f);
			}
		}
		public static class Scifi
		{
		}
		public static class CostumeCelebrate
		{
		}
		public static class Hats_Doctor
		{
		}
		public static class SlotCarEngine
		{
			public static class Parameters
			{
				/// <summary>
				/// Same name and numbers as under TypingTerminal and Foley; changing this copy
				/// leaves those two as they are.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter NoTimeline = new("NoTimeline", 0f, 1f, 0f);
			}
		}
		public static class Fail
		{
		}
		public static class Hats_Cowboy
		{
		}
		public static class Hats_Donkey
		{
		}
		public static class Brass
		{
		}
		public static class SFX
		{
			public static class Parameters
			{
				/// <summary>
				/// Has the same 0 to 20 span as KidFoleyVariations but a different name string, so
				/// the two are not interchangeable.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter KidSFXVariations = new("KidSFXVariations", 0f, 20f, 0f);
			}
		}
		public static class Hats_Rat
		{
		}
		public static class Enter_Area
		{
		}
		public static class Hats_Bear
		{
		}
		public static class Hats_Tiger
		{
		}
		public static class Hats_Fish
		{
		}
		public static class ClothingMovement
		{
			public static class Parameters
			{
				/// <summary>
				/// Singular Variation, without the Kid prefix that the neighbouring parameters
				/// carry; the field name and the string agree on this spelling.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter ClothingVariation = new("ClothingVariation", 0f, 4f, 0f);
			}
		}
		public static class Mumble
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter KidMumbleVariations = new("KidMumbleVariations", 0f, 5f, 0f);
			}
		}
		public static class Hats_Crocodile
		{
		}
		public static class Hats_Elf
		{
		}
		public static class SandCastle
		{
		}
		public static class Hats_Goat
		{
		}
		public static class Hats_Spider
		{
		}
		public static class Dust
		{
		}
		public static class Hats_Dog
		{
		}
		public static class Spintop
		{
		}
		public static class Hurry
		{
		}
		public static class Clap
		{
			public static class Parameters
			{
				/// <summary>
				/// Ends in Variation, where KidCheerVariations and KidMumbleVariations end in
				/// Variations. The string has to keep the exact form, since the compiler does not
				/// compare it with anything.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter KidClapVariation = new("KidClapVariation", 0f, 4f, 0f);
			}
		}
		public static class Watering
		{
		}
		public static class Clank
		{
		}
		public static class Hats_Straw
		{
		}
		public static class Sailing
		{
		}
		public static class Hats_Pig
		{
		}
		public static class FruitReaction
		{
		}
		public static class Hats_Giraffe
		{
		}
		public static class Hats_Hippo
		{
		}
		public static class DoorSqueak
		{
		}
		public static class Hats_Rabbit
		{
		}
		public static class IronSqueak
		{
		}
		public static class Cheer
		{
			public static class Parameters
			{
				/// <summary>
				/// The smallest span of the Kid parameters, 0 to 1: a value of 2 is inside the
				/// range for Clap but outside it here.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter KidCheerVariations = new("KidCheerVariations", 0f, 1f, 0f);
			}
		}
		public static class Basketballing
		{
		}
		public static class PetPat
		{
		}
		public static class Hats_Flower
		{
		}
		public static class Build
		{
		}
		public static class Hats_Cow
		{
		}
		public static class LampOff
		{
		}
		public static class Hats_Toad
		{
		}
		public static class Hats_Blob
		{
		}
		public static class Burn
		{
		}
		public static class PickingFruit
		{
		}
		public static class Hats_Cockatrice
		{
		}
		public static class Impact
		{
			public static class Parameters
			{
				/// <summary>
				/// The top value is 12, one less than the 13 of KidVOVariations, so 13 is in range
				/// there and out of range here.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter KidImpactVariations = new("KidImpactVariations", 0f, 12f, 0f);
			}
		}
		/// <summary>
		/// Differs from the separate VO event by more than case, and has no Parameters class, so
		/// VO.Parameters has no counterpart here.
		/// </summary>
		public static class VOmit
		{
		}
		public static class LampOn
		{
		}
		public static class Cello
		{
		}
		public static class Hats_Baby
		{
		}
		public static class Hats_Bird
		{
		}
		public static class Hats_Fruit
		{
		}
		public static class UFO
		{
		}
		public static class Hats_Gremlin
		{
		}
		public static class Hats_Teddy
		{
		}
		public static class Foley
		{
			public static class Parameters
			{
				/// <summary>
				/// Static field initialisers run in textual order, so this object is built before
				/// NoTimeline; neither reads the other, so swapping them would be harmless.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter KidFoleyVariations = new("KidFoleyVariations", 0f, 20f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter NoTimeline = new("NoTimeline", 0f, 1f, 0f);
			}
		}
		public static class Hats_Bat
		{
		}
		public static class Hats_Jellyfish
		{
		}
		public static class Poof
		{
		}
		public static class Hats_Sheep
		{
		}
		public static class Hats_Frog
		{
		}
		public static class Hats_Robot
		{
		}
		public static class GetOutOfBed
		{
		}
		public static class Hats_Horse
		{
		}
		public static class Hats_Snake
		{
		}
		public static class Clawmachine
		{
		}
		public static class Hats_Monster
		{
		}
		public static class GetUp
		{
		}
		public static class Swish
		{
		}
		public static class Hats_Duck
		{
		}
		public static class Bounce
		{
		}
		public static class Hats_Chicken
		{
		}
		public static class BasketballDunk
		{
		}
		public static class Hats_Elephant
		{
		}
		public static class Kennel
		{
		}
		public static class Hats_Top
		{
		}
		public static class SnowboardCrash
		{
		}
		public static class ItemPickup
		{
		}
		public static class Touch
		{
		}
		public static class Swim
		{
			public static class Parameters
			{
				/// <summary>
				/// The 7 in the name matches the upper bound, as the 3 in MeterDistanceMax3 matches
				/// its own. A new bound would leave the name and the number disagreeing.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax7 = new("MeterDistanceMax7", 0f, 7f, 0f);
			}
		}
		public static class SnowboardIdle
		{
			public static class Parameters
			{
				/// <summary>
				/// Spans 0 to 11, and is declared again with the same numbers under SnowboardObject
				/// and SnowboardIdleFast.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter SnowboardSpeed = new("SnowboardSpeed", 0f, 11f, 0f);
			}
		}
		/// <summary>
		/// The one event in this bank with three inputs; it combines the speed and turning inputs
		/// that the SnowboardIdle events take singly.
		/// </summary>
		public static class SnowboardObject
		{
			public static class Parameters
			{
				/// <summary>
				/// Declared under this event alone, unlike the two fields below it, so there is no
				/// other copy to keep in step.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter SnowboardOnGround = new("SnowboardOnGround", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter SnowboardSpeed = new("SnowboardSpeed", 0f, 11f, 0f);
				/// <summary>
				/// Its span is 0 to 1 while speed runs to 11, so the two inputs are on different
				/// scales and a raw speed cannot stand in for turning.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter SnowboardTurning = new("SnowboardTurning", 0f, 1f, 0f);
			}
		}
		public static class ItemPutDown
		{
		}
		public static class ClimbExit
		{
		}
		public static class IceskateEnter
		{
		}
		public static class TrampolineExit
		{
		}
		public static class SnowboardIdleFastLR
		{
			public static class Parameters
			{
				/// <summary>
				/// The LR events declare turning but not speed, whereas SnowboardIdle and
				/// SnowboardIdleFast declare speed but not turning. Code that switches between the
				/// two kinds has to switch the parameter as well.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter SnowboardTurning = new("SnowboardTurning", 0f, 1f, 0f);
			}
		}
		public static class Iceskate
		{
		}
		public static class ZiplineExit
		{
		}
		public static class WaterSplash
		{
		}
		public static class TrampolineBounce
		{
		}
		public static class ClimbEnter
		{
		}
		public static class JumpGap
		{
		}
		public static class SnowboardIdleLR
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter SnowboardTurning = new("SnowboardTurning", 0f, 1f, 0f);
			}
		}
		public static class SwimEnterExit
		{
		}
		public static class ItemThrow
		{
		}
		public static class SnowboardSpin
		{
		}
		public static class ZiplineEnter
		{
		}
		public static class JumpRun
		{
		}
		public static class Down
		{
		}
		public static class SnowboardIdleFast
		{
			public static class Parameters
			{
				/// <summary>
				/// Uses the same 0 to 11 span as SnowboardIdle, so one speed value fits the range
				/// of both events.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter SnowboardSpeed = new("SnowboardSpeed", 0f, 11f, 0f);
			}
		}
		public static class ZiplineLoop
		{
		}
		public static class TrampolineEnter
		{
		}
		public static class IceskateExit
		{
		}
	}
}
