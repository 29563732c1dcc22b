namespace GameWorld.Quests.Core;

/// <summary>A variable of a quest. No quest has any yet.</summary>
public sealed class QuestVariable;
