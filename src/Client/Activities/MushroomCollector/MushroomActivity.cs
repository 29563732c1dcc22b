/*
 * Runs one game of six rounds, from building the scene to handing the child back to the world.
 * CreatePhysicals builds the objects and LoadAllContent fetches words, texture and animations;
 * RunActivityInternal needs both before it sets the stage, registers the collectors and calls
 * PlayRound for each round. PlayRound counts the right answers in _correctAnswersGiven, from which
 * the result is made at the end. Taps reach the child only while _shouldHandleInput is set and the
 * state is no longer NotStarted. Cleanup empties static collections and undoes changes to the
 * child, since both outlive the activity.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Account;
using Client.Activities.MushroomCollector.Abilities;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Activities.MushroomCollector.Particles;
using Client.Activities.MushroomCollector.Physicals;
using Client.Activities.MushroomCollector.Variants;
using Client.Cinecameras;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using CommonEffects = Client.Assets.Common.Effects;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector;

/// <summary>In each of six rounds the squirrel asks for a word, and three children each run to a picture. At the right one, mushrooms grow for all.</summary>
/// <remarks>Those who chose a wrong picture are knocked down first, and so begin to pick later.</remarks>
public sealed partial class MushroomActivity(
    MushroomActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor variationExecutor,
    ILearningElementTracker? learningElementTracker)
    : ActivityMainLoopCustomArea<GenericActivityAssetLoader<MushroomActivityData>, MushroomActivityData>(
        activityData, activitySequence, variationExecutor, learningElementTracker)
{
    public const int RoundCount = 6;

    private const int LastLookMs = 3000;

    /// <summary>
    /// Null until RunActivityInternal has set the stage, so Cleanup has to allow for a game that
    /// ends earlier.
    /// </summary>
    private MushroomActivityGameState? _gameState;
    private PresentOptions _presentOptions = null!;
    private PhysicalGeneric? _gate;
    private BetweenRoundPullMushroom _betweenRoundPullMushroom = null!;
    private Squirrel _squirrel = null!;
    private Texture _squirrelTexture = null!;
    private bool _shouldHandleInput = true;

    /// <summary>Raised when all mushrooms of a round have been picked, and the answer has been judged. Not used at present.</summary>
    public event Action? MushroomsSpawned;

    public event Action<Mushroom, Student>? MushroomCollected;

    /// <summary>Raised with the place of the right bed, when the time to choose is over.</summary>
    public event Action<Vector3>? CorrectBedIdentified;

    public MushroomCollectors Collectors { get; private set; } = null!;

    public MushroomCollectorHud Hud { get; private set; } = null!;

    public AnimatorAsset StudentMushroomAnimController { get; private set; } = null!;

    public MushroomActivityAreaCollection.AreaDetail AreaDetail => (MushroomActivityAreaCollection.AreaDetail)SelectedAreaDetail;

    public MushroomActivityVariant ActivityVariant => (MushroomActivityVariant)SelectedAreaDetail.Variant!;

    private static Player Child => GameWorldRuntime.Player;

    /// <summary>Returns the classmates with their hats, because they celebrate with the child.</summary>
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

    /// <summary>Plays a sound of the game in the variant of this place. All sounds share the parameter that selects it.</summary>
    public void Play(Sounds sound) =>
        PlayOneShot(sound, FMOD.Generated.BankEvents.FMODBanks.Mushroom_Bank.MushroomAppear.Parameters.MushroomGameVariations);

    /// <summary>
    /// Adds the mushroom's value before raising the event, so that listeners who read the count see
    /// the new total: a count of 5 and a value of 2 give 7. Throws if the student has no state in a
    /// running game.
    /// </summary>
    public void StudentCollectedMushroom(Mushroom mushroom, Student student)
    {
        MushroomActivityGameState.GetUserState(student).MushroomCount += mushroom.Value;
        MushroomCollected?.Invoke(mushroom, student);
    }

    public void CorrectGardenBedIdentifiedHandler(Vector3 position) => CorrectBedIdentified?.Invoke(position);

    public override void HandleInput()
    {
        base.HandleInput();
        // A tap while the place is still being set up would choose a bed before there is a question.
        if (_shouldHandleInput && MushroomActivityState != ActivityState.NotStarted)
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
        // After the last round, a pause and return must not give the taps back to the child, so
        // this depends on Completed.
        _shouldHandleInput = !Completed;
        Child.Resume();
    }

    public override IEnumerator Cleanup()
    {
        _shouldHandleInput = false;
        // This and the next steps clear static state, which would otherwise carry over into the
        // next game.
        PresentOptions.Instance = null;
        Mushroom.Mushrooms.Clear();
        // With the instance gone, GetUserState throws, so the steps that follow must not ask for a
        // collector's state.
        _gameState?.Destroy();
        Ability.Clear();
        PowerupParticle.Clear();
        ReleasePlayer();
        yield return _presentOptions.Cleanup();
        yield return base.Cleanup();
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _squirrel = new Squirrel(this) { UseNameTag = false };
        _betweenRoundPullMushroom = new BetweenRoundPullMushroom(this);
        Collectors = new MushroomCollectors(this);
        // Takes the squirrel, which therefore has to be made first.
        _presentOptions = new PresentOptions(this, _squirrel);
        _presentOptions.CorrectBedIdentified += CorrectGardenBedIdentifiedHandler;
        Hud = new MushroomCollectorHud(this);
        // SetStage tests the same condition before it places the gate. The two must stay alike, or
        // it would use a gate that was never made.
        if (AreaDetail.Gate != null)
            _gate = new PhysicalGeneric(this, ActivityVariant.Gate);
        Effect.Initialize<CommonEffects>(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        // Both loads start before the barrier and run alongside that of the words. Their values
        // are read only when all three are done.
        var outfit = Asset.LoadAsync<Texture>(ActivityVariant.NPCOutfitTexture!, this);
        var moves = Asset.LoadAsync<AnimatorAsset>(Client.Assets.World.Physicals.Actors_.Player.StudentMushroomAnimController, this);
        yield return NewBarrier(AssetLoader.LoadWords(), outfit, moves);
        _squirrelTexture = outfit.Value;
        StudentMushroomAnimController = moves.Value;
    }

    protected override void PostLoad() => _presentOptions.SpawnBeds();

    protected override IEnumerator RunActivityInternal()
    {
        var changingController = PushPlayerController(StudentMushroomAnimController);
        // The child already sees the place while the animations load.
        SetStage();
        // Has to come before the rounds: sending a classmate to a bed, knocking someone down and
        // counting a mushroom all look up a state, and the lookup throws without one.
        _gameState = CreateGameState();
        yield return changingController;
        Child.Controller.SpeedMultiplier = Settings.RunSpeed;
        Child.Controller.DefaultJourneySpeed = JourneySpeed.Run;
        var flags = Pellora.WorldService!.FlagStore;
        // Read before the first round and written back, plus one, only after the last. A game that
        // begins with 2 stores 3, while one that is left early keeps 2, and the next game sets its
        // special mushroom chances from the same number.
        var playCount = flags.GetValue(InGameFlags.MushroomActivity_PlayCont, 0);
        yield return Collectors.StartStudents(StudentMushroomAnimController);
        _presentOptions.CreateProps();
        GardenBed.SetupSpecialMushroomChances(playCount, RoundCount);
        yield return Cinecamera.LerpDuration;
        yield return base.RunActivityInternal();

        for (var round = 0; round < RoundCount; round++)
            yield return PlayRound(round);

        yield return LastLookMs;
        // PlayRound adds at most one for each round, so the count lies between 0 and 6.
        SetResult(_correctAnswersGiven, RoundCount);
        Completed = true;
        flags.Set(InGameFlags.MushroomActivity_PlayCont, playCount + 1);
        _shouldHandleInput = false;
    }

    /// <summary>
    /// Takes back what the game may have left on the child at whatever moment it ends: a pause, the
    /// slower speed, running as the default, a freeze, a prop, an animation or the ban on walking.
    /// A new effect on the child that can outlast a round needs its counterpart here.
    /// </summary>
    private static void ReleasePlayer()
    {
        var controller = Child.Controller;
        Child.Resume();
        controller.SpeedMultiplier = ActorController.DefaultSpeedMultiplier;
        controller.Unfreeze();
        Child.RemoveProp();
        controller.DefaultJourneySpeed = JourneySpeed.Best;
        Child.PlayAnimation(ActorAnimations.Default);
        // Runs on the child and is not waited for, so walking is allowed below however far this
        // has come.
        Child.NewCoroutine(static () => PresentOptions.IGetBackUp(Child));
        controller.DenialOfMoving = false;
        controller.SetAgentActive(true);
    }

    /// <summary>
    /// Brings in what CreatePhysicals has built, with the texture from LoadAllContent. It runs
    /// before the game state is created, so nothing here may look up a collector's state.
    /// </summary>
    private void SetStage()
    {
        _squirrel.Instantiate();
        _squirrel.SetTexture(_squirrelTexture);
        _squirrel.ActorController.Warp(AreaDetail.Squirrel);
        _squirrel.ActorController.SetAsStatic();

        Hud.Instantiate();
        Hud.SetBots(Collectors.Collectors);
        if (AreaDetail.Gate is { } place)
            _gate!.Instantiate(place);
        _betweenRoundPullMushroom.Instantiate(AreaDetail.Centre.Position);
    }

    /// <summary>
    /// The constructor makes the new object the static instance that GetUserState and Students
    /// read. The child is added before the classmates, because the states keep the order in which
    /// they were added.
    /// </summary>
    private MushroomActivityGameState CreateGameState()
    {
        var state = new MushroomActivityGameState(this);
        state.AddUser(Child);
        Collectors.Collectors.ForEach(state.AddUser);
        return state;
    }
}
