using System.Collections.Generic;
using Client.Stories;

namespace Client.Dialogue;

/// <summary>The fallback text for NPCs that have no dialogue of their own. Not used at present.</summary>
public static class DefaultDialogue
{
    public const string _Generic = "Hello, [PlayerName].";

    /// <summary>Not used at present.</summary>
    public static Dictionary<ActorNames, NPCDialogue> All { get; } = [];
}
