using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities.Fishing.Physicals;
using Client.Assets.Activities.Fishing;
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
    internal const float Crossfade = 0.2f;

    private const int SomeDelayTime = 500;
    private const int Rounds = FishingActivitySettings.TotalPelicanForMatchingGame;
    private const float LookSeconds = 1.5f;

    private bool _hasPushedMoves;
    private bool _isLastRoundOver;

    public enum ActivityState
    {
        NotStarted = 0,
        PelicansLanded = 1,
        FishingRodPlaced = 2,
        DoFishing = 3,
        PelicanFed = 4,
    }

    public event Action? RoundEnded;

    public ActivityState FishingActivityState { get; private set; }

    /// <summary>How many pelicans got the right fish at the first try.</summary>
    public int NumberOfCorrectFish { get; private set; }

    public int GameRound { get; private set; }

    public bool IsBrandnewPelicanAndHasNotGotCorrectFish { get; private set; }

    public PelicanManager PelicanManager { get; private set; } = null!;

    public FishingControl FishingControl { get; private set; } = null!;

    public FishingHUD Hud { get; private set; } = null!;

    public FishManager FishManager { get; private set; } = null!;

    public FishingOtter FishingOtter { get; private set; } = null!;

    public FishingActivityVariantCollection.AreaDetail AreaDetail => (FishingActivityVariantCollection.AreaDetail)SelectedAreaDetail;

    public FishingActivityVariant ActivityVariant => (FishingActivityVariant)AreaDetail.Variant!;

    public override object? BackgroundMusicFMODKey => AreaDetail.Bgm?.FMODEventKey;

    public override bool PlayerStatic => true;

    internal static Player Child => GameWorldRuntime.Player;

    private static object ChildMoves => Client.Assets.World.Physicals.Actors_.Player.StudentFishingAnimController;

    public override RuntimeObjectCamera GetStartCameraData() => AreaDetail.InitialCamera;

    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset() => [FishingOtter, FishingOtter.Actor];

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
        if (_hasPushedMoves)
            yield return Child.Controller.PopAnimationController();
        yield return base.Cleanup();
    }

    /// <summary>Without its surface, one looks into the water from the side.</summary>
    public void SetWaterSurfaceVisible(bool visible)
    {
        if (SceneObject.FindActive("Fishing_hole_assets")?.Find("Top_water") is not { } surface)
            return;
        foreach (var part in surface.Transform.Children)
            part.SceneObject.Active = visible;
    }

    internal void Play(Sounds sound) => PlayOneShot(sound, FMODBanks.Fishing_Bank.hook.Parameters.FishingGameVariations);

    internal Effect Show(object effect, Vector3 place) => Effect.Spawn(this, effect, place, deleteWhenFinished: true);

    internal WordAssets AssetsOf(CurriculumWord word) => AssetLoader.Get<WordAssets>(word.ID)!;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        PelicanManager = new PelicanManager(this);
        FishingControl = new FishingControl(this);
        Hud = new FishingHUD(this);
        FishManager = new FishManager(this, PelicanManager);
        FishingOtter = new FishingOtter(this, FishManager);
        Effect.Initialize(
            this, Particles.Bubbles, Particles.FishActivateEffect, Particles.FishPerfect, Particles.HitPerfect, Particles.HitSweet,
            Particles.OtterEat, Particles.PelicanEat,
            Particles.PelicanPerfect, Particles.PelicanReject, Particles.Splash, Particles.SplashWithRipple, Particles.WowTrailBig, Particles.WowTrailSmall);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return Asset.LoadAsync<AnimatorAsset>(ChildMoves, this);
        yield return AssetLoader.LoadWords();
        PelicanManager.SetLearningData([.. ActivityData.CurriculumWords!.OfType<CurriculumWord>()]);
    }

    protected override IEnumerator RunActivityInternal()
    {
        var blocker = NewTransient();
        ActivitySequence.CommonUIBlockers.Add(blocker);
        yield return base.RunActivityInternal();
        _hasPushedMoves = true;
        yield return Child.Controller.PushAnimatorController(ChildMoves);
        FishManager.CreateFishLanes();
        Hud.Instantiate();
        FishingControl.FishHooked += HandleFishHooked;
        SetWaterSurfaceVisible(false);

        yield return PelicanManager.SpawnPelicans(isFirstRound: true);
        PelicanManager.CurrentPelican!.AnimateBeingPromoted();
        blocker.Delete();
        for (GameRound = 0; GameRound < Rounds; GameRound++)
            yield return PlayRound();

        yield return SomeDelayTime;
        yield return FishingControl.Finish();
        SetResult(Hud.Score, Rounds);
        Completed = true;
    }

    private static void Report(string deed) =>
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{EngineActivityType.Fishing}/{deed}");

    private IEnumerator PlayRound()
    {
        // The last two pelicans are there already when their turn comes.
        if (GameRound is > 0 and < Rounds - 2)
            yield return PelicanManager.SpawnPelicans(isFirstRound: false);
        FishingActivityState = ActivityState.PelicansLanded;
        var pelican = PelicanManager.CurrentPelican!;

        // A quick child hooks its fish while the pelican still speaks.
        IsBrandnewPelicanAndHasNotGotCorrectFish = true;
        FishManager.SpawnAllFish();
        if (!FishingControl.DidIntialiseRodAndBaitController)
            yield return PlayerCastsFishingRod();
        yield return pelican.PlaySound(mandatory: true);
        pelican.KeepAnnoucing();
        FishingControl.Bait.HaveControl = PelicanManager.TapPlaySound = true;
        FishingActivityState = ActivityState.DoFishing;
        yield return pelican.WaitUntilFishFed;

        FishingActivityState = ActivityState.PelicanFed;
        PelicanManager.TapPlaySound = false;
        _isLastRoundOver = GameRound == Rounds - 1;
        FishingControl.Bait.HaveControl &= !_isLastRoundOver;
        PelicanManager.PromoteNextPelican();
        PelicanManager.FlyPelicanAway(pelican);
        RoundEnded?.Invoke();
    }

    private IEnumerator PlayerCastsFishingRod()
    {
        Look(AreaDetail.CastingRodCamera, seconds: 2);
        yield return 1000;
        FishingOtter.Enter();
        yield return 1000;
        yield return FishingControl.InitialiseRodAndBaitController();
        FishingActivityState = ActivityState.FishingRodPlaced;
        yield return ActivityCamera!.SetCamera(AreaDetail.ActivityCamera!, LerpMode.Smooth);
    }

    private void Look(RuntimeObjectCamera view, float seconds) => ActivityCamera!.SetCamera(view, LerpMode.Smooth, seconds);

    private void HandleFishHooked(FishBase fish)
    {
        Report("HookedFish");
        Play(Sounds.hook);
        if (fish.IsSpecialFish)
        {
            fish.PullToOtter(FishingOtter);
            return;
        }

        var pelican = PelicanManager.CurrentPelican!;
        var correct = pelican.IsCorrect(fish);
        RegisterResult(pelican.Data.Word, correct);
        if (correct)
        {
            pelican.SuspendAnnoucing();
            FishManager.MakeOtherGenericFishLeave(fish);
        }
        else
        {
            FishManager.SetOtherGenericFishTapable(false, fish);
        }

        ActivityManager.FireNextRoundVisible();
        Look(AreaDetail.LookingUpCamera, LookSeconds);
        fish.PullToPelican(pelican, LookAtTheFish, eaten => FlightEnded(fish, eaten));
    }

    /// <summary>Every wrong fish counts against the word; the right one counts for it only at the first try.</summary>
    private void RegisterResult(CurriculumWord word, bool correct)
    {
        if (!correct || IsBrandnewPelicanAndHasNotGotCorrectFish)
        {
            LearningElementTracker?.RegisterResult(word.ID, ActivityData.LearningCategory, correct);
            NumberOfCorrectFish += correct ? 1 : 0;
        }

        IsBrandnewPelicanAndHasNotGotCorrectFish = false;
    }

    private void LookAtTheFish()
    {
        if (!_isLastRoundOver)
            Look(AreaDetail.ActivityCamera!, LookSeconds);
    }

    private void FlightEnded(FishBase fish, bool eaten)
    {
        if (!eaten)
        {
            FishManager.SetOtherGenericFishTapable(true, fish);
            return;
        }

        Hud.Score = NumberOfCorrectFish;
        FishingOtter.Clap();
        Report("CaughtCorrectedFish");
    }
}
