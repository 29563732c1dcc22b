///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Common_.QuestLog.ActorNames.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.Common_.QuestLog;

/// <summary>
/// Names quest log actors; Stork comes first, at 0, and the people follow alphabetically at 1 to 8.
/// </summary>
public enum ActorNames
{
	Stork,
	Ann,
	Ben,
	Dan,
	Jill,
	Kim,
	Sam,
	Sue,
	Tom,
}
