namespace GameWorld.Quests.Core;

/// <summary>A placeholder for quests in the progression. No level requires one.</summary>
public sealed class QuestManager;
