///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.MatchMaster.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.MatchMaster;

public enum Physicals
{
	EmptyDisplayVocabElement,
	MatchMasterReadyScreen,
	SelectableVocabElement,
}
