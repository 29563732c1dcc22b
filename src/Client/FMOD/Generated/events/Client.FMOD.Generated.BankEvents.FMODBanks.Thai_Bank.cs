///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Thai_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the sound events of the Thai bank, one nested static class per event. Most names
	/// consist of a group prefix, a number and a suffix, and are declared in no numeric order, so
	/// an entry has to be found by name and not by position. Only the MindfulBreathing events hold
	/// a Parameters class, and each of those describes the same two inputs, Gender and
	/// language_Selection, with the same ranges. The remaining classes are empty identifiers. There
	/// is no behaviour and no state that changes after type initialisation.
	/// </summary>
	public static class Thai_Bank
	{
		public static class Firework_2S_C_AD
		{
		}
		/// <summary>
		/// The General_GW numbers run from 1 to 48 without a gap, though scattered through the
		/// class. In the AC group the last number is the first minus 38: 40 gives 2 here, and 48
		/// gives 10.
		/// </summary>
		public static class General_GW_40GF_AC_2
		{
		}
		public static class Robot_7LRS_F
		{
		}
		public static class Monster_3LRW_AI
		{
		}
		public static class Robot_4LRS_AI
		{
		}
		/// <summary>
		/// GM_Effortless is numbered 1 to 8 and GM_Effort 1 to 9, so GM_Effort_9 has no Effortless
		/// counterpart.
		/// </summary>
		public static class GM_Effortless_4
		{
		}
		public static class Firework_6S_C_AI
		{
		}
		public static class General_GW_24GF_GAC
		{
		}
		public static class Monster_10LUW_AD
		{
		}
		public static class Monster_13PS_AD
		{
		}
		public static class Mushroom_4LUW_TP
		{
		}
		/// <summary>
		/// In the BC group the last number is the first minus 33: 34 gives 1, and 38 gives 5 here.
		/// The AC group carries on from 39.
		/// </summary>
		public static class General_GW_38GF_BC_5
		{
		}
		/// <summary>
		/// The _RS ending sets this apart from General_GW_16GF_GAM; the number differs too, so
		/// neither name can be formed from the other by adding the ending alone.
		/// </summary>
		public static class General_GW_30GF_GAM_RS
		{
		}
		public static class ArtClass_2LUS_AI
		{
		}
		public static class GM_Effort_1
		{
		}
		public static class Mushroom_2LUW_AD
		{
		}
		public static class ArtClass_1LUS_MI
		{
		}
		public static class General_GW_10GF_GSB
		{
		}
		public static class Mushroom_9LUW_AI
		{
		}
		/// <summary>
		/// One underscore before end, whereas MindfulBreathing__end has two. Both are valid types
		/// with identical parameter fields, so choosing the wrong one compiles without complaint.
		/// </summary>
		public static class MindfulBreathing_end
		{
			public static class Parameters
			{
				/// <summary>
				/// The span is 0 to 1 with a third value of 0. Which end stands for what is not
				/// recorded here, so callers need that mapping from elsewhere.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				/// <summary>
				/// Begins with a lower-case l, unlike Gender, and the string repeats that casing. A
				/// span of 0 to 11 covers twelve whole numbers, counting 0.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class Monster_14PS_AI
		{
		}
		public static class GM_Effortless_6
		{
		}
		public static class GM_Effortless_7
		{
		}
		public static class General_GW_6GF_G
		{
		}
		public static class Firework_5S_C_AI
		{
		}
		public static class General_GW_29GF_GAO_RS
		{
		}
		public static class General_GW_14GF_GSR
		{
		}
		/// <summary>
		/// Two underscores precede start, as in the breathing, in_and_out and second end events,
		/// while instruction and the first end event have one.
		/// </summary>
		public static class MindfulBreathing__start
		{
			public static class Parameters
			{
				/// <summary>
				/// This Gender is a separate object from the one under MindfulBreathing_end; a
				/// range change has to be made in all six MindfulBreathing events to keep them
				/// alike.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class Song_4S_AI
		{
		}
		public static class Fishing_4LUW_TP
		{
		}
		public static class GM_Effort_3
		{
		}
		public static class GM_Effort_7
		{
		}
		public static class General_GW_1GF_LV
		{
		}
		public static class Mushroom_7LUW_AI
		{
		}
		public static class Fishing_5LUW_WI
		{
		}
		public static class General_GW_44GF_AC_6
		{
		}
		public static class General_GW_13GF_GSM
		{
		}
		public static class General_GW_15GF_GAR
		{
		}
		public static class General_GW_19GF_GASA
		{
		}
		public static class General_GW_36GF_BC_3
		{
		}
		public static class Robot_2LRS_AD
		{
		}
		public static class GM_Effortless_5
		{
		}
		public static class Robot_5LRS_TP
		{
		}
		public static class Mushroom_8LUW_AI
		{
		}
		public static class Firework_3S_C_AD
		{
		}
		public static class Monster_4LRW_TP
		{
		}
		public static class Monster_12PS_MI
		{
		}
		public static class GM_Effortless_3
		{
		}
		public static class General_GW_3GF_TR
		{
		}
		public static class General_GW_37GF_BC_4
		{
		}
		public static class General_GW_31GF_GAR_RS
		{
		}
		public static class ArtClass_9LUS_AD
		{
		}
		public static class Mushroom_10LUW_AI
		{
		}
		public static class Monster_11LUW_AI
		{
		}
		public static class Robot_6LRS_FT
		{
		}
		public static class ArtClass_3LUS_AD
		{
		}
		public static class General_GW_22GF_GAMM
		{
		}
		public static class Mushroom_5LUW_AD
		{
		}
		public static class Monster_1LRW_MI
		{
		}
		public static class General_GW_28GF_GASA_RS
		{
		}
		public static class GM_Effort_2
		{
		}
		/// <summary>
		/// Numbers 11 and 12 of the Mushroom group carry LMWW where the lower numbers carry LUW, so
		/// the middle part cannot be assumed when a name is built from its number.
		/// </summary>
		public static class Mushroom_12LMWW_F
		{
		}
		public static class General_GW_2GF_TR
		{
		}
		public static class Fishing_3LUW_AI
		{
		}
		public static class Fishing_6LMWW_AD
		{
		}
		public static class General_GW_41GF_AC_3
		{
		}
		public static class ArtClass_5LUS_AD
		{
		}
		public static class GM_Effort_9
		{
		}
		public static class Mushroom_1LUW_MI
		{
		}
		public static class GM_Effort_6
		{
		}
		public static class GM_Effort_8
		{
		}
		public static class Fishing_1LUW_MI
		{
		}
		public static class General_GW_45GF_AC_7
		{
		}
		public static class Firework_9S_C_F
		{
		}
		public static class GM_Effortless_8
		{
		}
		public static class General_GW_35GF_BC_2
		{
		}
		public static class MindfulBreathing__in_and_out
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				/// <summary>
				/// Declared after Gender, as in the other MindfulBreathing events, but nothing
				/// depends on the order because neither initialiser reads the other field.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class General_GW_12GF_GSS
		{
		}
		public static class General_GW_27GF_GNOM
		{
		}
		/// <summary>
		/// Ends in TP2, while ArtClass_6LUS_TP ends in plain TP; a search for the shorter ending
		/// also matches this class.
		/// </summary>
		public static class ArtClass_8LUS_TP2
		{
		}
		public static class Song_2S_AI
		{
		}
		/// <summary>
		/// Numbers 20, 21 and 23 all end in GAS, and 22 ends in GAMM, so the suffix does not
		/// identify an entry without its number.
		/// </summary>
		public static class General_GW_20GF_GAS
		{
		}
		public static class General_GW_4GF_G
		{
		}
		public static class ArtClass_6LUS_TP
		{
		}
		public static class General_GW_46GF_AC_8
		{
		}
		public static class General_GW_33GF_GAB_RS
		{
		}
		public static class General_GW_18GF_GAB
		{
		}
		public static class Monster_6V_MI
		{
		}
		public static class Fishing_2LUW_AD
		{
		}
		public static class Monster_7V_AD
		{
		}
		public static class Robot_3LRS_AD
		{
		}
		public static class GM_Effortless_1
		{
		}
		public static class General_GW_16GF_GAM
		{
		}
		/// <summary>
		/// The one ArtClass entry with RUS in place of LUS, so a search for LUS misses it.
		/// </summary>
		public static class ArtClass_10RUS_AI
		{
		}
		public static class General_GW_8GF_GSB
		{
		}
		public static class General_GW_43GF_AC_5
		{
		}
		public static class GM_Effortless_2
		{
		}
		public static class Monster_2LRW_AD
		{
		}
		public static class General_GW_21GF_GAS
		{
		}
		public static class Monster_8V_AI
		{
		}
		public static class General_GW_47GF_AC_9
		{
		}
		public static class Song_1S_MI
		{
		}
		public static class Firework_8S_C_TP
		{
		}
		public static class General_GW_9GF_GSO
		{
		}
		public static class Mushroom_11LMWW_AD
		{
		}
		public static class General_GW_39GF_AC_1
		{
		}
		public static class MindfulBreathing_instruction
		{
			public static class Parameters
			{
				/// <summary>
				/// Reading this field initialises both fields of this Parameters class, but not
				/// those of the other MindfulBreathing events.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class Firework_1S_C_MI
		{
		}
		public static class General_GW_34GF_BC_1
		{
		}
		public static class General_GW_25GF_GAHS
		{
		}
		public static class Mushroom_3LUW_AI
		{
		}
		public static class General_GW_11GF_GSS
		{
		}
		public static class General_GW_7GF_G
		{
		}
		public static class Firework_7S_C_AI
		{
		}
		public static class MindfulBreathing__breathing
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class GM_Effort_5
		{
		}
		public static class General_GW_17GF_GAO
		{
		}
		public static class Robot_1LRS_MI
		{
		}
		public static class Monster_5LRW_FT
		{
		}
		public static class Monster_9LUW_MI
		{
		}
		public static class General_GW_23GF_GAS
		{
		}
		/// <summary>
		/// The two-underscore form; see MindfulBreathing_end for the other. Merging them would
		/// remove a type that callers may name.
		/// </summary>
		public static class MindfulBreathing__end
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class Song_3S_AI
		{
		}
		public static class General_GW_26GF_GNB
		{
		}
		public static class Mushroom_6LUW_F
		{
		}
		public static class General_GW_42GF_AC_4
		{
		}
		public static class ArtClass_7LUS_F
		{
		}
		public static class GM_Effort_4
		{
		}
		public static class ArtClass_4LUS_AI
		{
		}
		public static class Firework_4S_C_AD
		{
		}
		public static class General_GW_5GF_G
		{
		}
		public static class General_GW_32GF_GAS_RS
		{
		}
		public static class General_GW_48GF_AC_10
		{
		}
		/// <summary>
		/// The PowerOfYet events run from 1 to 23 in numeric order, unlike the groups above. The
		/// numbers have no leading zeros, so sorting the names as text would put 10 before 2.
		/// </summary>
		public static class PowerOfYet_1
		{
		}
		public static class PowerOfYet_2
		{
		}
		public static class PowerOfYet_3
		{
		}
		public static class PowerOfYet_4
		{
		}
		public static class PowerOfYet_5
		{
		}
		public static class PowerOfYet_6
		{
		}
		public static class PowerOfYet_7
		{
		}
		public static class PowerOfYet_8
		{
		}
		public static class PowerOfYet_9
		{
		}
		public static class PowerOfYet_10
		{
		}
		public static class PowerOfYet_11
		{
		}
		public static class PowerOfYet_12
		{
		}
		public static class PowerOfYet_13
		{
		}
		public static class PowerOfYet_14
		{
		}
		public static class PowerOfYet_15
		{
		}
		public static class PowerOfYet_16
		{
		}
		public static class PowerOfYet_17
		{
		}
		public static class PowerOfYet_18
		{
		}
		public static class PowerOfYet_19
		{
		}
		public static class PowerOfYet_20
		{
		}
		public static class PowerOfYet_21
		{
		}
		public static class PowerOfYet_22
		{
		}
		public static class PowerOfYet_23
		{
		}
	}
}
