///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.CountingSheep_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Its 21 nested classes carry the names of the CountingSheep enum in the same order. They are
	/// types, not values, so they cannot be passed as the event key that FMODEventInstance takes;
	/// use the enum member for that.
	/// </summary>
	public static class CountingSheep_Bank
	{
		/// <summary>
		/// Empty and static, so it can be neither instantiated nor used as a type argument. It has
		/// no Parameters class, and code that refers to one does not compile.
		/// </summary>
		public static class GiraffeReaction
		{
		}
		public static class SelectionSuccess
		{
		}
		public static class LizardReaction
		{
		}
		public static class BearReaction
		{
		}
		public static class SelectionFailure
		{
		}
		public static class DonkeyReaction
		{
		}
		public static class TigerReaction
		{
		}
		public static class DogReaction
		{
		}
		public static class GoatReaction
		{
		}
		public static class Win
		{
		}
		public static class CatReaction
		{
		}
		public static class PigReaction
		{
		}
		public static class SheepReaction
		{
		}
		public static class HippoReaction
		{
		}
		public static class CrocodileReaction
		{
		}
		public static class CowReaction
		{
		}
		public static class DuckReaction
		{
		}
		public static class MonkeyReaction
		{
		}
		public static class ZebraReaction
		{
		}
		public static class HorseReaction
		{
		}
		public static class ElephantReaction
		{
		}
	}
}
