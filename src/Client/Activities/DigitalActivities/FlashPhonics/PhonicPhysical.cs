using System;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Animations.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicElement;
using Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicElement;
using GameEngine;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.PhonicsGrid.UIs;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>A letter or a picture that stays for a few seconds, and takes one tap.</summary>
public sealed class PhonicPhysical(Scope scope) : Physical2D(scope)
{
    private const float PictureSide = 0.68f;

    private PhonicElementLayout _layout = null!;
    private AudioClip? _audio;

    /// <summary>Judges a tap.</summary>
    public Func<PhonicPhysical, bool> DetermineCorrectnessFunc { get; set; } = null!;

    public CurriculumPhonic Phonic { get; private set; } = null!;

    public bool DidTapOrExit { get; private set; }

    public override object PrefabKey => Templates.PhonicElement;

    /// <param name="picture">Null for a tile that shows the letter.</param>
    /// <param name="lifeTime">In seconds.</param>
    public void SetLearningData(CurriculumPhonic phonic, Sprite? picture, AudioClip? audio, float lifeTime, Color letterColor)
    {
        Phonic = phonic;
        _audio = audio;
        _layout.SpriteSceneObject.Active = picture != null;
        _layout.LetterSceneObject.Active = picture == null;
        _layout.SpriteSpriteRenderer.ShowFitted(picture, PictureSide);
        _layout.LetterText.Text = LearningDataUtility.FormatLetter(phonic.Grapheme!.Symbol!);
        _layout.LetterText.Color = letterColor;
        NewScheduleOncef(lifeTime, Exit);
    }

    public void Exit() => End(PhonicElementAnimations.PhonicElementExit);

    public override void OnMouseDown()
    {
        if (DidTapOrExit)
            return;
        Scope.Say(_audio);
        End(DetermineCorrectnessFunc(this) ? PhonicElementAnimations.PhonicElementTap : PhonicElementAnimations.PhonicElementExit);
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
        if (DidTapOrExit)
            return;
        DidTapOrExit = true;
        AnimationUtility.Play(_layout.PhonicElementAnimator, motion);
        NewScheduleOncef(AnimationUtility.GetAnimationLengthSeconds(_layout.PhonicElementAnimator, motion.Name), Delete);
    }
}
