using Client.Dialogue;

namespace Client.Entities.ActivityLauncher;

/// <summary>How the character of an activity looks and greets in one of its places.</summary>
public abstract class ActivityVariant
{
    /// <summary>An asset key, or null for the character's own looks.</summary>
    public virtual object? NPCOutfitTexture => null;

    public virtual DialogueSequence? NPCStartActivityDialogue => null;
}
