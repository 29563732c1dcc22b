/*
 * Each step either walks, while no viewing sequence runs, or answers during one. A change of the
 * activity's current painter triggers a new roll for the answer and clears _gaveMyAnswer, so a
 * painter gets one click. Steps that cannot act yet simply return, and a later call of DoActivity
 * tries again.
 */
using System.Numerics;
using Client.Activities.Drawing;
using Client.Areas.Generated;
using Client.Screens;

namespace Client.UIs.DebugMenu;

/// <summary>Plays the art class: walks to each painter's easel and says whether the picture matches its title.</summary>
public sealed class AutoPainting : AutoActivity
{
    private DrawingActivity.PainterData? _currentPainter;

    /// <summary>Whether the current painter gets the correct answer.</summary>
    private bool _currentAnswer;

    private bool _gaveMyAnswer;

    private DrawingActivity act => (DrawingActivity)Activity!;

    public override void DoActivity()
    {
        CheckActivityStatus();
        if (act.Completed)
            return;
        if (!act.ViewingSequence)
            WalkToNextPainter();
        else if (!_gaveMyAnswer)
            GiveAnswer();
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null)
    {
        // Otherwise the next status check would see a new painter, and replace a forced answer by a random one.
        TrackPainter();
        _currentAnswer = answerIsCorrect ?? RollForCorrectAnswer;
    }

    /// <summary>
    /// Nothing needs clearing, since CheckActivityStatus notices another painter by comparison.
    /// </summary>
    public override void ResetTracking()
    {
    }

    public override void CheckActivityStatus()
    {
        if (act.CurrentPainter != _currentPainter)
            ChooseAnswer();
    }

    /// <summary>
    /// Averages the drawing positions: two spots at x = 2 and x = 6 give x = 4. At least one spot
    /// must exist.
    /// </summary>
    private static Vector3 CentreOfEasels()
    {
        var spots = Formal_GardenAreaData.Global.DrawingActivity_DrawingPositions.Objects!;
        var sum = Vector3.Zero;
        foreach (var spot in spots)
            sum += spot.Position;
        return sum / spots.Length;
    }

    private void TrackPainter()
    {
        if (act.CurrentPainter != _currentPainter)
            _gaveMyAnswer = false;
        _currentPainter = act.CurrentPainter;
    }

    private void WalkToNextPainter()
    {
        if (!act.ActivityIsReady || GameWorldRuntime.Player.Controller.IsMoving)
            return;
        // With no painter to visit yet, the middle of the easels is the goal.
        if (_currentPainter != null)
            TapOrHoldOnPosition(_currentPainter.Easel.Position, ratio: 1);
        else
            TapOrHoldOnPosition(CentreOfEasels(), ratio: 0.2f);
    }

    private void GiveAnswer()
    {
        if (_currentPainter?.Easel.Layout is not { CorrectButton.SceneObject.ActiveInScene: true } easel)
            return;
        // Equal values pick CorrectButton. For a matching picture and a wrong answer, true ==
        // false picks IncorrectButton; for a picture that does not match, a wrong answer gives
        // false == false and so CorrectButton.
        var button = _currentPainter.PictureMatchesDescription == _currentAnswer ? easel.CorrectButton : easel.IncorrectButton;
        // Returning before _gaveMyAnswer is set keeps the answer pending until the button can be
        // pressed.
        if (button is not { Interactable: true, SceneObject.ActiveInScene: true })
            return;
        ClickOnObject(button.SceneObject);
        _gaveMyAnswer = true;
    }
}
