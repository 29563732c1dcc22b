/*
 * Draws a random card back while loading, puts it on the card once the object exists, and leaves
 * turning the card to two animations. It builds its own layout in place of the inherited one, and
 * so overrides Sprite to reach the picture through that layout.
 */
using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Animations.Activities.DigitalActivities.Common.Animations.VocabFlippableAnimatorController;
using Client.Layouts.Activities.DigitalActivities.Common.Physicals.VocabElementFlippable;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.Common.Physicals;

namespace Client.Activities.DigitalActivities.Common.Physicals;

/// <summary>A picture card with a coloured back that can be turned over.</summary>
public sealed class VocabElementFlippablePhysical(Scope scope) : VocabPhysical(Templates.VocabElementFlippable, scope)
{
    private const float PictureSide = 1.6f;

    private VocabElementFlippableLayout _layout = null!;
    private Sprite? _cardBackground;

    public override Sprite? Sprite
    {
        get => _layout.SpriteRenderer.Sprite;
        set => _layout.SpriteRenderer.ShowFitted(value, PictureSide);
    }

    /// <summary>
    /// Makes the base PostInstantiate skip its layout, so the inherited Layout stays null here; use
    /// _layout instead.
    /// </summary>
    protected override bool LoadBaseLayout => false;

    public void PlayFlipOver() => AnimationUtility.Play(_layout.VocabElementFlippableAnimator, VocabFlippableAnimatorControllerAnimations.VocabFlipOver);

    public void PlayFlipDown() => AnimationUtility.Play(_layout.VocabElementFlippableAnimator, VocabFlippableAnimatorControllerAnimations.VocabFlipDown);

    protected override IEnumerator LoadInternal()
    {
        var back = DigitalActivitiesUtil.GetRandomCardBackground(Scope);
        // The value is read only after this wait, when the load has ended.
        yield return back;
        _cardBackground = back.Value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new VocabElementFlippableLayout(SceneObject);
        // Relies on LoadInternal having finished; before that the field is null and the back would
        // have no sprite.
        _layout.BackgroundSpriteRenderer.Sprite = _cardBackground;
    }
}
