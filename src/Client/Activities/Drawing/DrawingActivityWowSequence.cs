using System.Collections;
using System.Linq;
using Client.Assets.Activities.Common.Content;
using Client.Physicals;
using Tech.FMOD;
using Tech.General;
using CameraMoves = Client.Animations.Activities.Drawing.Misc.Camera.CameraAnimations;
using Garden = Client.Areas.Generated.Formal_GardenAreaData.Global;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentArtClassAnimController.StudentArtClassAnimControllerAnimations;
using Sounds = Client.FMOD.Banks.Painting.sfx.Activities.Painting;
using StorkMoves = Client.Animations.World.Physicals.Actors.Stork.StorkController.StorkControllerAnimations;

namespace Client.Activities.Drawing;

/// <summary>The stars fly to the classmates, who cheer; then the child throws a bucket of paint at the camera, and dances.</summary>
public sealed class DrawingActivityWowSequence : ActivityWowMoment
{
    private const float QuickFade = 0.2f;
    private const float SlowFade = 0.5f;
    private const int OneAfterAnotherMs = 1000;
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
            if (activity.Stork.IsDeleted || Child is not { IsDeleted: false })
                return;
            Child.Controller.DenialOfMoving = false;
            activity.Stork.ReturnToSeat();
        };
    }

    private static Player Child => DrawingActivity.Child;

    public override IEnumerator Cleanup()
    {
        yield return base.Cleanup();
        yield return Child.Controller.PopAnimationController();
        _class.Chest.CloseChest();
    }

    protected override IEnumerator RunWowSequenceInternal()
    {
        Child.Controller.DenialOfMoving = true;
        Child.Controller.StopMoving();
        yield return Child.Controller.PushAnimatorController(_class.ArtClassAnimatorController);
        FMODEvent.PlayOneShot(_class, Sounds.StorkClapping);
        var stars = _class.Hud.StarCount;
        var cheers = Rand.ToRandomizedOrder(_class.Painters).Select((painter, place) => Cheer(painter.Bot, place, getsStar: place < stars));
        var flight = _class.ActivityCamera!.Fly(_class.CameraAnimatorController, CameraMoves.CameraWow, Garden.DrawingActivity_InitialCam);
        yield return NewBarrier([StorkClaps(), ChildGoesToChest(), flight, .. cheers]);
        _class.Hud.SetActive(false);
        yield return PlayerThrowsPaint();
    }

    private static IEnumerator ChildGoesToChest()
    {
        yield return Child.Controller.WalkToWorldPointUninterruptible(Garden.DrawingActivity_ArtChestStudentPos.Position);
        yield return Child.TurnTo(Garden.DrawingActivity_ArtChestStudentPos.Rotation, Actor.TurnDuration);
    }

    /// <summary>The last painter has had no time to sit down yet.</summary>
    private static IEnumerator PranceToSeat(DrawingStudentBot bot)
    {
        bot.ActorController.IsPrance = true;
        yield return bot.WalkTo(bot.Seat.Position);
        bot.ActorController.IsPrance = false;
        yield return bot.TurnTo(bot.Seat.Rotation);
    }

    private IEnumerator StorkClaps()
    {
        yield return _class.Stork.Face(Garden.DrawingActivity_ArtChestStudentPos.Position);
        _class.Stork.PlayAnimation(StorkMoves.ArtclassWow, crossfadeDuration: QuickFade);
    }

    private IEnumerator Cheer(DrawingStudentBot bot, int place, bool getsStar)
    {
        yield return bot.SittingAnimation == null ? PranceToSeat(bot) : place * OneAfterAnotherMs;
        if (getsStar)
        {
            yield return _class.Hud.FlyStarTo(bot);
            ShowPaintFrenzy();
        }

        var cheers = getsStar ? StandingCheers : SittingCheers;
        bot.PlayAnimation(cheers[place % cheers.Length], crossfadeDuration: SlowFade);
    }

    private void ShowPaintFrenzy()
    {
        if (_paintFrenzy != null)
            return;
        _paintFrenzy = WowPaintFrenzyEffect.Spawn(_class, Garden.DrawingActivity_SittingPositions_Position3.Position);
        FMODEvent.PlayOneShot(_class, Sounds.KidsLaughingPaintThrow);
        FMODEvent.PlayOneShot(_class, Sounds.SplatterPaint);
    }

    private IEnumerator PlayerThrowsPaint()
    {
        Child.AddProp(Props.RedPaintBucket, scale: DrawingBotPaintingLogic.PropScale);
        Child.PlayAnimation(Moves.ArtclassWowSplash, crossfadeDuration: QuickFade);
        PaintThrow.Spawn(_class, Child, splat: false);
        FMODEvent.PlayOneShot(_class, FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Wow);
        yield return PaintFliesMs;
        WowCameraPaintSplat.Spawn(_class);
        yield return PaintCoversMs;
        Child.PlayAnimation(Rand.NextBool(0.5f) ? Moves.Dance : Moves.Dance2, crossfadeDuration: QuickFade);
        ClearStage();
        yield return DanceMs;
    }

    private void ClearStage()
    {
        foreach (var painter in _class.Painters)
            painter.Bot.SetActive(false);
        _class.Chest.CloseChest();
        _paintFrenzy?.Delete();
        Child.RemoveProp();
    }
}
