///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LetterMatch.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.LetterMatch;

/// <summary>
/// Holds the single LetterMatch prefab-style key, whose value 0 is also what an unassigned
/// Physicals field contains.
/// </summary>
public enum Physicals
{
	LetterMatchReadyScreen,
}
