using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Fishing;
using Client.Activities.Fishing.Physicals;
using Client.Activities.Fishing.Tutorials;
using Client.Physicals;
using Tech.General;

namespace Client.UIs.DebugMenu;

/// <summary>Plays the fishing game: taps the fish with the pelican's word, or with a neighbouring pelican's word for a wrong answer.</summary>
public sealed class AutoFishing : AutoActivity
{
    private Stage _stage;
    private Pelican? _answeredPelican;
    private string _currentAnswer = "";

    /// <summary>The fish that was tapped last and has not been hooked yet.</summary>
    private FishBase? _tappedFish;

    /// <summary>The fish that was fed to a pelican last.</summary>
    private FishBase? _fedFish;

    /// <summary>The stages of answering a pelican.</summary>
    private enum Stage
    {
        /// <summary>Waiting until the pelican asks, to choose an answer.</summary>
        Choosing,

        /// <summary>Tapping a fish with the chosen answer until it is hooked.</summary>
        Catching,

        /// <summary>The hooked fish is on its way to the pelican, or back after a wrong answer.</summary>
        Feeding,
    }

    private FishingActivity FishingActivityInstance => (FishingActivity)Activity!;

    private PelicanManager PelicanManager => FishingActivityInstance.PelicanManager;

    private FishManager FishManager => FishingActivityInstance.FishManager;

    private string correctAnswer => WordOf(PelicanManager.CurrentPelican);

    private bool IsPelicanReady => PelicanManager.CurrentPelican is { IsAnnouncing: true };

    public override void DoActivity()
    {
        CheckActivityStatus();
        if (_stage == Stage.Choosing && IsPelicanReady)
            ChooseAnswer();
        if (_stage == Stage.Catching)
            TapFish();
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null)
    {
        _currentAnswer = TutorialIsActive || (answerIsCorrect ?? RollForCorrectAnswer) ? correctAnswer : ChooseWrongAnswer();
        _answeredPelican = PelicanManager.CurrentPelican;
        _tappedFish = null;
        _stage = Stage.Catching;
    }

    public override void ResetTracking()
    {
        _tappedFish = null;
        _stage = Stage.Choosing;
    }

    public override void CheckActivityStatus()
    {
        // A tap can hook another fish than the one it was meant for, and so feed the pelican unnoticed.
        if (PelicanManager.CurrentPelican != _answeredPelican)
        {
            ResetTracking();
        }
        else if (_stage == Stage.Catching && _tappedFish != null && FishBase.FishListOnTheWayToPelican.Contains(_tappedFish))
        {
            _fedFish = _tappedFish;
            _tappedFish = null;
            _stage = Stage.Feeding;
        }
        else if (_stage == Stage.Feeding && IsPelicanReady && !IsFishInFlight())
        {
            _stage = Stage.Choosing;
        }
    }

    private static bool IsFishInFlight() => FishBase.FishListOnTheWayToPelican.Count > 0 || FishBase.FishListOnTheWayBack.Count > 0;

    private static string WordOf(Pelican? pelican) => pelican?.Data.Word?.Text ?? "";

    private static bool IsOnScreen(FishBase fish)
    {
        var camera = GameCamera.GetMainCamera();
        return camera.PixelArea.Contains(camera.WorldToScreen(fish.Position).AsVector2());
    }

    private void TapFish()
    {
        if (GetListOfValidFish().Find(fish => fish.Answer?.Text == _currentAnswer && IsOnScreen(fish)) is not { } target)
            return;

        // Where the picture of another fish covers this one, a tap on its body would mean the other fish.
        TapOnPosition(target.Bubble!.PointAt.Transform.Position, ratio: 0);
        _tappedFish = target;
    }

    /// <returns>The word of a neighbouring pelican that a fish still carries; the correct word if there is no such word.</returns>
    private string ChooseWrongAnswer()
    {
        var catchable = GetListOfValidFish().Where(fish => !fish.IsLeaving).Select(fish => fish.Answer?.Text).ToList();
        var words = Rand.ToRandomizedOrder([WordOf(PelicanManager.PreviousPelican), WordOf(PelicanManager.NextPelican)]);
        return words.Find(word => word != correctAnswer && catchable.Contains(word)) ?? correctAnswer;
    }

    private List<FishLearningObject> GetListOfValidFish()
    {
        if (TutorialIsActive)
            return tutorial is MonkeyIntroducesFishingListenUnderstandWord { PickingAFish1.FishLearning: { IsDeleted: false } shown } ? [shown] : [];

        // A fish that is on its way to the pelican or back is flying, not swimming. The one that the pelican has just
        // rejected is back in the water, and must not be offered again.
        var swimming = FishManager.GetAllFish().OfType<FishLearningObject>().Where(static fish => fish.ActionState == FishBase.FishActonState.Swimming);
        return [.. swimming.Where(fish => fish != _fedFish)];
    }
}
