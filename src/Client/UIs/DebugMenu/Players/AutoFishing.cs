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
    /// <summary>The fish that was tapped last and has not been hooked yet.</summary>
    private FishBase? _myFish;

    /// <summary>The fish that was fed to a pelican last.</summary>
    private FishBase? _prevFish;

    private Pelican? _answeredPelican;
    private bool _currentPelicanIsReady;
    private bool _waitingForResult;
    private bool _waitingToGiveAnswer;
    private string _currentAnswer = "";

    private FishingActivity FishingActivityInstance => (FishingActivity)Activity!;

    private PelicanManager PelicanManager => FishingActivityInstance.PelicanManager;

    private FishManager FishManager => FishingActivityInstance.FishManager;

    private string correctAnswer => WordOf(PelicanManager.CurrentPelican);

    public override void DoActivity()
    {
        CheckActivityStatus();
        if (!_currentPelicanIsReady || _waitingForResult)
            return;
        if (_currentAnswer == "" && !_waitingToGiveAnswer)
            ChooseAnswer();

        if (GetListOfValidFish().Find(fish => fish.Answer?.Text == _currentAnswer && IsOnScreen(fish)) is not { } target)
            return;
        TapOnPosition(target.Position, ratio: 0);
        _myFish = target;
        _waitingToGiveAnswer = true;
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null)
    {
        _waitingToGiveAnswer = true;
        _answeredPelican = PelicanManager.CurrentPelican;
        _currentAnswer = TutorialIsActive || (answerIsCorrect ?? RollForCorrectAnswer) ? correctAnswer : ChooseWrongAnswer();
        if (answerIsCorrect != null)
            ResetTracking();
    }

    public override void ResetTracking()
    {
        _waitingForResult = false;
        _waitingToGiveAnswer = false;
        _myFish = null;
    }

    public override void CheckActivityStatus()
    {
        // A tap can hook another fish than the one it was meant for, and so feed the pelican unnoticed.
        if (PelicanManager.CurrentPelican != _answeredPelican)
        {
            ResetTracking();
            _currentAnswer = "";
        }

        if (!_waitingToGiveAnswer)
            CheckPelican();
        else if (_myFish != null && FishBase.FishListOnTheWayToPelican.Contains(_myFish))
            AwaitResult();
    }

    private static string WordOf(Pelican? pelican) => pelican?.Data.Word?.Text ?? "";

    private static bool IsOnScreen(FishBase fish)
    {
        var camera = GameCamera.GetMainCamera();
        return camera.PixelArea.Contains(camera.WorldToScreen(fish.Position).AsVector2());
    }

    private void AwaitResult()
    {
        _waitingForResult = true;
        _waitingToGiveAnswer = false;
        _prevFish = _myFish;
        _myFish = null;
    }

    private void CheckPelican()
    {
        _currentPelicanIsReady = PelicanManager.CurrentPelican is { IsAnnouncing: true };
        var isFishInFlight = FishBase.FishListOnTheWayToPelican.Count > 0 || FishBase.FishListOnTheWayBack.Count > 0;
        if (!_currentPelicanIsReady || !_waitingForResult || isFishInFlight)
            return;
        _waitingForResult = false;
        _currentAnswer = "";
    }

    /// <returns>The word of a neighbouring pelican that a fish still carries; the correct word if there is no such word.</returns>
    private string ChooseWrongAnswer()
    {
        var catchable = GetListOfValidFish().Where(fish => !fish.IsLeaving).Select(fish => fish.Answer?.Text).ToList();
        var words = Rand.ToRandomizedOrder([WordOf(PelicanManager.PreviousPelican), WordOf(PelicanManager.NextPelican)]);
        return words.Find(word => word != correctAnswer && catchable.Contains(word)) ?? correctAnswer;
    }

    private List<FishBase> GetListOfValidFish()
    {
        if (TutorialIsActive)
            return tutorial is MonkeyIntroducesFishingListenUnderstandWord { PickingAFish1.FishLearning: { IsDeleted: false } shown } ? [shown] : [];

        // A fish that is on its way to the pelican or back is flying, not swimming.
        return FishManager.GetAllFish().FindAll(fish => fish is { IsSpecialFish: false, ActionState: FishBase.FishActonState.Swimming } && fish != _prevFish);
    }
}
