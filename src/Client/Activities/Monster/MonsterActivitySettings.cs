using GameEngine;

namespace Client.Activities.Monster;

/// <summary>The tuning values of the monster game, in seconds, metres and metres per second.</summary>
public static class MonsterActivitySettings
{
    public const float SpeechRecognitionThreshold = 0.4f;

    /// <summary>Whether each round may bring another of the area's kinds of monster.</summary>
    public static readonly bool RandomiseMonsterDuringSession = false;

    public const int MaximumRound = 5;

    /// <summary>The recording time for a text of several words.</summary>
    public const float SpeechRecordingDuration = 3.2f;

    /// <summary>The recording time for a single word.</summary>
    public const float SpeechRecordingDurationShort = 2.7f;

    /// <summary>The number of frames over which the speed of a drag is averaged.</summary>
    public const int SwipleDragSmoothingFrames = 2;

    /// <summary>The distance from a spell's rest position beyond which the pointer pulls it no further.</summary>
    public const float SwipeAreaMaxRadius = 2;

    /// <summary>The share of the pointer's pull that a spell follows.</summary>
    public const float SwipeDragLerp = 0.5f;

    public const float SpellMaxVelocity = 4;
    public const float SpellDefaultVelocity = 2;
    public const float SpellDeflectVelocity = 8;
    public const float LerpToPlayerPropSeconds = 0.1f;
    public const float SpellHitRadius = 0.3f;
    public const float SpellAcceleration = 5;
    public const float SwipeSpellDragReturnDuration = 0.1f;
    public const float PhonicMonsterIntroDelay = 1.5f;

    /// <summary>The colour of the blank that is to be filled next.</summary>
    public static readonly Color PhonicsNextColor = new(1, 0, 0, 1);

    public static readonly Color PhonicsNotNextColor = new(1, 1, 1, 1);

    /// <summary>The silence after each phoneme when the sign spells a word.</summary>
    public const float PhonicsInteractInterval = 0.5f;

    public const float AnswerExplodeHintDuration = 0;

    /// <summary>The number of missed throws in a row after which the tutor encourages the child.</summary>
    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 3;
}
