namespace Client.Areas.Transitions;

/// <summary>How the picture closes over one place and opens on the next. The values are stored in doorways.</summary>
public enum TransitionType
{
    None,
    Cut,
    CircleFade,
    Fade,
    Crossfade,
    Wipe,
}
