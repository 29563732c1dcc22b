using Client.Layouts.Screens.Common.StickerProgressionBar;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Sequences.RewardSticker.Physicals;

/// <summary>The progress bar below a sticker, which fills up until the next level.</summary>
public sealed class RewardStickerProgression(Scope scope) : Physical(scope)
{
    /// <summary>The length of the animation in seconds.</summary>
    public const float FillDuration = 1;

    private StickerProgressionBarLayout _layout = null!;
    private float _initialFill;
    private float _targetFill;

    public override object PrefabKey => Assets.Screens.Common.StickerProgressionBar;

    public override bool CanvasObject => true;

    /// <summary>Sets the fill at the start and the end, from 0 to 1 each. A target below the start is in the next level, so the bar then fills up.</summary>
    public void Setup(float initialFill, float targetFill)
    {
        _initialFill = initialFill;
        _targetFill = targetFill < initialFill ? 1 : targetFill;
    }

    public Transient Progress()
    {
        SetActive(true);
        FMODEvent.PlayOneShot(Scope, FMOD.Banks.Storybook.sfx.Activities.Storybook.ProgressionBar);
        return AnimateFor(FillDuration, progress => _layout.FillImage.FillAmount = Glidex.easeOutExpo(_initialFill, _targetFill, progress));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StickerProgressionBarLayout(SceneObject);
        SetActive(false);
    }
}
