using Client.Dialogue;
using Client.Physicals;
using Client.Stories;

namespace Client.Screens.Common;

public sealed partial class YesNoPrompt
{
    /// <summary>Whether an NPC has a scripted dialogue, and not only a greeting. The check does not advance its dialogues.</summary>
    public static bool HasActivity(NPC npc) =>
        npc.Actor.GetCustomDialogueIfAny() is { } custom ? custom.StoryThread != null : StoryThread.HasDialogueForActor(npc.ActorName);

    /// <summary>Returns an NPC's own dialogue, its next story or stock dialogue, or a greeting. Not used at present.</summary>
    /// <remarks>Each call that returns a stock dialogue advances their rotation.</remarks>
    public static DialogueSequence GetDialogueSequence(NPC npc) =>
        npc.Actor.GetCustomDialogueIfAny() ?? StoryThread.GetCurrentDialogueForActor(npc.ActorName) ?? NpcResponses.GetRandomSequence(npc.ActorName);
}
