using GameEngine;

namespace Client.FMOD;

/// <summary>Stores the key of the sound event that belongs to an object of a scene. Not used at present.</summary>
public sealed class SceneFMODEvent : ScriptComponent
{
    public string KeyString { get; set; } = "";
}
