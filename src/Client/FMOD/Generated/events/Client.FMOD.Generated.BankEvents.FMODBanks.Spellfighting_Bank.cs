///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Spellfighting_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the sound events of the Spellfighting bank, one empty static class for each. No event
	/// here declares parameters, so there is nothing to initialise at run time and the type names
	/// are the whole content.
	/// </summary>
	public static class Spellfighting_Bank
	{
		public static class GameWin
		{
		}
		public static class GameStart
		{
		}
		public static class GameLose
		{
		}
		public static class Correct_Answer_Bling_11
		{
		}
		public static class LetterFill
		{
		}
		public static class Toad_Hit_Deflect
		{
		}
		public static class Shield_Hit_Deflect
		{
		}
		public static class WrongLetterJumpBack
		{
		}
		public static class EnemyEscapeWoosh
		{
		}
		public static class PlayerGetHit
		{
		}
		public static class EnemyGetHit
		{
		}
		public static class Gremlin_come
		{
		}
		public static class ToadGetHit
		{
		}
		public static class Gremlin_Hit_Deflect
		{
		}
		public static class Spelling_PreparingWord_Loop
		{
		}
		public static class Spelling_Ball_Throwing
		{
		}
		public static class BonusAttack
		{
		}
		public static class Cockatrice_Hit_Deflect
		{
		}
		/// <summary>
		/// The Monster_defeat classes are declared in the order 2, 3, 4, 1, so position says
		/// nothing about the number.
		/// </summary>
		public static class Monster_defeat_2
		{
		}
		public static class Enemy_Hit_Deflect
		{
		}
		public static class CockatriceGetHit
		{
		}
		public static class ShieldGetHit
		{
		}
		/// <summary>
		/// Spelled without the final e of Cockatrice_Hit_Deflect and CockatriceGetHit, so a search
		/// for the longer word misses this class.
		/// </summary>
		public static class Cockatric_come
		{
		}
		public static class Monster_defeat_3
		{
		}
		public static class TouchLetter_Normal
		{
		}
		public static class Toad_come
		{
		}
		public static class TouchLetter_SweetZone
		{
		}
		public static class Monster_defeat_4
		{
		}
		public static class GremlinGetHit
		{
		}
		public static class Monster_defeat_1
		{
		}
		public static class Matching_Ball_Throwing
		{
		}
		/// <summary>
		/// Storybook_Bank nests a class of the same name; the enclosing bank class keeps the two
		/// apart, so references need the bank qualifier.
		/// </summary>
		public static class voProgrammerSound
		{
		}
	}
}
