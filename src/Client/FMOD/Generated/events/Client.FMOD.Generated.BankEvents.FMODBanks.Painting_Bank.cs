///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Painting_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes the events of a painting class's bank: easel and paint sounds, answer feedback,
	/// star counting and spoken lines. Most are empty classes used as names only; the few with
	/// adjustable inputs hold them in a nested Parameters class.
	/// </summary>
	public static class Painting_Bank
	{
		public static class PaintSplatter
		{
		}
		public static class StudentWriting
		{
		}
		public static class RedWordClick
		{
		}
		public static class SplatterPaint
		{
		}
		/// <summary>
		/// The star-counting events run from 1 to 6 but are scattered out of order, and each number
		/// is a separate type. Going from a star count to an event needs an explicit mapping, with
		/// a decision for 0 and for more than 6.
		/// </summary>
		public static class CountingWonStars6
		{
		}
		public static class IncorrectAnswerStorkCheck
		{
		}
		public static class StorkHandsBehindBack
		{
		}
		public static class CollectStar
		{
		}
		public static class EaselShake
		{
		}
		public static class CountingWonStars2
		{
		}
		public static class Correct_Answer_Bling_11
		{
		}
		/// <summary>
		/// The stork's tick and cross are separate from UI_Tick and UI_Cross.
		/// </summary>
		public static class UI_Tick_Stork
		{
		}
		public static class CountingWonStars5
		{
		}
		public static class StorkCheckWork
		{
		}
		public static class IncorrectAnswer
		{
		}
		public static class CameraZoom
		{
		}
		public static class EaselSetUp
		{
		}
		public static class UI_Cross
		{
		}
		public static class ButtonClick
		{
		}
		public static class UI_Cross_Stork
		{
		}
		public static class CountingWonStars1
		{
		}
		public static class KidsLaughingPaintThrow
		{
			public static class Parameters
			{
				/// <summary>
				/// The only event in this bank with a distance input, limited to 0 to 3.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class CountingWonStars3
		{
		}
		public static class EaselShrink
		{
		}
		public static class EaselDisappear
		{
		}
		public static class SelectEasel
		{
		}
		public static class CountingWonStars4
		{
		}
		public static class ArtBoxOpen
		{
		}
		public static class UI_Tick
		{
		}
		public static class StorkClapping
		{
		}
		public static class ArtClass_Corra_Answer
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				/// <summary>
				/// KidCorrect and PlayerCorrect are independent 0 to 1 values, giving four on/off
				/// combinations; both default to 0, so an unset result reads the same as two wrong
				/// answers.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter KidCorrect = new("KidCorrect", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter PlayerCorrect = new("PlayerCorrect", 0f, 1f, 0f);
			}
		}
		public static class ArtClass_Corra_Question
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				/// <summary>
				/// The question takes Mode where the answer takes the two correctness values; only
				/// Gender is common to both.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Mode = new("Mode", 0f, 1f, 0f);
			}
		}
		public static class voProgrammerSound
		{
		}
	}
}
