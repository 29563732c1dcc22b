using GameEngine;

/// <summary>Says how the player answers to the object that it stands on.</summary>
public sealed class PlayerReaction : ScriptComponent
{
    /// <summary>The animation that the player shows.</summary>
    public string PlayerAnimation = "";

    /// <summary>The recorded word.</summary>
    public string SoundPath = "";
}
