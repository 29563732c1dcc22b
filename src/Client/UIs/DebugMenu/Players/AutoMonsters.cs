using System.Collections;
using Client.Activities;
using Client.Activities.Monster;
using Client.Activities.Monster.Inputs;
using Client.Activities.Monster.Inputs.Swipe;
using Client.Activities.Monster.Inputs.Swipe.UI;
using Client.Activities.Monster.Inputs.Voice;
using GameEngine;
using Tech.Flow;

namespace Client.UIs.DebugMenu;

/// <summary>Plays the monster game: throws spells, or puts its spoken answer into the debug speech text.</summary>
public sealed class AutoMonsters : AutoActivity
{
    private const string WrongSpokenAnswer = "[UNINTELLIGBLE GIBBERISH]";
    private const int BetweenShotsMs = 100;

    /// <summary>The fraction of the way to its aim point that a spell is moved in a second; any movement counts as a throw.</summary>
    private const float NudgeRate = 0.01f;

    private string _currentAnswer = "";
    private string _correctAnswer = "";

    /// <summary>The stop point of the monster that the current answer is for.</summary>
    private int _round;

    /// <summary>Whether an answer has been chosen for this showing of the microphone prompt.</summary>
    private bool _microphoneOn;

    private int _phonicsProgress;
    private MonsterEncounter? _currentMonster;
    private Transient? _shootSpells;

    private MonsterActivity activity => (MonsterActivity)Activity!;

    private IInput? input => activity.ActiveEncounter?.Input;

    private SwipeInput? swipeInput => input as SwipeInput;

    private bool IsPhonicsQuestion => activity.ActivityData.AnswerCategory == LearningCategory.Phonic;

    public override void DoActivity()
    {
        if (input == null)
            return;
        CheckActivityStatus();
        if (input is VoiceInput voice)
            AnswerByMicrophone(voice);
        else if (swipeInput is { } spells && Transient.IsNullOrDeleted(_shootSpells) && cheats[DebugCheat.SpellsAutoShoot])
            _shootSpells = new Coroutine(() => Shoot(spells));
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null)
    {
        if (_currentAnswer == "" && _currentMonster != null)
            _currentAnswer = answerIsCorrect ?? RollForCorrectAnswer ? GetCorrectAnswer() : GetWrongAnswer();
    }

    public override void ResetTracking()
    {
    }

    /// <summary>Forgets the answer for each new monster, each new stop point and each step of a phonics question.</summary>
    public override void CheckActivityStatus()
    {
        if (activity.ActiveEncounter != _currentMonster)
        {
            _currentMonster = activity.ActiveEncounter;
            _round = MonsterActivity.FirstStopPoint;
            _phonicsProgress = 0;
            _correctAnswer = _currentMonster?.CurriculumWord.Text ?? "";
            _currentAnswer = "";
        }

        if (input?._monsterStopPoint > _round)
        {
            _round = input._monsterStopPoint;
            _currentAnswer = "";
        }

        if (_currentMonster?.Question.Progress > _phonicsProgress)
        {
            _phonicsProgress = _currentMonster.Question.Progress;
            _currentAnswer = "";
        }
    }

    private static string? TextOf(SwipeAnswer spell) => spell.IsPhonicsSpell ? spell.PhonemeAnswer!.Symbol : spell.CurriculumWord?.Text;

    private string GetCorrectAnswer() => IsPhonicsQuestion ? GetSwipeAnswer(correct: true) : _correctAnswer;

    private string GetWrongAnswer()
    {
        if (input is VoiceInput)
            return WrongSpokenAnswer;
        if (IsPhonicsQuestion)
            return GetSwipeAnswer(correct: false);
        return swipeInput?.SwipeAnswers.Find(spell => TextOf(spell) != _correctAnswer)?.CurriculumWord?.Text ?? "";
    }

    /// <summary>Returns the symbol of the first phonics spell that is correct or wrong, as requested. The only spell that is left counts as both.</summary>
    private string GetSwipeAnswer(bool correct)
    {
        var spells = swipeInput?.SwipeAnswers ?? [];
        var found = spells.Find(spell => spell.IsPhonicsSpell && (spells.Count == 1 || _currentMonster!.Question.IsCorrect(spell) == correct));
        return found?.PhonemeAnswer!.Symbol ?? "";
    }

    private void AnswerByMicrophone(VoiceInput voice)
    {
        if (voice.MicrophonePrompt is not { IsActive: true })
        {
            _microphoneOn = false;
            return;
        }

        if (!_microphoneOn)
        {
            _microphoneOn = true;
            _currentAnswer = "";
            ChooseAnswer();
        }

        DebugMenuController.InsertSpeechAnswer(_currentAnswer);
    }

    private IEnumerator Shoot(SwipeInput spells)
    {
        if (spells.SwipeAnswers.Count == 0 || activity.ActivitySequence.IsSuspended)
            yield break;
        ChooseAnswer();
        if (spells.SwipeAnswers.FindLast(spell => TextOf(spell) == _currentAnswer) is { IsDeleted: false } chosen)
        {
            chosen.LocalPosition += (chosen._aimPosition - chosen.LocalPosition) * Clock.Delta * NudgeRate;
            if (chosen.IsCloserToAim)
                spells.GrabIfAllowed(chosen);
        }

        yield return BetweenShotsMs;
    }
}
