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

/// <summary>A tile with a letter or a picture that disappears after a few seconds or after a tap.</summary>
public sealed class PhonicPhysical(Scope scope) : Physical2D(scope)
{
    private const float PictureSide = 0.68f;

    /// <summary>The cross-fade to the last animation, as a fraction of the current state's length.</summary>
    private const float CrossFadeShare = 0.1f;

    private PhonicElementLayout _layout = null!;
    private bool _didTapOrExit;
    private Transient? _ending;
    private AudioClip? _phonemeAudio;
    private AudioClip? _wordAudio;

    public enum PhonicElementType
    {
        Letter = 0,
        Picture = 1,
    }

    /// <summary>Decides whether a tap on the tile was correct, and counts it.</summary>
    public Func<PhonicPhysical, bool> DetermineCorrectnessFunc { get; set; } = null!;

    public CurriculumPhonic Phonic { get; private set; } = null!;

    public PhonicElementType Type { get; private set; }

    public override object PrefabKey => Templates.PhonicElement;

    /// <param name="picture">The picture of a picture tile.</param>
    /// <param name="phonemeAudio">The sound of a letter tile.</param>
    /// <param name="wordAudio">The sound of a picture tile.</param>
    /// <param name="lifeTime">The time after which the tile disappears, in seconds.</param>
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

        NewScheduleOncef(lifeTime, Exit);
    }

    /// <summary>Disappears without a point.</summary>
    public void Exit()
    {
        _didTapOrExit = true;
        End(PhonicElementAnimations.PhonicElementExit);
    }

    /// <summary>Disappears with the animation of a correct tap.</summary>
    public void Tap() => End(PhonicElementAnimations.PhonicElementTap);

    public override void OnMouseDown()
    {
        base.OnMouseDown();
        if (_didTapOrExit)
            return;
        _didTapOrExit = true;
        Scope.Say(Type == PhonicElementType.Letter ? _phonemeAudio : _wordAudio);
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
        _ending = NewScheduleOnce(_layout.PhonicElementAnimator.PlayTimed(motion, CrossFadeShare), Delete);
    }
}
