///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Patterns.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.Patterns;

/// <summary>
/// Keys for the Patterns ready screen and vocabulary tile; the ready screen comes first and is
/// therefore the default value.
/// </summary>
public enum Physicals
{
	ReadyScreenPatterns,
	VocabTile,
}
