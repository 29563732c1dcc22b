namespace Client.Areas.Transitions;

/// <summary>The kinds of screen transition. The values are stored in doorways.</summary>
public enum TransitionType
{
    None,
    Cut,
    CircleFade,
    Fade,
    Crossfade,
    Wipe,
}
