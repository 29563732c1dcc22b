using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Assets.Activities.Common.Content;
using Client.Physicals;
using Client.Screens;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using CameraMoves = Client.Animations.Activities.Drawing.Misc.Camera.CameraAnimations;
using Garden = Client.Areas.Generated.Formal_GardenAreaData.Global;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentArtClassAnimController.StudentArtClassAnimControllerAnimations;
using Sounds = Client.FMOD.Banks.Painting.sfx.Activities.Painting;
using StorkMoves = Client.Animations.World.Physicals.Actors.Stork.StorkController.StorkControllerAnimations;

namespace Client.Activities.Drawing;

/// <summary>The celebration after the art class: the stars fly to the cheering classmates, and the child throws a bucket of paint at the camera.</summary>
public sealed class DrawingActivityWowSequence : ActivityWowMoment
{
    private const float QuickFadeSeconds = 0.2f;
    private const float SlowFadeSeconds = 0.5f;
    private const int OneAfterAnotherMs = 1000;
    private const int ClapMs = 1000;
    private const int WithoutStarsMs = 3000;
    private const int PaintFliesMs = 1000;
    private const int PaintCoversMs = 2000;
    private const int DanceMs = 3500;

    private static readonly Animation[] StandingCheers = [Moves.ArtclassWow1Prancing, Moves.ArtclassWow2PaintSlash, Moves.ArtclassWow3HarrowgastPlatoon];
    private static readonly Animation[] SittingCheers = [Moves.ArtclassWowSit1Fistpump, Moves.ArtclassWowSit2Clapping];

    private readonly DrawingActivity _class;
    private WowPaintFrenzyEffect? _paintFrenzy;

    public DrawingActivityWowSequence(DrawingActivity activity) : base(activity)
    {
        _class = activity;
        activity.ActivitySequence.Deleted += _ =>
        {
            if (activity.Stork.IsDeleted || GameWorldRuntime.PlayerOrNull is not { IsDeleted: false })
                return;
            Child.Controller.DenialOfMoving = false;
            activity.Stork.ReturnToSeat();
        };
    }

    private static Player Child => DrawingActivity.Child;

    public override IEnumerator Cleanup()
    {
        yield return base.Cleanup();
        _class.Chest.CloseChest();
    }

    /// <summary>Shows the paint that flies about among the classmates, or removes it.</summary>
    public void ShowPaintFrenzy(bool show)
    {
        if (!show)
        {
            _paintFrenzy?.Delete();
            _paintFrenzy = null;
            return;
        }

        if (_paintFrenzy != null)
            return;
        _paintFrenzy = WowPaintFrenzyEffect.Spawn(_class, Garden.DrawingActivity_SittingPositions_Position3.Position);
        FMODEvent.PlayOneShot(_class, Sounds.KidsLaughingPaintThrow);
        FMODEvent.PlayOneShot(_class, Sounds.SplatterPaint);
    }

    protected override IEnumerator RunWowSequenceInternal()
    {
        Child.Controller.DenialOfMoving = true;
        Child.Controller.StopMoving();
        yield return PushAnimatorController(Child, _class.ArtClassAnimatorController);
        FMODEvent.PlayOneShot(_class, Sounds.StorkClapping);
        var flight = _class.ActivityCamera!.Fly(_class.CameraAnimatorController, CameraMoves.CameraWow, Garden.DrawingActivity_InitialCam);
        yield return NewBarrier(StorkClaps(), StartCheering(), flight, ChildGoesToChest());
        _class.Hud.SetActive(false);
        yield return PlayerThrowsPaint(ClearStage);
    }

    private static IEnumerator ChildGoesToChest()
    {
        yield return Child.Controller.WalkToWorldPointUninterruptible(Garden.DrawingActivity_ArtChestStudentPos.Position);
        yield return Child.TurnTo(Garden.DrawingActivity_ArtChestStudentPos.Rotation, Actor.TurnDuration);
    }

    private static void TakeBucketFromChild(Transient wowMoment) => GameWorldRuntime.PlayerOrNull?.RemoveProp();

    private IEnumerator StorkClaps()
    {
        _class.Stork.ActorController.StopMoving();
        yield return _class.Stork.LookAt(Garden.DrawingActivity_ArtChestStudentPos.Position, tween: true);
        _class.Stork.PlayAnimation(StorkMoves.ArtclassWow, crossfadeDuration: QuickFadeSeconds);
        yield return ClapMs;
    }

    /// <summary>Lets the classmates cheer one after another. The first ones get a star each.</summary>
    /// <returns>A transient that ends when all stars have arrived, or after a while if there are none.</returns>
    private Transient StartCheering()
    {
        var walk = SendLastPainterToSeat();
        var students = Rand.ToRandomizedOrder(_class.Painters.ConvertAll(static painter => painter.Bot));
        var starCount = _class.Hud.StarCount;
        var arrivals = new List<Transient>();
        foreach (var (place, student) in students.Index())
        {
            var arrival = place < starCount ? new Transient("star") : null;
            if (arrival != null)
                arrivals.Add(arrival);
            if (walk != null && student.IsMoving)
                walk.Deleted += _ => React(student, place, arrival);
            else
                NewScheduleOnce(place * OneAfterAnotherMs, () => React(student, place, arrival));
        }

        return starCount > 0 ? NewBarrier([.. arrivals]) : NewTimer(WithoutStarsMs);
    }

    /// <summary>Lets the last painter walk to its seat, for which it has had no time yet.</summary>
    /// <returns>The walk; null if all painters are seated, or the last one cannot move.</returns>
    private Journey? SendLastPainterToSeat()
    {
        var walker = _class.Painters.Find(static painter => painter.Bot.SittingAnimation == null)?.Bot;
        if (walker?.SetOutFor(walker.Seat.Position, allowPartialPath: false) is not { } walk)
            return null;
        walker.ActorController.IsPrance = true;
        walk.Deleted += _ =>
        {
            if (IsDeleted || walker.IsDeleted)
                return;
            walker.TurnTo(walker.Seat.Rotation);
            walker.ActorController.IsPrance = false;
        };
        return walk;
    }

    /// <summary>Lets a classmate cheer, with a star if it gets one.</summary>
    /// <param name="place">The classmate's number in the order of cheering.</param>
    /// <param name="starArrival">Deleted when the star has arrived; null for a classmate that gets none.</param>
    private void React(DrawingStudentBot student, int place, Transient? starArrival)
    {
        // The end of a walk also comes here when the activity is quit.
        if (IsDeleted || student.IsDeleted)
            return;
        if (starArrival == null)
        {
            student.PlayAnimation(SittingCheers[place % SittingCheers.Length], crossfadeDuration: SlowFadeSeconds);
            return;
        }

        _class.Hud.FlyStarTo(this, student, () =>
        {
            starArrival.Delete();
            student.PlayAnimation(StandingCheers[place % StandingCheers.Length], crossfadeDuration: SlowFadeSeconds);
            ShowPaintFrenzy(true);
        });
    }

    private IEnumerator PlayerThrowsPaint(Action onPaintFullyCovered)
    {
        Child.AddProp(Props.RedPaintBucket, scale: DrawingBotPaintingLogic.PropScale);
        // A quit deletes the wow moment without cleaning it up.
        Deleted += TakeBucketFromChild;
        Child.PlayAnimation(Moves.ArtclassWowSplash, crossfadeDuration: QuickFadeSeconds);
        PaintThrow.Spawn(_class, Child, splat: false);
        FMODEvent.PlayOneShot(_class, FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Wow);
        yield return PaintFliesMs;
        WowCameraPaintSplat.Spawn(_class);
        yield return PaintCoversMs;
        Child.PlayAnimation(Rand.NextBool(0.5f) ? Moves.Dance : Moves.Dance2, crossfadeDuration: QuickFadeSeconds);
        onPaintFullyCovered();
        Deleted -= TakeBucketFromChild;
        Child.RemoveProp();
        yield return DanceMs;
    }

    private void ClearStage()
    {
        foreach (var painter in _class.Painters)
        {
            painter.Bot.ActorController.Warp(Garden.DrawingActivity_ArtStudentsSpawnPoint);
            painter.Bot.SetActive(false);
        }

        _class.Chest.CloseChest();
        ShowPaintFrenzy(false);
    }
}
