///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Question_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes one question-and-answer event, with its inputs in Parameters and its named points
	/// in Markers.
	/// </summary>
	public static class Question_Bank
	{
		public static class Question
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter IsOver = new("IsOver", 0f, 1f, 0f);
				/// <summary>
				/// Shares its name with the enclosing event class; inside Parameters the plain name
				/// means this field. Both Question and Answer start at 1, so a zero-based index
				/// needs 1 added.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Question = new("Question", 1f, 80f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter Answer = new("Answer", 1f, 80f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter ChosenBool = new("ChosenBool", 0f, 1f, 0f);
			}
			public enum Markers
			{
				Marker_Interaction,
				Marker_Intro,
				Marker_Outro,
				Marker_RunThrough,
			}
		}
	}
}
