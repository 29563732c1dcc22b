using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Activities.Fishing.Physicals.Pelican.Pelican;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using PelicanMoves = Client.Animations.Activities.Fishing.Physicals.Pelican.Internals.Animation.PelicanAC.PelicanACAnimations;

namespace Client.Activities.Fishing.Physicals;

/// <summary>Asks for one word, aloud and on its sign, until it is fed the fish with that picture.</summary>
public sealed class Pelican(FishingActivity activity) : Physical(activity)
{
    private const float AnimationCrossfade = 0.1f;

    /// <summary>The view goes back to the fish this long before the pelican has done shaking its head.</summary>
    private const int RejectOverlapMs = 1000;

    private PelicanLayout _layout = null!;
    private Texture _soundIcon = null!;
    private double _soundPlayedTimestamp;
    private Timer? _playSpokenWordTimer;
    private Timer? _move;

    /// <summary>Raised when it is half gone.</summary>
    public event Action? WillDelete;

    public override object PrefabKey => activity.ActivityVariant.Pelican;

    /// <summary>The middle of the bird and its sign, for the tutor's light.</summary>
    public SceneObject Middle => SceneObject.Find("Middle")!;

    /// <summary>Ends when it has swallowed the right fish.</summary>
    public Transient WaitUntilFishFed { get; private set; } = null!;

    /// <summary>Whether it is repeating its word, which it does while it waits for a fish.</summary>
    public bool IsAnnouncing => IsNotNullAndNotDeleted(_playSpokenWordTimer);

    public PelicanData Data
    {
        get;
        set
        {
            field = value;
            var written = value.QuestionType == ContentKind.Reading;
            _layout.Text.Active = _layout.SignWordMesh.Active = written;
            _layout.Picture.Active = _layout.SignPictureMesh.Active = !written;
            _layout.Typeset.Text = value.Word.Text!;
            _layout.PictureMeshRenderer.Material!.MainTexture = value.QuestionType == ContentKind.Speech ? _soundIcon : value.WordAssets.Texture;
        }
    }

    public bool IsCorrect(FishBase fish) => fish.IsSpecialFish || fish.Answer == Data.Word;

    public Vector3 GetMouthPosition() => _layout.MouthPositionTransform.Position;

    /// <param name="mandatory">Whether it speaks even if it has only just spoken.</param>
    public Transient PlaySound(bool mandatory)
    {
        var hasJustSpoken = Math.Floor(Clock.Game - _soundPlayedTimestamp) <= FishingActivitySettings.PlaySpokenWordTimeGap;
        if (Data.QuestionType == ContentKind.Image || (hasJustSpoken && !mandatory))
            return DeletedTransient();
        _soundPlayedTimestamp = Clock.Game;
        if (AnimationUtility.CurrentStateIs(_layout.Animator, PelicanMoves.ActiveIdle))
            Animate(ActorAnimations.Dialogue);
        return FMODEvent.PlayOneShotWithAudioClip(Scope, Data.WordAssets.AudioClip!);
    }

    public void KeepAnnoucing() => _playSpokenWordTimer = NewSchedulef(FishingActivitySettings.PlaySpokenWordTime, () => PlaySound(mandatory: false));

    public void SuspendAnnoucing() => _playSpokenWordTimer?.Delete();

    /// <returns>The length of the move in milliseconds.</returns>
    public int Animate(Animation animation)
    {
        AnimationUtility.Play(_layout.Animator, animation, crossfadeDuration: AnimationCrossfade);
        return AnimationUtility.GetAnimationLength(_layout.Animator, animation.Name);
    }

    public void AnimateBeingPromoted() => Animate(PelicanMoves.InactiveShift);

    public void EatFish()
    {
        var move = Rand.NextBool(0.5f) ? PelicanMoves.ActiveEatAccept : PelicanMoves.ActiveEatAcceptCombo;
        NewScheduleOnce(Animate(move), WaitUntilFishFed.Delete);
    }

    public void RejectFish(Action onAnimated) => NewScheduleOnce(Math.Max(0, Animate(PelicanMoves.ActiveEatReject) - RejectOverlapMs), onAnimated);

    public void MoveTo(Vector3 place, float seconds)
    {
        var from = Position;
        _move?.Delete();
        _move = this.NewGlide(seconds, share => Position = Vector3.Lerp(from, place, share));
    }

    /// <summary>Flies in to where it stands.</summary>
    public void MoveFromLeftToRight()
    {
        var spot = Position;
        Position += new Vector3(-5, 1.5f, 0);
        Animate(PelicanMoves.EnterFlying);
        MoveTo(spot, seconds: 1);
    }

    public void FlyAwayThenDelete()
    {
        SuspendAnnoucing();
        Animate(PelicanMoves.ActiveExit);
        MoveTo(new Vector3(0, Position.Y + 3.5f, Position.Z - 3), seconds: 1);
        NewScheduleOnce(500, () => WillDelete?.Invoke());
        NewScheduleOnce(1000, Delete);
    }

    protected override IEnumerator LoadInternal()
    {
        var icon = LoadAsync<Texture>(Assets.Activities.Common.UI.SoundIcon);
        yield return icon;
        _soundIcon = icon.Value!;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new PelicanLayout(SceneObject);
        WaitUntilFishFed = NewTransient();
    }

    /// <summary>Its question.</summary>
    public readonly record struct PelicanData(ContentKind QuestionType, WordAssets WordAssets, CurriculumWord Word);
}
