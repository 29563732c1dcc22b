using Client.Dialogue;

namespace Client.Entities.ActivityLauncher;

/// <summary>The looks of an activity's NPC in one of the activity's areas.</summary>
public abstract class ActivityVariant
{
    /// <summary>The asset key of the NPC's outfit texture, or null for the usual outfit.</summary>
    public virtual object? NPCOutfitTexture => null;

    /// <summary>The NPC's greeting before the activity. Not used at present.</summary>
    public virtual DialogueSequence? NPCStartActivityDialogue => null;
}
