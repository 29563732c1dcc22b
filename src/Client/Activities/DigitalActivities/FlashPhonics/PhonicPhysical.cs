using System;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Animations.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicElement;
using Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicElement;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.PhonicsGrid.UIs;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>A letter or a picture that stays for a few seconds, and takes one tap.</summary>
public sealed class PhonicPhysical(Scope scope) : Physical2D(scope)
{
    private const float PictureSide = 0.68f;
    private const float CrossFadeTime = 0.1f;

    private PhonicElementLayout _layout = null!;
    private bool _didTapOrExit;
    private Transient? _ending;
    private Transient? _speaking;
    private AudioClip? _phonemeAudio;
    private AudioClip? _wordAudio;

    public enum PhonicElementType
    {
        Letter = 0,
        Picture = 1,
    }

    /// <summary>Judges a tap.</summary>
    public Func<PhonicPhysical, bool> DetermineCorrectnessFunc { get; set; } = null!;

    public CurriculumPhonic Phonic { get; private set; } = null!;

    public PhonicElementType Type { get; private set; }

    /// <summary>Whether it still takes a tap.</summary>
    public bool TakesTap => !_didTapOrExit;

    public override object PrefabKey => Templates.PhonicElement;

    /// <param name="picture">For a picture tile.</param>
    /// <param name="phonemeAudio">What a letter tile says.</param>
    /// <param name="wordAudio">What a picture tile says.</param>
    /// <param name="lifeTime">In seconds.</param>
    public void SetLearningData(
        CurriculumPhonic phonic, Sprite? picture, AudioClip? phonemeAudio, AudioClip? wordAudio, PhonicElementType type, float lifeTime, Color letterColor)
    {
        Phonic = phonic;
        Type = type;
        _phonemeAudio = phonemeAudio;
        _wordAudio = wordAudio;
        _layout.LetterSceneObject.Active = type == PhonicElementType.Letter;
        _layout.SpriteSceneObject.Active = type == PhonicElementType.Picture;
        if (type == PhonicElementType.Picture)
        {
            _layout.SpriteSpriteRenderer.ShowFitted(picture, PictureSide);
        }
        else
        {
            _layout.LetterText.Text = LearningDataUtility.FormatLetter(phonic.Grapheme!.Symbol!);
            _layout.LetterText.Color = letterColor;
        }

        NewSchedulef(lifeTime, Exit);
    }

    /// <summary>Goes away without a point.</summary>
    public void Exit()
    {
        _didTapOrExit = true;
        End(PhonicElementAnimations.PhonicElementExit);
    }

    /// <summary>Goes away with joy.</summary>
    public void Tap() => End(PhonicElementAnimations.PhonicElementTap);

    public override void OnMouseDown()
    {
        base.OnMouseDown();
        if (_didTapOrExit)
            return;
        _didTapOrExit = true;
        if (IsNullOrDeleted(_speaking))
            _speaking = Scope.Say(Type == PhonicElementType.Letter ? _phonemeAudio : _wordAudio);
        if (DetermineCorrectnessFunc(this))
            Tap();
        else
            Exit();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        _layout = new PhonicElementLayout(SceneObject);
        AnimationUtility.Play(_layout.PhonicElementAnimator, PhonicElementAnimations.PhonicElementEnter);
    }

    private void End(Animation motion)
    {
        if (_ending != null)
            return;
        AnimationUtility.Play(_layout.PhonicElementAnimator, motion, crossfadeDuration: CrossFadeTime);
        _ending = NewScheduleOncef(AnimationUtility.GetAnimationLengthSeconds(_layout.PhonicElementAnimator, motion.Name), Delete);
    }
}
