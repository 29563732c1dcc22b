using GameEngine;

/// <summary>Defines the player's reaction to the object that this component is on.</summary>
public sealed class PlayerReaction : ScriptComponent
{
    /// <summary>The animation that the player shows.</summary>
    public string PlayerAnimation = "";

    /// <summary>The path of the spoken word's clip.</summary>
    public string SoundPath = "";
}
