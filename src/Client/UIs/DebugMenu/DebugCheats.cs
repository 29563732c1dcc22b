using System;
using System.Collections.Generic;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>The cheat switches of the debug menu, some of which automation overrides while it is active.</summary>
public sealed class DebugCheats : ScriptComponent
{
    private readonly bool[] _data = new bool[Enum.GetValues<DebugCheat>().Length];

    private readonly Dictionary<DebugCheat, bool> _autoCheats = new()
    {
        [DebugCheat.SkipTutorials] = true,
        [DebugCheat.MushroomAuto] = true,
        [DebugCheat.PaintingAuto] = true,
        [DebugCheat.StoryAuto] = true,
        [DebugCheat.SongAuto] = true,
        [DebugCheat.MicAuto] = false,
        [DebugCheat.UseDebugMic] = true,
        [DebugCheat.FishAuto] = true,
        [DebugCheat.FireAuto] = true,
        [DebugCheat.SpellsAutoShoot] = true,
    };

    public bool automationActive { get; private set; }

    /// <summary>Reads the value in force. Writing sets the menu's value, which an override hides until automation ends.</summary>
    public bool this[DebugCheat cheat]
    {
        get => automationActive && _autoCheats.TryGetValue(cheat, out var forced) ? forced : _data[(int)cheat];
        set => _data[(int)cheat] = value;
    }

    public void SetAutomation(bool active) => automationActive = active;
}
