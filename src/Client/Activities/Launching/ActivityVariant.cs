using Client.Dialogue;

namespace Client.Entities.ActivityLauncher;

/// <summary>The base class for what differs between the areas in which an activity can be played.</summary>
public abstract class ActivityVariant
{
    /// <summary>The asset key of the NPC's outfit texture, or null for the usual outfit.</summary>
    public virtual object? NPCOutfitTexture => null;

    /// <summary>The NPC's greeting before the activity. Not used at present.</summary>
    public virtual DialogueSequence? NPCStartActivityDialogue => null;
}
