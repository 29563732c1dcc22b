namespace GameWorld.Quests.Core;

/// <summary>Marks the place of quests in the progression. No level asks for one.</summary>
public sealed class QuestManager;
