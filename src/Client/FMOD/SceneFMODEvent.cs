using GameEngine;

namespace Client.FMOD;

/// <summary>Notes in a scene which sound belongs to a place.</summary>
public sealed class SceneFMODEvent : ScriptComponent
{
    public string KeyString { get; set; } = "";
}
