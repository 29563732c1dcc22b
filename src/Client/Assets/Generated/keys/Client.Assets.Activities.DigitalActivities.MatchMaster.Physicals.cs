///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.MatchMaster.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.MatchMaster;

/// <summary>
/// Keys for the MatchMaster objects; sibling activities declare their own Physicals enum, so code
/// using several must qualify the name by namespace.
/// </summary>
public enum Physicals
{
	EmptyDisplayVocabElement,
	MatchMasterReadyScreen,
	SelectableVocabElement,
}
