using GameEngine;

namespace Client.Activities.Monster;

/// <summary>The tuning values of the monster game.</summary>
public static class MonsterActivitySettings
{
    /// <summary>The recognition accuracy from which a spoken answer counts as correct, from 0 to 1.</summary>
    public const float SpeechRecognitionThreshold = 0.4f;

    /// <summary>Whether each round may bring another of the area's kinds of monster.</summary>
    public static readonly bool RandomiseMonsterDuringSession = false;

    public const int MaximumRound = 5;

    /// <summary>The recording time for a text of several words, in seconds.</summary>
    public const float SpeechRecordingDuration = 3.2f;

    /// <summary>The recording time for a single word, in seconds.</summary>
    public const float SpeechRecordingDurationShort = 2.7f;

    /// <summary>The number of frames over which the speed of a drag is averaged.</summary>
    public const int SwipleDragSmoothingFrames = 2;

    /// <summary>The distance from a spell's rest position beyond which the pointer pulls it no further, in metres.</summary>
    public const float SwipeAreaMaxRadius = 2;

    /// <summary>The share of the pointer's pull that a spell follows.</summary>
    public const float SwipeDragLerp = 0.5f;

    /// <summary>The highest speed of a dragged spell, and the first speed of a spell after the fastest swipe, in metres a second.</summary>
    public const float SpellMaxVelocity = 4;

    /// <summary>The first speed of a spell that is thrown without a swipe, in metres a second.</summary>
    public const float SpellDefaultVelocity = 2;

    /// <summary>The distance at which a flying spell finds a collider of the monster, in metres.</summary>
    /// <remarks>It has no effect at present, because the monsters' colliders are disabled.</remarks>
    public const float SpellHitRadius = 0.3f;

    /// <summary>The acceleration of a flying spell, in metres a second for each second.</summary>
    public const float SpellAcceleration = 5;

    /// <summary>The time in which a spell that was dragged, but not thrown, returns to its place, in seconds.</summary>
    public const float SwipeSpellDragReturnDuration = 0.1f;

    /// <summary>The colour of the blank that is to be filled next.</summary>
    public static readonly Color PhonicsNextColor = new(1, 0, 0, 1);

    public static readonly Color PhonicsNotNextColor = new(1, 1, 1, 1);

    /// <summary>The silence after each phoneme when the sign spells a word, in seconds.</summary>
    public const float PhonicsInteractInterval = 0.5f;

    /// <summary>The time in which a hint shrinks when its answer explodes, in seconds; 0 hides it at once.</summary>
    public const float AnswerExplodeHintDuration = 0;

    /// <summary>The number of missed throws in a row after which the tutor encourages the child.</summary>
    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 3;
}
