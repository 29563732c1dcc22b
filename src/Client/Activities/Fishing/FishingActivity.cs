using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities.Fishing.Physicals;
using Client.Activities.Fishing.Variants;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Enums;
using Client.FMOD.Generated.BankEvents;
using Client.Learning;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing;

/// <summary>Six pelicans ask for a word each, and the child catches the fish that carries its picture.</summary>
public sealed class FishingActivity(
    FishingActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor activityVariationExecutor,
    ILearningElementTracker? learningElementTracker)
    : ActivityMainLoopCustomArea<GenericActivityAssetLoader<FishingActivityData>, FishingActivityData>(
        activityData, activitySequence, activityVariationExecutor, learningElementTracker)
{
    private const int AfterLastRoundMs = 500;

    /// <summary>The wait before the otter comes, and again before the child casts the line.</summary>
    private const int OtterPauseMs = 1000;

    private const int Rounds = FishingActivitySettings.TotalPelicanForMatchingGame;
    private const float CastingViewSeconds = 2;
    private const float FlightViewSeconds = 1.5f;

    private AnimatorAsset? _playerAnimatorController;
    private SceneObject? _waterSurface;
    private bool _isLastRoundOver;

    /// <summary>The phases of a game, for which the tutorials wait.</summary>
    public enum ActivityState
    {
        NotStarted = 0,
        PelicansLanded = 1,
        FishingRodPlaced = 2,
        DoFishing = 3,
        PelicanFed = 4,
    }

    /// <summary>Raised after each round. Not used at present.</summary>
    public event Action? RoundEnded;

    public ActivityState FishingActivityState { get; private set; }

    /// <summary>The number of pelicans that got the right fish at the first try.</summary>
    public int NumberOfCorrectFish { get; private set; }

    public int GameRound { get; private set; }

    /// <summary>Whether no fish, right or wrong, has been hooked yet for the current pelican. Special fish do not count.</summary>
    public bool IsBrandnewPelicanAndHasNotGotCorrectFish { get; private set; }

    public PelicanManager PelicanManager { get; private set; } = null!;

    public FishingControl FishingControl { get; private set; } = null!;

    public FishingHUD Hud { get; private set; } = null!;

    public FishManager FishManager { get; private set; } = null!;

    public FishingOtter FishingOtter { get; private set; } = null!;

    public FishingActivityVariantCollection.AreaDetail AreaDetail => (FishingActivityVariantCollection.AreaDetail)SelectedAreaDetail;

    public FishingActivityVariant ActivityVariant => (FishingActivityVariant)AreaDetail.Variant!;

    public override bool PlayerStatic => true;

    internal static Player Child => GameWorldRuntime.Player;

    public override RuntimeObjectCamera GetStartCameraData() => AreaDetail.InitialCamera;

    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset() =>
        [.. base.GetTransientsToExcludeFromPhysicalsReset(), FishingOtter, FishingOtter.Actor];

    public override void Suspend()
    {
        base.Suspend();
        Child.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        Child.Resume();
    }

    public override IEnumerator Cleanup()
    {
        Child.Resume();
        Child.PlayAnimation(ActorAnimations.Default);
        yield return base.Cleanup();
    }

    /// <summary>Shows or hides the surface of the water, through which the child could not see the fish.</summary>
    public void SetWaterSurfaceVisible(bool visible)
    {
        _waterSurface ??= SceneObject.FindActive("Fishing_hole_assets")?.Find("Top_water");
        if (_waterSurface == null)
            return;
        foreach (var part in _waterSurface.Transform.Children)
            part.SceneObject.Active = visible;
    }

    /// <summary>Judges a hooked fish, and sends it to whoever may eat it.</summary>
    public void HandleFishHooked(FishBase fish)
    {
        Report("HookedFish");
        Play(Sounds.hook);
        if (fish.IsSpecialFish)
        {
            fish.PullToOtter(FishingOtter.Actor.MouthPosition, FishingOtter, FishingControl);
            return;
        }

        var pelican = PelicanManager.CurrentPelican!;
        var isCorrect = pelican.IsCorrect(fish);
        RegisterResult(pelican.Data.Word, isCorrect);
        if (isCorrect)
        {
            pelican.SuspendAnnoucing();
            FishManager.MakeOtherGenericFishLeave(fish);
        }
        else
        {
            FishManager.SetOtherGenericFishTapable(false, fish);
        }

        ActivityManager.FireNextRoundVisible();
        PullToPelican(fish, pelican);
    }

    /// <summary>A routine that ends the round of a pelican that has been fed.</summary>
    public IEnumerator BurstAllFishInTheAirAndPromoteNextPelican(Pelican pelican)
    {
        foreach (var fish in FishBase.FishListOnTheWayToPelican.FindAll(fish => fish.InTheAir && pelican.IsCorrect(fish)))
        {
            FishBase.FishListOnTheWayToPelican.Remove(fish);
            fish.StopFish();
            fish.Burst(PelicanManager, onCorrectFish: null);
        }

        PelicanManager.PromoteNextPelican();
        PelicanManager.FlyPelicanAway(pelican);
        yield break;
    }

    /// <summary>Plays a sound in the variant of this fishing hole.</summary>
    internal void Play(Sounds sound) => PlayOneShot(sound, FMODBanks.Fishing_Bank.hook.Parameters.FishingGameVariations);

    internal WordAssets AssetsOf(CurriculumWord word) => AssetLoader.Get<WordAssets>(word.ID)!;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        PelicanManager = new PelicanManager(this);
        FishingControl = new FishingControl(this);
        Hud = new FishingHUD(this);
        FishManager = new FishManager(this, PelicanManager);
        FishingOtter = new FishingOtter(this, FishManager);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var controller = Asset.LoadAsync<AnimatorAsset>(Client.Assets.World.Physicals.Actors_.Player.StudentFishingAnimController, this);
        yield return controller;
        _playerAnimatorController = controller.Value;
        yield return AssetLoader.LoadWords();
        PelicanManager.SetLearningData([.. ActivityData.CurriculumWords!.OfType<CurriculumWord>()]);
    }

    protected override IEnumerator RunActivityInternal()
    {
        var commonUIBlocker = NewTransient();
        ActivitySequence.CommonUIBlockers.Add(commonUIBlocker);
        yield return base.RunActivityInternal();
        yield return PushPlayerController(_playerAnimatorController!);
        FishManager.CreateFishLanes();
        Hud.Instantiate();
        FishingControl.FishHooked += HandleFishHooked;
        SetWaterSurfaceVisible(false);
        for (GameRound = 0; GameRound < Rounds; GameRound++)
            yield return PlayRound(commonUIBlocker);

        yield return AfterLastRoundMs;
        yield return FishingControl.Finish();
        SetResult(Hud.Score, Rounds);
        Completed = true;
    }

    private static void Report(string score) =>
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{EngineActivityType.Fishing}/{score}");

    private IEnumerator PlayRound(Transient commonUIBlocker)
    {
        var isFirstRound = GameRound == 0;
        var isLastRound = GameRound == Rounds - 1;

        // The row has three places, so all pelicans have landed before the last two rounds.
        var haveAllPelicansLanded = GameRound >= Rounds - 2;
        if (!haveAllPelicansLanded)
            yield return PelicanManager.SpawnPelicans(isFirstRound, isLastRound: false);
        FishingActivityState = ActivityState.PelicansLanded;
        var pelican = PelicanManager.CurrentPelican!;
        if (isFirstRound)
        {
            pelican.AnimateBeingPromoted();
            commonUIBlocker.Delete();
        }

        // Set before the fish appear, because a quick child may hook one while the pelican is still speaking.
        IsBrandnewPelicanAndHasNotGotCorrectFish = true;
        FishManager.SpawnAllFish();
        yield return CastLineOnce();
        yield return pelican.PlaySound(mandatory: true);
        pelican.KeepAnnoucing();
        FishingControl.Bait.HaveControl = true;
        PelicanManager.TapPlaySound = true;
        FishingActivityState = ActivityState.DoFishing;
        yield return pelican.WaitUntilFishFed;

        FishingActivityState = ActivityState.PelicanFed;
        PelicanManager.TapPlaySound = false;
        if (isLastRound)
        {
            FishingControl.Bait.HaveControl = false;
            _isLastRoundOver = true;
        }

        yield return BurstAllFishInTheAirAndPromoteNextPelican(pelican);
        RoundEnded?.Invoke();
    }

    private IEnumerator CastLineOnce()
    {
        if (FishingControl.DidIntialiseRodAndBaitController)
            yield break;
        ActivityCamera!.MoveTo(AreaDetail.CastingRodCamera, CastingViewSeconds);
        yield return OtterPauseMs;
        FishingOtter.Enter();
        yield return OtterPauseMs;
        yield return FishingControl.InitialiseRodAndBaitController();
        FishingActivityState = ActivityState.FishingRodPlaced;
        yield return ActivityCamera!.SetCamera(AreaDetail.ActivityCamera!, LerpMode.Smooth);
    }

    /// <summary>Tracks the result of a word, and counts the pelicans that got the right fish at the first try.</summary>
    /// <remarks>Every wrong fish counts against the word; the right one counts for it only at the first try.</remarks>
    private void RegisterResult(CurriculumWord word, bool isCorrect)
    {
        if (!isCorrect || IsBrandnewPelicanAndHasNotGotCorrectFish)
        {
            LearningElementTracker?.RegisterResult(word.ID, ActivityData.LearningCategory, isCorrect);
            NumberOfCorrectFish += isCorrect ? 1 : 0;
        }

        IsBrandnewPelicanAndHasNotGotCorrectFish = false;
    }

    private void PullToPelican(FishBase fish, Pelican pelican)
    {
        ActivityCamera!.MoveTo(AreaDetail.LookingUpCamera, FlightViewSeconds);
        fish.PullToPelican(pelican.GetMouthPosition(), PelicanManager, FishingControl, OnPelicanResponseAnimated, OnComplete);

        void OnPelicanResponseAnimated()
        {
            if (!_isLastRoundOver)
                ActivityCamera!.MoveTo(AreaDetail.ActivityCamera!, FlightViewSeconds);
        }

        void OnComplete(bool isEaten)
        {
            if (!isEaten)
            {
                FishManager.SetOtherGenericFishTapable(true, fish);
                return;
            }

            Hud.Score = NumberOfCorrectFish;
            FishingOtter.Clap();
            Report("CaughtCorrectedFish");
        }
    }
}
