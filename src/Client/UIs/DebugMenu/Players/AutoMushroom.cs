using System;
using System.Numerics;
using Client.Activities.MushroomCollector;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Physicals;
using Client.Screens;
using Tech.General;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.UIs.DebugMenu;

/// <summary>Plays the mushroom collector: runs to a garden bed, picks the mushrooms and returns to the centre.</summary>
public sealed class AutoMushroom : AutoActivity
{
    private const float CentreRadiusMetres = 1;

    /// <summary>The chance to act while the child is knocked down is the intelligence, from 0 to 1, to this power.</summary>
    private const int DazeExponent = 5;

    private GardenBed? _chosenAnswer;
    private ActivityState _activityState;

    private static bool grabAll => cheats[DebugCheat.MushroomGrabAll];

    private static Player Child => GameWorldRuntime.Player;

    private static Mushroom? FirstCollectable => Mushroom.Mushrooms.Find(mushroom => mushroom.CanCollect);

    private MushroomActivity act => (MushroomActivity)Activity!;

    public override void DoActivity()
    {
        if (!cheats[DebugCheat.MushroomAuto])
            return;
        if (grabAll)
            FirstCollectable?.Interact(Child);
        if (Child.Controller.IsMoving)
            return;
        CheckActivityStatus();

        // Taps break the ice around a frozen child.
        if (Child.Controller.IsStatic)
            TapOnPosition(Child.Position, ratio: 1);
        else if (!IsDazed())
            PlayRound();
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null)
    {
        var correctAnswer = GardenBed.All[PresentOptions.Instance!.CorrectGardenBedIndex];
        _chosenAnswer = answerIsCorrect ?? RollForCorrectAnswer ? correctAnswer : GardenBed.GetOtherGardenBed(correctAnswer);
    }

    /// <summary>Forgets the chosen garden bed only if it no longer exists.</summary>
    public override void ResetTracking()
    {
        if (_chosenAnswer is { IsDeleted: true })
            _chosenAnswer = null;
    }

    public override void CheckActivityStatus() => _activityState = act.MushroomActivityState;

    /// <summary>Whether the player misses this pass because the child is knocked down. An intelligent player misses fewer.</summary>
    private static bool IsDazed() => MushroomActivityGameState.Instance != null
        && MushroomActivityGameState.GetUserState(Child).KnockDownTime > 0
        && MathF.Pow(Auto.intelligence, DazeExponent) < Rand.NextFloat();

    private void PlayRound()
    {
        switch (_activityState)
        {
            // The tutor holds up the game until somebody has tapped the bed, even if it has opened early.
            case ActivityState.QuestionDisplayed or ActivityState.AnswerChoicesAppeared:
            case ActivityState.GardenBedsRevealed when act.ActivitySequence.IsSuspended:
                if (_chosenAnswer == null || TutorialIsActive)
                    ChooseAnswer();
                TapOrHoldOnPosition(_chosenAnswer!.Position, ratio: 0.5f);
                break;
            case ActivityState.GardenBedsRevealed when FirstCollectable is { } mushroom:
                TapOnPosition(mushroom.Position, ratio: 0.2f);
                break;
            case ActivityState.RoundEnded:
                var centre = act.AreaDetail.Centre.Position;
                if (Vector3.Distance(Child.Position, centre) > CentreRadiusMetres)
                    TapOrHoldOnPosition(centre, ratio: 0.5f);
                _chosenAnswer = null;
                break;
        }
    }
}
