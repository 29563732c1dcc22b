namespace GameEngine;

/// <summary>Calls a method of the animated object, with one text, when the playhead passes.</summary>
/// <param name="Time">Seconds from the start of the clip.</param>
/// <param name="Text">What the method is handed.</param>
/// <param name="Method">The name of the method, on a component beside the animator or on the nearest parent that has it.</param>
public readonly record struct ClipEvent(float Time, string Text, string Method = ClipEvent.UsualMethod)
{
    public const string UsualMethod = "AnimationTriggerEvent";
}
