///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.World.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.World.bgm
{
	/// <summary>
	/// Inside this bank World names the bank, this enum, a namespace below sfx and another enum
	/// below vo, so references usually need more than the last part.
	/// </summary>
	public enum World
	{
		bgm_OverworldMap,
		bgm_World_Exploration,
		CutsceneIntroFlythrough,
	}
}

namespace Client.FMOD.Banks.World.sfx
{
	/// <summary>
	/// Values run from MonsterKitchen = 0 to TreeAmbienceReceiver = 42. Names ending in Transmitter
	/// have a Receiver counterpart, but at no fixed distance: shoreline is 4 and 26, TreeAmbience
	/// 14 and 42, TreeRustle 18 and 24. Pair them by name.
	/// </summary>
	public enum Ambience
	{
		MonsterKitchen,
		sfx_FireplaceLoop,
		sfx_Kitchen_microwave,
		NewCaveAmbience,
		shorelineTransmitter,
		Night_Ambience_mixdown,
		Fountain2,
		BeeBushes,
		sfx_Windmill,
		FishingIcelake,
		RobotAreaAmbience,
		submarine,
		sfx_Kitchen_Ambience,
		Flies,
		TreeAmbienceTransmitter,
		Forest_Woodland_Loop_2a,
		GeneralBarnAmbience,
		Insidethecave,
		TreeRustleTransmitter,
		FishingBeach,
		slot,
		Fountain,
		ship,
		BeachGeneralAmbience,
		TreeRustleReceiver,
		BedroomAmbience,
		shorelineReceiver,
		MonsterLake,
		Forest_Jungle_Ambience,
		Flowerbed,
		TreeRustleCloseOnly,
		MonsterSky,
		Greenhouse,
		FishingCave,
		ReverbTunnelSnapshot,
		Outsidethecave,
		HugeWaterfall,
		Waterfall,
		Corn,
		Light_Buzz,
		FlythroughWhoosh,
		MonsterGarden,
		TreeAmbienceReceiver,
	}
}

namespace Client.FMOD.Banks.World.sfx.Character
{
	public enum Student
	{
		GetOutOfBed,
	}
}

namespace Client.FMOD.Banks.World.sfx.World
{
	/// <summary>
	/// Idle and reaction members are not adjacent: sfx_IW_duck_idle is 3 and sfx_IW_duck_reaction
	/// is 18.
	/// </summary>
	public enum _Misc_
	{
		sfx_Map_Orchid,
		sfx_IW_chicken_reaction,
		sfx_Map_MushroomField,
		sfx_IW_duck_idle,
		sfx_IW_fruit_reaction,
		Poof1,
		sfx_Map_FormalGarden,
		sfx_IW_sheep_reaction,
		sfx_WorldGlobe,
		sfx_IW_horse_reaction,
		sfx_Map_MusicHall,
		sfx_IW_rat_reaction,
		Outfit_Unlock,
		sfx_IW_rat_idle,
		sfx_IW_fruit_idle,
		sfx_IW_pig_reaction,
		TeslaCoils,
		sfx_DoorOpen,
		sfx_IW_duck_reaction,
		MicReady,
		sfx_Map_Fishing,
		sfx_Map_RobotArea,
		WardrobeOpen,
		sfx_Map_FarmArea,
		sfx_Interactive_item1,
		BulldogSnoring,
		Typing,
		sfx_IW_dog_idle,
		BulldogStirring,
		sfx_RadarTower,
		sfx_player_footsteps,
		sfx_Interactive_item3,
		/// <summary>
		/// The capital R is unique among the reaction names, so a name composed as "sfx_IW_" +
		/// animal + "_reaction" would not parse for the dog unless case is ignored.
		/// </summary>
		sfx_IW_dog_Reaction,
		WardrobeClose,
		sfx_IW_cat_idle,
		sfx_Map_Bedroom,
		sfx_IW_goat_reaction,
		sfx_IW_bat_reaction,
		sfx_IW_chicken_idle,
		sfx_IW_bee_reaction,
		sfx_IW_bat_idle,
		sfx_Map_Kitchen,
		MolePopup,
		sfx_IW_pig_idle,
		sfx_IW_cow_reaction,
		sfx_IW_cow_idle,
		MolePopDown,
		/// <summary>
		/// Value 47, while item1 is 24 and item3 is 31, so the item number cannot serve as an
		/// offset.
		/// </summary>
		sfx_Interactive_item2,
		BulldogChopping,
		sparklePuff,
		BulldogChopping2,
		sfx_IW_sheep_idle,
		sfx_DoorClosed,
		Poof2,
		sfx_IW_cat_reaction,
		sfx_RobotFootsteps,
		sfx_Area_Transition,
		sfx_IW_bee_idle,
		sfx_Map_MainQuad,
		TypingEnd,
		sfx_IW_horse_idle,
		sfx_Map_Fireworks,
		sfx_IW_goat_idle,
	}
}

namespace Client.FMOD.Banks.World.sfx.World
{
	/// <summary>
	/// Matches the FootstepEffectors enum name for name and number for number, but the type, and so
	/// the boxed key, belongs to this bank.
	/// </summary>
	public enum Footsteps
	{
		Footsteps_Metal_Emitter,
		Footsteps_Dirt_Emitter,
		Footsteps_Water_Emitter,
		Footsteps_Wood_Emitter,
		Footsteps_Leafy_Emitter,
		Footsteps_LongGrass_Emitter,
		Footsteps_Concrete_Emitter,
		Footsteps_Grass_Emitter,
		Footsteps_Carpet_Emitter,
	}
}

namespace Client.FMOD.Banks.World.sfx.World
{
	/// <summary>
	/// Runs from sfx_NPC_HackySack = 0 to NPC_Kid_Footsteps = 7.
	/// </summary>
	public enum NPC
	{
		sfx_NPC_HackySack,
		sfx_NPC_Yoyo1,
		NEW_TEST_EVENT,
		sfx_NPC_Yoyo2,
		sfx_NPC_HackySack_Exit,
		sfx_NPC_Talking,
		sfx_NPC_Picnic,
		NPC_Kid_Footsteps,
	}
}

namespace Client.FMOD.Banks.World.vo
{
	/// <summary>
	/// Compiles beside the bgm enum World only because the namespaces differ.
	/// </summary>
	public enum World
	{
		vo_SquirrelHelloIntro,
		vo_MoleHelloIntro,
		vo_BulldogHelloIntro,
		vo_OtterHelloIntro,
	}
}

