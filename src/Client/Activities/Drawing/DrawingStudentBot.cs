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
    private const float Crossfade = 0.3f;
    private const float BriskAcceleration = 10;
    private const float CloseUpFieldOfView = 65;
    private const float ZoomInSeconds = 1.75f;
    private const int StepAsidePatienceMs = 5000;
    private const int BeforeZoomMs = 500;
    private const int AfterZoomMs = 100;
    private const int BeforeSpeakingMs = 150;
    private const int PackingMs = 1617;

    private static readonly Animation[] WaysToSitDown =
        [Moves.IdleSittingTransition11, Moves.IdleSittingTransition21, Moves.IdleSittingTransition31, Moves.IdleSittingTransition41];

    private readonly DrawingActivity _activity;
    private readonly DrawingBotPaintingLogic _paintLogic;
    private readonly RuntimeObject _paintingPosition;
    private bool _canRepeatTitle;

    /// <param name="outfitData">The look of a real classmate; null for a child of the stories.</param>
    public DrawingStudentBot(DrawingActivity activity, DrawingActivity.PainterData painter, ActorNames actorName, int index, StudentData? outfitData)
        : base(activity, actorName, Gender.Girl)
    {
        _activity = activity;
        _paintLogic = new DrawingBotPaintingLogic(this, activity);
        _paintingPosition = Garden.DrawingActivity_DrawingPositions.Objects![index];
        Seat = Garden.DrawingActivity_SittingPositions.Objects![index];
        DrawingEasel = new Easel(activity, painter);
        if (outfitData != null)
            Data = new StudentData(outfitData) { Hat = outfitData.Hat, MarkToReloadMaterials = true };
    }

    /// <summary>Raised by any press while the title could be repeated.</summary>
    public event Action? OnClick;

    public Easel DrawingEasel { get; }

    public RuntimeObject Seat { get; }

    /// <summary>None until the classmate has sat down.</summary>
    public Animation? SittingAnimation { get; private set; }

    public override Vector3 InteractionPoint => DrawingEasel.InteractionPoint;

    public override bool ForceUseDynamicCamera => true;

    public IEnumerator Start()
    {
        ActorController.Warp(Garden.DrawingActivity_ArtStudentsSpawnPoint);
        yield return WalkToDoPaintingPosition();
        var facing = _paintingPosition.Rotation;
        DrawingEasel.Unpack(_paintingPosition.Position + Vector3.Transform(Vector3.UnitZ, facing), facing * Rotations.FromEuler(0, 180, 0));
        yield return NewAnimation(Moves.ArtclassEaselUnpack);
        _paintLogic.AddPaintBrushAndPaletteProps();
        yield return NewAnimation(Moves.ArtclassPickup);
        _paintLogic.StartPainting();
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
        yield return this.Face(_activity.ActivityCamera!.Position);
        PlayAnimation(Moves.ArtclassTalkEnter, crossfadeDuration: Crossfade);
        yield return this.UntilOnly(Moves.ArtclassZoomIdle);
        yield return BeforeSpeakingMs;
        yield return SayTitle();
        IgnoreRaycast = false;
    }

    public IEnumerator PutAwayEasel(bool sitdown)
    {
        IgnoreRaycast = true;
        _paintLogic.RemoveProps();
        DrawingEasel.Pack();
        PlayAnimation(Moves.ArtclassEaselPack, crossfadeDuration: Crossfade);
        yield return PackingMs;
        DrawingEasel.SetActive(false);
        if (sitdown)
            NewCoroutine(GoAndSitDown);
    }

    /// <summary>A tap on the classmate repeats the title.</summary>
    public void HandleInput()
    {
        if (!_canRepeatTitle || !DrawingEasel.IsShowingPainting || !VelmontInput.GetMouseButtonDown(0))
            return;
        OnClick?.Invoke();
        if (DrawingActivity.Child.Controller.GetRaycastResultAtMousePos(VelmontInput.mousePosition).Physical == this)
            NewCoroutine(SayTitle);
    }

    /// <summary>The classmate and all without which it would not be whole.</summary>
    internal List<Transient> WithBelongings() =>
        Customizer?.Hat is { } hat ? [this, hat, .. GetDependantsRecursive()] : [this, .. GetDependantsRecursive()];

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        DrawingEasel.Instantiate();
        DrawingEasel.SetActive(false);
        ApplyOutfits();
        ActorController.PushAnimatorControllerImmediately(_activity.ArtClassAnimatorController);
        ActorController.Acceleration = BriskAcceleration;
    }

    private RuntimeObjectCamera GetCamera() => new()
    {
        Position = DrawingEasel.Layout.CameraSpot.Position,
        Rotation = DrawingEasel.Layout.CameraSpot.Rotation,
        Fov = CloseUpFieldOfView,
        Mode = CameraMode.Fixed,
    };

    private IEnumerator WalkToDoPaintingPosition()
    {
        yield return this.WalkTo(_paintingPosition.Position);
        yield return this.TurnTo(_paintingPosition.Rotation);
    }

    private IEnumerator StandNextToPainting()
    {
        yield return this.WalkTo(DrawingEasel.Layout.ArtistSpot.Position, StepAsidePatienceMs);
        yield return this.TurnTo(DrawingEasel.Layout.ArtistSpot.Rotation);
    }

    private IEnumerator WritePaintingTitle()
    {
        _paintLogic.AddPaintBrushAndPaletteProps();
        yield return WalkToDoPaintingPosition();
        PlayAnimation(Moves.ArtclassWriting, crossfadeDuration: Crossfade);
        yield return DrawingEasel.WriteTitle();
        yield return StandNextToPainting();
    }

    private IEnumerator SayTitle()
    {
        _canRepeatTitle = false;
        PlayAnimation(Moves.ArtclassTalk, crossfadeDuration: Crossfade);
        yield return DrawingEasel.PlaySentence();
        if (DrawingEasel.IsShowingPainting)
            PlayAnimation(Moves.ArtclassZoomIdle, crossfadeDuration: Crossfade);
        _canRepeatTitle = true;
    }

    private IEnumerator GoAndSitDown()
    {
        yield return this.WalkTo(Seat.Position);
        yield return this.TurnTo(Seat.Rotation);
        var way = WaysToSitDown[Rand.NextInt(WaysToSitDown.Length)];
        PlayAnimation(way, crossfadeDuration: Crossfade);
        SittingAnimation = way;
    }
}
