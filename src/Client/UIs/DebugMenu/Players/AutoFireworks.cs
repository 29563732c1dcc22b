using System.Collections.Generic;
using System.Linq;
using Client.Activities.Firework;
using Client.Activities.Firework.Physicals;
using Tech.General;

namespace Client.UIs.DebugMenu;

/// <summary>Plays the firework game: taps the rockets with the missing words, in another order for a wrong answer.</summary>
public sealed class AutoFireworks : AutoActivity
{
    /// <summary>The words to tap, in order.</summary>
    private List<string> _chosenAnswer = [];

    private List<string> _correctAnswer = [];
    private bool _newRound = true;

    /// <summary>The state of the game when it was last looked at.</summary>
    public FireworkGame.GameState State { get; private set; }

    private FireworkGame game => ((FireworkActivity)Activity!).Game;

    private RocketManager rockman => game.RocketManager;

    public override void DoActivity()
    {
        CheckActivityStatus();
        if (State != FireworkGame.GameState.WaitingForClozes)
            return;
        var selectedCount = rockman.SelectedRockets.Count;
        if (_newRound && selectedCount == 0)
            ChooseAnswer();
        if (selectedCount >= _chosenAnswer.Count || FindRocket(_chosenAnswer[selectedCount]) is not { } rocket)
            return;

        TapOnPosition(rocket.Board.Transform.Position, ratio: 1);
        _newRound |= selectedCount + 1 >= _correctAnswer.Count;
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null)
    {
        AssignCorrectAnswer();
        _chosenAnswer = [.. _correctAnswer];
        var isCorrect = answerIsCorrect ?? RollForCorrectAnswer;
        var hasOtherOrder = _correctAnswer.Distinct().Count() > 1;
        while (!isCorrect && hasOtherOrder && _chosenAnswer.SequenceEqual(_correctAnswer))
            Rand.RandomizeOrder(_chosenAnswer);
        _newRound = false;
    }

    public override void ResetTracking()
    {
        _chosenAnswer = [];
        _correctAnswer = [];
        _newRound = true;
    }

    public override void CheckActivityStatus() => State = game.State;

    private void AssignCorrectAnswer() => _correctAnswer =
        [.. rockman.MakeCorrectRocketList(game.SentenceData.MakeCorrectAnswers()).Where(rocket => !rocket.IsLaunched).Select(rocket => rocket.Text)];

    /// <summary>Returns a rocket with the word, preferably an unselected one. A tap on a selected one deselects it, which corrects a stray tap.</summary>
    private Rocket? FindRocket(string word) => rockman.StandingRockets.Where(rocket => rocket.Text == word).MinBy(rocket => rocket.Selected);
}
