namespace GameWorld.Quests.Core;

/// <summary>A variable of a quest. Not used at present.</summary>
public sealed class QuestVariable;
