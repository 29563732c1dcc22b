using Client.Dialogue;
using Client.Physicals;
using Client.Stories;

namespace Client.Screens.Common;

public sealed partial class YesNoPrompt
{
    /// <summary>Whether an NPC has a scripted dialogue, and not only a random greeting. The check does not advance its dialogues.</summary>
    public static bool HasActivity(NPC npc) =>
        npc.Actor.GetCustomDialogueIfAny() is { } custom ? custom.StoryThread != null : StoryThread.HasDialogueForActor(npc.ActorName);

    /// <summary>Returns the dialogue that an NPC starts next: its own, that of the current story, or a random greeting. Not used at present.</summary>
    public static DialogueSequence GetDialogueSequence(NPC npc) =>
        npc.Actor.GetCustomDialogueIfAny() ?? StoryThread.GetCurrentDialogueForActor(npc.ActorName) ?? NpcResponses.GetRandomSequence(npc.ActorName);
}
