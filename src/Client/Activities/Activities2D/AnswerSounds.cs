/*
 * Pairs two FMOD events, created in the caller's scope, behind a private constructor; a factory
 * method for each game picks the sounds, and the caller then only says right or wrong.
 */
using Tech.Engine;
using Tech.FMOD;
using MushroomSounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;
using SortingSounds = Client.FMOD.Banks.SortIt.sfx.Activities.SortIt;

namespace Client.Activities.Activities2D;

/// <summary>The sounds of a right and of a wrong answer.</summary>
public sealed class AnswerSounds
{
    private readonly FMODEvent _right;
    private readonly FMODEvent _wrong;

    /// <summary>
    /// The keys are plain objects because the two games take them from different types.
    /// </summary>
    private AnswerSounds(Scope scope, object right, object wrong)
    {
        _right = new FMODEvent(right, scope, fadeOutOnStop: true);
        _wrong = new FMODEvent(wrong, scope, fadeOutOnStop: true);
    }

    public static AnswerSounds OfMushroomGame(Scope scope) => new(scope, MushroomSounds.YouGotItRight, MushroomSounds.YouGotItWrong);

    public static AnswerSounds OfSortingGame(Scope scope) => new(scope, SortingSounds.CorrectAnswer, SortingSounds.IncorrectAnswer);

    public void PlayRight() => _right.Play(force: true);

    public void PlayWrong() => _wrong.Play(force: true);
}
