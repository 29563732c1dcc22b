using System.Collections.Generic;
using Client.Stories;

namespace Client.Dialogue;

/// <summary>What animals say who have nothing of their own to say.</summary>
public static class DefaultDialogue
{
    public const string _Generic = "Hello, [PlayerName].";

    public static Dictionary<ActorNames, NPCDialogue> All { get; } = [];
}
