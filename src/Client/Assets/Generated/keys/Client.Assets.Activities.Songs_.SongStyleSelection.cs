///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.SongStyleSelection.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_;

/// <summary>
/// Lists the selectable song styles, with the song family as a name prefix and the topic after it.
/// Families sit in contiguous runs: Hello is 0 to 6, Numbers 7 to 13, Oldmac 14 to 17, Question 18
/// to 22 and Yesno 23 to 26.
/// </summary>
public enum SongStyleSelection
{
	HelloBasicDescriptions,
	HelloHowAreYou,
	HelloHowOldAreYou,
	HelloInstructions,
	HelloIntroToPresentContinuous,
	HelloIntroductions,
	HelloSongs,
	NumbersColours,
	NumbersNumbers16,
	NumbersPlurals,
	NumbersSongs,
	NumbersThings1,
	NumbersThings2,
	NumbersVehicles,
	OldmacAnimals1,
	OldmacAnimals2,
	OldmacAnimals3,
	OldmacSongs,
	QuestionFamily,
	QuestionPeople,
	QuestionSongs,
	QuestionTheseAndThose,
	QuestionToys,
	YesnoIntroToNegatives,
	YesnoLetsCreate,
	YesnoSongs,
	YesnoYesnoWithAdj,
}
