/*
 * Runs the art class from loading to the final result. LoadAllContent chooses the words and loads
 * what the painters need; RunActivityInternal plays the opening, gives the painters their turns in
 * random order and sets the result. PlayTurn reveals a painting and waits on its easel, while the
 * visit to that easel runs in a coroutine of its own, started by the child's interaction. The two
 * share CurrentPainter and GameState. The stork and the chest belong to the garden, not to the
 * activity, so Suspend, Resume and Cleanup handle them explicitly.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Areas;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens;
using Client.Screens.Common;
using Client.Stories;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Effects = Client.Assets.Activities.Drawing.Effects;
using Garden = Client.Areas.Generated.Formal_GardenAreaData.Global;

namespace Client.Activities.Drawing;

/// <summary>The art class. Classmates paint words and give their pictures titles, and the child decides for each whether the title is true.</summary>
public sealed partial class DrawingActivity : ActivityMainLoop<GenericActivityAssetLoader<DrawingActivityData>, DrawingActivityData>
{
    internal static readonly Type NarratorVoice = typeof(Client.Assets.Activities.VoiceOver.Narrator);
    internal static readonly Type StudentVoice = typeof(Client.Assets.Activities.VoiceOver.Student);

    /// <summary>The shortest time that a state lasts, so that the tutor cannot miss it.</summary>
    private const int StatePauseMs = 100;

    private const int NextTurnMs = 1000;
    private const int BeforeRevealMs = 800;
    private const int AfterTurnMs = 2000;

    private readonly DrawingActivityIntro _artChestCinematic;
    private readonly Formal_Garden _formalGarden;
    /// <summary>
    /// One classmate for each painting position placed in the garden. This is also the number of
    /// words needed and the highest number in the result.
    /// </summary>
    private readonly int _numStudents = Garden.DrawingActivity_DrawingPositions.Objects!.Length;

    public DrawingActivity(DrawingActivityData? data, ActivitySequence sequence, ILearningElementTracker? tracker) : base(data, sequence, tracker)
    {
        // The activity can only be created while the formal garden is the current area; in another
        // area the cast fails.
        _formalGarden = (Formal_Garden)AreaManager.Instance!.Current!;
        Stork = (Stork)_formalGarden.NPCManager.NPCs[ActorNames.Stork].Actor;
        _artChestCinematic = new DrawingActivityIntro(this);
        Hud = new DrawingHUD(this);
    }

    public event Action? RoundEnded;

    public enum Mode
    {
        Read = 0,
        Listen = 1,
    }

    public enum ActivityGameState
    {
        NotStarted = 0,
        CinemeticBegan = 1,
        CinemeticEnded = 2,
        BotPaintingBegan = 3,
        BotPaintingEnded = 4,
        CameraZoomIn = 5,
        CameraZoomedIn = 6,
        BotAnnounced = 7,
        AnswerChosen = 8,
        CorraReacted = 9,
    }

    public Mode GameMode => ActivityData.GameMode;

    public ActivityGameState GameState { get; private set; }

    public Stork Stork { get; }

    public DrawingHUD Hud { get; }

    /// <summary>
    /// This and ArtClassAnimatorController are null until LoadAllContent has set them.
    /// </summary>
    public Sprite BackgroundSprite { get; private set; } = null!;

    public AnimatorAsset ArtClassAnimatorController { get; private set; } = null!;

    public override object? BackgroundMusicFMODKey => Garden.SceneAudio_ArtclassBgm.FMODEventKey;

    /// <summary>Whether the opening is over and the child may walk to the easels.</summary>
    internal bool ActivityIsReady { get; private set; }

    internal static Player Child => GameWorldRuntime.Player;

    internal AnimatorAsset CameraAnimatorController => _artChestCinematic.CameraAnimatorController;

    internal ArtChest Chest => _formalGarden.ArtChest;

    public override RuntimeObjectCamera GetStartCameraData() => Garden.DrawingActivity_InitialCam;

    /// <summary>
    /// Keeps the row of stars and the painters with their belongings out of the reset of physicals.
    /// </summary>
    public override List<Transient> GetTransientsToExcludeFromPhysicalsReset() => [Hud, .. Painters.SelectMany(static painter => painter.Bot.WithBelongings())];

    public override void HandleInput()
    {
        if (!ActivityIsReady || ActivitySequence.IsSuspended)
            return;
        base.HandleInput();
        // A press on an answer would otherwise end the child's visit at the easel.
        if (!ViewingSequence)
            Child.HandleInput();
        // The current bot still receives input during a visit, when the child does not. Before the
        // first turn there is none.
        CurrentPainter?.Bot.HandleInput();
    }

    public override void Suspend()
    {
        base.Suspend();
        Stork.Suspend();
        Chest.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        ResumeGarden();
    }

    public override IEnumerator Cleanup()
    {
        ActivityIsReady = false;
        // The activity may end while it is suspended, and the stork and the chest outlive it, so
        // they must be resumed here.
        ResumeGarden();
        Stork.StopViewingPaintings();
        ResetReactions();
        // A visit that was cut short may have left the butterflies hidden.
        ShowButterflies(true);
        Child.Controller.DenialOfMoving = false;
        ReleaseChild();
        yield return _artChestCinematic.Cleanup();
        yield return base.Cleanup();
    }

    public override void RestartingActivity()
    {
        Stork.ReturnToSeat();
        Chest.CloseChest();
    }

    /// <summary>Ends the child's visit at an easel, so that it can walk again.</summary>
    internal static void ReleaseChild()
    {
        Child.Controller.CancelCurrentInteraction();
        Child.PlayAnimation(ActorAnimations.Default);
        Child.Controller.SetAsMobile();
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        // Creates one bot for each entry in Painters, so ChoosePaintings must have run before.
        CreatePainters();
        PaintThrow.Prepare(this);
        WowCameraPaintSplat.Prepare(this);
        WowPaintFrenzyEffect.Prepare(this);
        Effect.Initialize(this, Effects.StarSpawn, Effects.StarCollect);
    }

    protected override IEnumerator LoadAllContent()
    {
        // ChoosePaintings takes one word per position. With six positions, five words would leave
        // one without a painter, so loading stops here instead.
        Assert.True(
            ActivityData.CurriculumWords!.Count >= _numStudents,
            "We don't have enough learning data to work with | ActivityData.DisplayName: {0}", ActivityData.DisplayName!);
        yield return NewBarrier(AssetLoader.LoadWords(), AssetLoader.LoadNoneQuestionStructures([NarratorVoice, StudentVoice]));
        // Needs the words and structures that the barrier above has waited for, since it looks up
        // their assets at once.
        ChoosePaintings();
        yield return _artChestCinematic.Load();
        // Both loads start before the barrier waits, so they run side by side. Their values are
        // read only after it.
        var moves = Asset.LoadAsync<AnimatorAsset>(Client.Assets.World.Physicals.Actors_.Player.StudentArtClassAnimController, this);
        var background = Asset.LoadAsync<Sprite>(ActivityData.BackgroundImageKey, this);
        yield return NewBarrier(moves, background);
        ArtClassAnimatorController = moves.Value;
        BackgroundSprite = background.Value;
        // The base loads the painters and their easels, which need everything above.
        yield return base.LoadAllContent();
        Hud.Instantiate();
        // The row of stars would cover the stork's head in the intro.
        Hud.SetActive(false);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return PushPlayerController(ArtClassAnimatorController);
        Stork.StartArtClassActivity(this);
        yield return Enter(ActivityGameState.CinemeticBegan);
        // The cinematic does not start behind an open game menu.
        while (CommonUI.IsInGameMenuOpen)
            yield return null;
        yield return _artChestCinematic.StartCinematic();
        Hud.SetActive(true);
        yield return Enter(ActivityGameState.CinemeticEnded);
        // From here on HandleInput lets input through, so the child cannot walk during the
        // opening.
        ActivityIsReady = true;
        // The turns run strictly one after another, as each is waited for before the next begins.
        foreach (var painter in Rand.ToRandomizedOrder(Painters))
            yield return PlayTurn(painter);
        Stork.EndArtClassActivity();
        SetResult(Hud.StarCount, _numStudents);
        Completed = true;
    }

    private IEnumerator PlayTurn(PainterData painter)
    {
        yield return NextTurnMs;
        StudentNPC = painter.Bot;
        // Must be set before the easel can be visited, because RegisterResult and
        // DisplayTeacherThoughtBubble read it.
        CurrentPainter = painter;
        yield return BeforeRevealMs;
        yield return Enter(ActivityGameState.BotPaintingBegan);
        // Not waited for, so that the stork walks while the painting is revealed.
        // RunViewingSequence waits for her arrival instead.
        _teachersWalk = NewCoroutine(() => Stork.ArtClassBehaviour!.WalkToPainting(painter.Easel));
        yield return painter.Bot.RevealPainting();
        // Holds the turn open until the easel is no longer available. NumPaintingsLeftToView
        // counts by the same object.
        yield return painter.Easel.Available;
        GameState = ActivityGameState.BotPaintingEnded;
        yield return AfterTurnMs;
        RoundEnded?.Invoke();
    }

    /// <summary>
    /// The state changes at once, and the returned timer lets the caller hold it for 100 ms.
    /// Without yielding on the timer, the next state could follow in the same frame.
    /// </summary>
    private Timer Enter(ActivityGameState state)
    {
        GameState = state;
        return NewTimer(StatePauseMs);
    }

    private void ResumeGarden()
    {
        // Suspend always suspends the stork and the chest together, so the stork's state stands
        // for both. The check lets Cleanup call this when nothing is suspended.
        if (!Stork.IsSuspended)
            return;
        Stork.Resume();
        Chest.Resume();
    }

    private void ShowButterflies(bool show) => _formalGarden._ButterfliesContainerGO?.Active = show;
}
