namespace Client.Areas.Transitions;

/// <summary>The kinds of screen transition. The values are stored in doorways. Crossfade and Wipe are not used at present, and act like None.</summary>
public enum TransitionType
{
    None,
    Cut,
    CircleFade,
    Fade,
    Crossfade,
    Wipe,
}
