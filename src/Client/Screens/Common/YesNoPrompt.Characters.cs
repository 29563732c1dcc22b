using Client.Dialogue;
using Client.Physicals;
using Client.Stories;

namespace Client.Screens.Common;

public sealed partial class YesNoPrompt
{
    /// <summary>Whether an animal has more to say than a greeting made on the spot. Asking leaves its small talk where it is.</summary>
    public static bool HasActivity(NPC npc) =>
        npc.Actor.GetCustomDialogueIfAny() is { } custom ? custom.StoryThread != null : StoryThread.HasDialogueForActor(npc.ActorName);

    public static DialogueSequence GetDialogueSequence(NPC npc) =>
        npc.Actor.GetCustomDialogueIfAny() ?? StoryThread.GetCurrentDialogueForActor(npc.ActorName) ?? NpcResponses.GetRandomSequence(npc.ActorName);
}
