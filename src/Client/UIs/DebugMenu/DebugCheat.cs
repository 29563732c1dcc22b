namespace Client.UIs.DebugMenu;

/// <summary>The switches that <see cref="DebugCheats"/> holds.</summary>
public enum DebugCheat
{
    /// <summary>Not used at present.</summary>
    SkipTutorials,

    /// <summary>Not used at present.</summary>
    SkipGMSequence,
    MushroomAuto,
    MushroomGrabAll,
    PaintingAuto,
    StoryAuto,
    SongAuto,

    /// <summary>While the menu is open, keeps the debug speech text at the answer that the monster game or the robot expects.</summary>
    MicAuto,

    /// <summary>Replaces the child's speech by the debug speech text.</summary>
    UseDebugMic,
    FishAuto,
    FireAuto,
    SpellsAutoShoot,

    /// <summary>Plays the closing sequences of an activity at ten times the speed.</summary>
    FastGM,
}
