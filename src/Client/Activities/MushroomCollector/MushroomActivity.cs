using System;
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities.MushroomCollector.Abilities;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Activities.MushroomCollector.Physicals;
using Client.Activities.MushroomCollector.Variants;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector;

/// <summary>The squirrel names a word, three children run to its picture, and all pick what grows there: six times.</summary>
public sealed partial class MushroomActivity(
    MushroomActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor variationExecutor,
    ILearningElementTracker? learningElementTracker)
    : ActivityMainLoopCustomArea<GenericActivityAssetLoader<MushroomActivityData>, MushroomActivityData>(
        activityData, activitySequence, variationExecutor, learningElementTracker)
{
    public const int RoundCount = 6;

    private const int LastLookMs = 3000;

    private MushroomActivityGameState? _gameState;
    private PhysicalGeneric _gate = null!;
    private BetweenRoundPullMushroom _betweenRoundPullMushroom = null!;
    private Squirrel _squirrel = null!;
    private Texture _squirrelTexture = null!;
    private bool _shouldHandleInput = true;
    private bool _playerHasGameMoves;

    public event Action<Mushroom, Student>? MushroomCollected;

    public MushroomCollectors Collectors { get; private set; } = null!;

    public MushroomCollectorHud Hud { get; private set; } = null!;

    public PresentOptions PresentOptions { get; private set; } = null!;

    public AnimatorAsset StudentMushroomAnimController { get; private set; } = null!;

    public MushroomActivityAreaCollection.AreaDetail AreaDetail => (MushroomActivityAreaCollection.AreaDetail)SelectedAreaDetail;

    public MushroomActivityVariant ActivityVariant => (MushroomActivityVariant)SelectedAreaDetail.Variant!;

    /// <summary>The child, and then the classmates.</summary>
    public List<Student> Students => [Child, .. Collectors.Collectors];

    public override object? BackgroundMusicFMODKey => AreaDetail.Bgm?.FMODEventKey;

    private static Player Child => GameWorldRuntime.Player;

    public override RuntimeObjectCamera? GetStartCameraData() => AreaDetail.ActivityCamera;

    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset()
    {
        var spared = base.GetTransientsToExcludeFromPhysicalsReset();
        foreach (var bot in Collectors.Collectors)
        {
            spared.AddRange([bot, .. bot.GetDependantsRecursive()]);
            if (bot.Customizer.Hat is { } hat)
                spared.Add(hat);
        }

        return spared;
    }

    /// <summary>Plays a sound of the game as it sounds in this place. All of them tell the places apart in the same way.</summary>
    public void Play(Sounds sound) =>
        PlayOneShot(sound, FMOD.Generated.BankEvents.FMODBanks.Mushroom_Bank.MushroomAppear.Parameters.MushroomGameVariations);

    public void StudentCollectedMushroom(Mushroom mushroom, Student student)
    {
        MushroomActivityGameState.GetUserState(student).MushroomCount += mushroom.Value;
        MushroomCollected?.Invoke(mushroom, student);
    }

    public override void HandleInput()
    {
        if (_shouldHandleInput && IsRunning)
            Child.HandleInput();
    }

    public override void Suspend()
    {
        base.Suspend();
        _shouldHandleInput = false;
        Child.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        _shouldHandleInput = !Completed;
        Child.Resume();
    }

    public override IEnumerator Cleanup()
    {
        _shouldHandleInput = false;
        // Nothing that is still under way may hold the child again.
        Ability.Clear();
        Mushroom.DeleteAll();
        yield return PresentOptions.Cleanup();
        PresentOptions.Delete();
        _gameState?.Destroy();
        ReleasePlayer();
        if (_playerHasGameMoves)
            yield return Child.Controller.PopAnimationController();
        _playerHasGameMoves = false;
    }

    protected override void CreatePhysicals()
    {
        _squirrel = new Squirrel(this) { UseNameTag = false };
        _betweenRoundPullMushroom = new BetweenRoundPullMushroom(this);
        Collectors = new MushroomCollectors(this);
        PresentOptions = new PresentOptions(this, _squirrel);
        Hud = new MushroomCollectorHud(this);
        _gate = new PhysicalGeneric(this, ActivityVariant.Gate);
        var looks = ActivityVariant;
        Effect.Initialize(
            this, looks.ShockwaveEffect, looks.StunnedEffect, looks.BombEffect, looks.UpdraftEffect, looks.BoostPowerupEffect, looks.MagnetPowerupEffect);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var outfit = Asset.LoadAsync<Texture>(ActivityVariant.NPCOutfitTexture!, this);
        var moves = Asset.LoadAsync<AnimatorAsset>(Client.Assets.World.Physicals.Actors_.Player.StudentMushroomAnimController, this);
        yield return NewBarrier(AssetLoader.LoadWords(), outfit, moves);
        _squirrelTexture = outfit.Value;
        StudentMushroomAnimController = moves.Value;
    }

    protected override void PostLoad() => PresentOptions.SpawnBeds();

    protected override IEnumerator RunActivityInternal()
    {
        var flags = Pellora.WorldService!.FlagStore;
        var playCount = flags.GetValue(InGameFlags.MushroomActivity_PlayCont, 0);
        GardenBed.SetupSpecialMushroomChances(playCount, RoundCount);
        SetStage();
        yield return NewBarrier(PreparePlayer(), Collectors.StartStudents(StudentMushroomAnimController));
        yield return Cinecamera.LerpDuration;
        yield return base.RunActivityInternal();

        for (var round = 0; round < RoundCount; round++)
            yield return PlayRound(round);

        yield return LastLookMs;
        SetResult(_correctAnswersGiven, RoundCount);
        Completed = true;
        flags.Set(InGameFlags.MushroomActivity_PlayCont, playCount + 1);
    }

    private static void ReleasePlayer()
    {
        var legs = Child.Controller;
        Child.Resume();
        legs.Unfreeze();
        legs.SpeedMultiplier = ActorController.DefaultSpeedMultiplier;
        legs.DefaultJourneySpeed = JourneySpeed.Best;
        legs.DenialOfMoving = false;
        Child.PlayAnimation(ActorAnimations.Default);
    }

    private void SetStage()
    {
        _gameState = new MushroomActivityGameState(Students);
        _squirrel.Instantiate();
        _squirrel.SetTexture(_squirrelTexture);
        _squirrel.ActorController.Warp(AreaDetail.Squirrel);
        _squirrel.ActorController.SetAsStatic();
        _squirrel.IgnoreRaycast = true;
        PresentOptions.CreateProps();
        Hud.Instantiate();
        _betweenRoundPullMushroom.Instantiate(AreaDetail.Centre.Position);
        if (AreaDetail.Gate is { } place)
            _gate.Instantiate(place);
    }

    private IEnumerator PreparePlayer()
    {
        Child.Controller.SpeedMultiplier = Settings.RunSpeed;
        Child.Controller.DefaultJourneySpeed = JourneySpeed.Run;
        _playerHasGameMoves = true;
        yield return Child.Controller.PushAnimatorController(StudentMushroomAnimController);
    }
}
