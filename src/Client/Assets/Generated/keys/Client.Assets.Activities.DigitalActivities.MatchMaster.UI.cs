///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.MatchMaster.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.MatchMaster;

/// <summary>
/// Keys for MatchMaster backgrounds and its blank tile; digits belong to the names, not the values:
/// BgBlue3 is 0, BgGreen2 is 1.
/// </summary>
public enum UI
{
	BgBlue3,
	BgGreen2,
	BgOrange,
	BgPurple,
	TileBlank,
}
