///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Patterns.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.Patterns;

/// <summary>
/// Keys for the two Patterns squares, with the empty one at 0, so an unassigned UI value reads as
/// PatternsEmptySquare.
/// </summary>
public enum UI
{
	PatternsEmptySquare,
	PatternsSquare,
}
