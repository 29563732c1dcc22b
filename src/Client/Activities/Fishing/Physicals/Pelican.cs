using System;
using System.Collections;
using System.Numerics;
using Client.EditorWorldData;
using Client.Layouts.Activities.Fishing.Physicals.Pelican.Pelican;
using Client.Learning;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Motions;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Curriculum.Data.Objects;
using PelicanMoves = Client.Animations.Activities.Fishing.Physicals.Pelican.Internals.Animation.PelicanAC.PelicanACAnimations;

namespace Client.Activities.Fishing.Physicals;

/// <summary>A pelican that says or shows a word until it is fed the fish with the matching picture.</summary>
public sealed class Pelican(FishingActivity activity) : MotionPhysical(activity)
{
    /// <summary>The cross-fade of the animations, as a fraction of the current state's length.</summary>
    private const float CrossfadeShare = 0.1f;

    private const float FlyInMetres = 5;
    private const float FlyInSeconds = 1;
    private const float FlyAwaySeconds = 1;

    /// <summary>The distance towards the camera that a pelican covers when it flies away.</summary>
    private const float FlyAwayMetres = 3;

    private const float FlyInAnimatorSpeed = 0.2f;
    private const int WillDeleteMs = 500;

    private PelicanLayout _layout = null!;
    private double _soundPlayedTimestamp;
    private Timer? _playSpokenWordTimer;
    private Transient? _spokenWord;

    /// <summary>Raised half a second after the pelican has taken off.</summary>
    public event Action? WillDelete;

    public override object PrefabKey => activity.ActivityVariant.Pelican;

    /// <summary>The middle of the bird and its sign, which the tutor's spotlight shows.</summary>
    public SceneObject Middle => SceneObject.Require("Middle");

    /// <summary>Ends when the pelican has eaten the right fish, and is null from then on.</summary>
    public Transient? WaitUntilFishFed { get; private set; }

    /// <summary>Whether the pelican is repeating its word, which it does while it waits for a fish.</summary>
    public bool IsAnnouncing => _playSpokenWordTimer is { IsDeleted: false, Running: true };

    public LearningCategory QuestionType => Data.QuestionType;

    public PelicanData Data
    {
        get;
        set
        {
            field = value;
            _layout.Text.Active = value.QuestionType == LearningCategory.Reading;
            _layout.SignWordMesh.Active = value.QuestionType == LearningCategory.Reading;
            _layout.Picture.Active = value.QuestionType == LearningCategory.Image;
            _layout.SignPictureMesh.Active = value.QuestionType == LearningCategory.Image;
            if (value.QuestionType == LearningCategory.Speech)
                LoadSoundIcon();
            else if (value.QuestionType == LearningCategory.Image)
                _layout.PictureMeshRenderer.Material!.MainTexture = value.WordAssets.Texture;
            else
                _layout.Typeset.Text = value.Word.Text!;
        }
    }

    /// <summary>Shows on the sign that the pelican speaks its word.</summary>
    public void LoadSoundIcon() => Asset.LoadAsync<Texture>(Assets.Activities.Common.UI.SoundIcon, Scope, icon =>
    {
        if (!SceneObject.Exists())
            return;
        _layout.PictureMeshRenderer.Material!.MainTexture = icon;
        _layout.Picture.Active = true;
        _layout.SignPictureMesh.Active = true;
    });

    /// <param name="mandatory">Whether the pelican speaks even if it has only just spoken.</param>
    /// <returns>A transient that lasts as long as the word, or one that has already ended if the pelican stays silent.</returns>
    public Transient PlaySound(bool mandatory)
    {
        if (QuestionType is not (LearningCategory.Reading or LearningCategory.Speech))
            return DeletedTransient();
        var wholeSecondsSince = Math.Floor(Clock.Game - _soundPlayedTimestamp);
        if (!mandatory && wholeSecondsSince <= FishingActivitySettings.PlaySpokenWordTimeGap)
            return DeletedTransient();
        _soundPlayedTimestamp = Clock.Game;
        if (AnimationUtility.CurrentStateIs(_layout.Animator, PelicanMoves.ActiveIdle))
            Animate(ActorAnimations.Dialogue);
        // A tap while the pelican is speaking starts the word again, instead of adding a second voice like an echo.
        _spokenWord?.Delete();
        _spokenWord = FMODEvent.PlayOneShotWithAudioClip(Scope, Data.WordAssets.AudioClip!);
        _layout.Animator.SpeakWhile(_spokenWord);
        return _spokenWord;
    }

    /// <summary>Repeats the word from now on.</summary>
    public void KeepAnnoucing() =>
        _playSpokenWordTimer = NewSchedulef(FishingActivitySettings.PlaySpokenWordTime, () => PlaySound(mandatory: false));

    public void SuspendAnnoucing() => _playSpokenWordTimer?.Suspend();

    public void ContinueAnnoucing() => _playSpokenWordTimer?.Resume();

    public bool IsCorrect(FishBase fish) => fish.IsSpecialFish || fish.Answer == Data.Word;

    public Vector3 GetMouthPosition() => _layout.MouthPositionTransform.Position;

    /// <summary>Ends the wait for the right fish.</summary>
    public void EatFish()
    {
        WaitUntilFishFed?.Delete();
        WaitUntilFishFed = null;
    }

    /// <summary>Puts the pelican at the place of a record.</summary>
    public void SetRuntimeObject(RuntimeObject record)
    {
        Position = record.Position;
        Rotation = Quaternion.Identity;
        LocalScale = record.LocalScale;
    }

    /// <summary>A routine in which the pelican flies in from the left to where it stands.</summary>
    public IEnumerator MoveFromLeftToRight()
    {
        var spot = Position;
        _layout.Animator.Speed = FlyInAnimatorSpeed;
        Position = spot - Vector3.UnitX * FlyInMetres;
        yield return Glidex.MoveTo(SceneObject, spot, FlyInSeconds, Glidex.EaseType.linear);
        _layout.Animator.Speed = 1;
    }

    /// <summary>A routine in which the pelican takes off. It ends with the pelican.</summary>
    public IEnumerator FlyAwayThenDelete()
    {
        _playSpokenWordTimer?.Delete();
        AnimationUtility.Play(_layout.Animator, PelicanMoves.ActiveExit);
        NewScheduleOnce(WillDeleteMs, () => WillDelete?.Invoke());
        yield return RunMotion(new MoveTo(new Vector3(0, Position.Y, Position.Z - FlyAwayMetres), FlyAwaySeconds));
        Delete();
    }

    public void AnimateBeingPromoted() => AnimationUtility.Play(_layout.Animator, PelicanMoves.InactiveShift);

    /// <returns>The length of the animation in milliseconds.</returns>
    public int Animate(Animation animation) => _layout.Animator.PlayTimed(animation, CrossfadeShare);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new PelicanLayout(SceneObject);
        WaitUntilFishFed = NewTransient();
    }

    /// <summary>The question that a pelican asks.</summary>
    public readonly record struct PelicanData(LearningCategory QuestionType, WordAssets WordAssets, CurriculumWord Word);
}
