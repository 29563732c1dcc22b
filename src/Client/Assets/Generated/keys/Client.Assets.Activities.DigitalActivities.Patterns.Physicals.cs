///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Patterns.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.Patterns;

public enum Physicals
{
	ReadyScreenPatterns,
	VocabTile,
}
