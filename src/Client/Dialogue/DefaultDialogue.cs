using System.Collections.Generic;
using Client.Stories;

namespace Client.Dialogue;

/// <summary>The fallback text for an NPC that has no dialogue of its own. Not used at present.</summary>
public static class DefaultDialogue
{
    public const string _Generic = "Hello, [PlayerName].";

    public static Dictionary<ActorNames, NPCDialogue> All { get; } = [];
}
