namespace GameWorld.Quests.Core;

/// <summary>A placeholder for quests in the progression. No level requires a quest.</summary>
public sealed class QuestManager;
