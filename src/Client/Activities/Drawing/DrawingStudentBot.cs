using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;
using Garden = Client.Areas.Generated.Formal_GardenAreaData.Global;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentArtClassAnimController.StudentArtClassAnimControllerAnimations;

namespace Client.Activities.Drawing;

/// <summary>A classmate who sets up an easel, paints, names the picture, and sits down when it has been judged.</summary>
public sealed class DrawingStudentBot : StudentBot
{
    private const float CrossfadeSeconds = 0.3f;
    private const float BriskAcceleration = 10;
    private const int LeastAcceleration = 4;
    private const int MostAcceleration = 11;
    private const float CloseUpFieldOfView = 65;
    private const float ZoomInSeconds = 1.75f;
    private const int StepAsideTimeoutMs = 5000;
    private const int BeforeZoomMs = 500;
    private const int AfterZoomMs = 100;
    private const int BeforeSpeakingMs = 150;
    private const int PackingMs = 1617;

    private static readonly Animation[] WaysToSitDown =
        [Moves.IdleSittingTransition11, Moves.IdleSittingTransition21, Moves.IdleSittingTransition31, Moves.IdleSittingTransition41];

    private readonly DrawingActivity _activity;
    private readonly DrawingBotPaintingLogic _paintLogic;
    private readonly RuntimeObject _paintingPosition;

    /// <summary>Whether the classmate has named the picture, and is not speaking.</summary>
    private bool _canRepeatTitle;

    /// <param name="outfitData">The look of a classmate from the child's class; null for a character of the stories.</param>
    public DrawingStudentBot(DrawingActivity activity, DrawingActivity.PainterData painter, ActorNames actorName, int index, StudentData? outfitData)
        : base(activity, actorName, Gender.Girl)
    {
        _activity = activity;
        Index = index;
        _paintLogic = new DrawingBotPaintingLogic(this, activity);
        _paintingPosition = Garden.DrawingActivity_DrawingPositions.Objects![index];
        Seat = Garden.DrawingActivity_SittingPositions.Objects![index];
        DrawingEasel = new Easel(activity, painter);
        if (outfitData != null)
            Data = new StudentData(outfitData) { Hat = outfitData.Hat };
    }

    /// <summary>Raised by a press anywhere on the screen while the title can be repeated.</summary>
    public event Action? OnClick;

    public Easel DrawingEasel { get; }

    /// <summary>The index of the classmate's painting position and of its seat. Not used at present.</summary>
    public int Index { get; }

    public RuntimeObject Seat { get; }

    /// <summary>The animation with which the classmate sat down; null until then.</summary>
    public Animation? SittingAnimation { get; private set; }

    public override Vector3 InteractionPoint => DrawingEasel.InteractionPoint;

    public override bool ForceUseDynamicCamera => true;

    /// <summary>A routine in which the classmate comes in, sets up the easel and begins to paint.</summary>
    public IEnumerator Start()
    {
        ActorController.Warp(Garden.DrawingActivity_ArtStudentsSpawnPoint);
        yield return WalkToDoPaintingPosition();
        yield return SetupEasel();
    }

    public IEnumerator RevealPainting()
    {
        yield return _paintLogic.FinishPainting();
        yield return StandNextToPainting();
        DrawingEasel.StartBouncing();
    }

    public IEnumerator AnnouncePainting(Action onCameraZoomedIn)
    {
        DrawingEasel.EnableGraphicsRaycasters(true);
        yield return BeforeZoomMs;
        yield return _activity.ActivityCamera!.MoveTo(GetCamera(), ZoomInSeconds);
        onCameraZoomedIn();
        yield return AfterZoomMs;
        if (_activity.GameMode == DrawingActivity.Mode.Read)
            yield return WritePaintingTitle();
        yield return AnnouncePaintingTitle();
    }

    public IEnumerator PutAwayEasel(bool sitdown)
    {
        _paintLogic.RemoveProps();
        DrawingEasel.Pack();
        PlayAnimation(Moves.ArtclassEaselPack, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        yield return PackingMs;
        DrawingEasel.SetActive(false);
        if (sitdown)
            NewCoroutine(GoAndSitDown);
    }

    /// <summary>Presents the painting with a gesture, or waits beside it.</summary>
    public void FacePainting(bool indicateToPainting) =>
        PlayAnimation(indicateToPainting ? Moves.ArtclassTalkEnter : Moves.ArtclassZoomIdle, crossfadeDuration: CrossfadeSeconds);

    /// <summary>The close-up of the easel.</summary>
    public RuntimeObjectCamera GetCamera() => new()
    {
        Position = DrawingEasel.Layout.CameraSpot.Position,
        Rotation = DrawingEasel.Layout.CameraSpot.Rotation,
        Fov = CloseUpFieldOfView,
        Mode = CameraMode.Fixed,
    };

    /// <summary>Repeats the title when the classmate is tapped.</summary>
    public void HandleInput()
    {
        if (!_canRepeatTitle || !DrawingEasel.IsShowingPainting || !VelmontInput.GetMouseButtonDown(0))
            return;
        OnClick?.Invoke();
        if (DrawingActivity.Child.Controller.GetRaycastResultAtMousePos(VelmontInput.mousePosition).Physical == this)
            NewCoroutine(SayTitle);
    }

    /// <summary>The classmate with its hat and its dependants.</summary>
    internal List<Transient> WithBelongings() =>
        Customizer?.Hat is { } hat ? [this, hat, .. GetDependantsRecursive()] : [this, .. GetDependantsRecursive()];

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        DrawingEasel.Instantiate();
        DrawingEasel.SetActive(false);
        ApplyOutfits();
        IgnoreRaycast = true;
        ActorController.PushAnimatorControllerImmediately(_activity.ArtClassAnimatorController);
    }

    private IEnumerator WalkToDoPaintingPosition()
    {
        ActorController.Acceleration = BriskAcceleration;
        yield return this.SetOutFor(_paintingPosition.Position);
        this.StandStill();
        yield return this.TurnTo(_paintingPosition.Rotation);
    }

    private IEnumerator SetupEasel()
    {
        var facing = _paintingPosition.Rotation;
        DrawingEasel.Unpack(_paintingPosition.Position + Vector3.Transform(Vector3.UnitZ, facing), facing * Rotations.FromEuler(0, 180, 0));
        yield return NewAnimation(Moves.ArtclassEaselUnpack);
        _paintLogic.AddPaintBrushAndPaletteProps();
        yield return NewAnimation(Moves.ArtclassPickup);
        _paintLogic.StartPainting();
    }

    /// <summary>A routine that brings the classmate exactly to its spot beside the painting, even if the walk fails, so that the close-up shows both.</summary>
    private IEnumerator StandNextToPainting()
    {
        var spot = DrawingEasel.Layout.ArtistSpot;
        ActorController.Acceleration = Rand.NextInt(LeastAcceleration, MostAcceleration + 1);
        var walk = this.SetOutFor(spot.Position);
        walk?.NewScheduleOnce(StepAsideTimeoutMs, walk.Delete);
        yield return walk;
        this.StandStill();
        ActorController.Position = spot.Position;
        yield return this.TurnTo(spot.Rotation);
    }

    private IEnumerator WritePaintingTitle()
    {
        _paintLogic.AddPaintBrushAndPaletteProps();
        yield return WalkToDoPaintingPosition();
        PlayAnimation(Moves.ArtclassWriting, crossfadeDuration: CrossfadeSeconds);
        yield return DrawingEasel.WriteTitle();
        yield return StandNextToPainting();
        FacePainting(false);
    }

    private IEnumerator AnnouncePaintingTitle()
    {
        yield return this.Face(_activity.ActivityCamera!.Position);
        FacePainting(true);
        yield return ActorController.WaitUntilCurrentAnimStateIsOnly(Moves.ArtclassZoomIdle);
        yield return BeforeSpeakingMs;
        yield return SayTitle();
        IgnoreRaycast = false;
    }

    private IEnumerator SayTitle()
    {
        _canRepeatTitle = false;
        PlayAnimation(Moves.ArtclassTalk, crossfadeDuration: CrossfadeSeconds);
        yield return DrawingEasel.PlaySentence();
        if (DrawingEasel.IsShowingPainting)
            FacePainting(false);
        _canRepeatTitle = true;
    }

    private IEnumerator GoAndSitDown()
    {
        yield return this.SetOutFor(Seat.Position);
        yield return this.TurnTo(Seat.Rotation);
        var way = Rand.RandomItem(WaysToSitDown);
        PlayAnimation(way, crossfadeDuration: CrossfadeSeconds);
        ActorController.SetAsStatic();
        SittingAnimation = way;
    }
}
