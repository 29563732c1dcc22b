using Client.Layouts.Screens.Common.StickerProgressionBar;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Sequences.RewardSticker.Physicals;

/// <summary>The bar under a sticker, which shows how near its next level is.</summary>
public sealed class RewardStickerProgression(Scope scope) : Physical(scope)
{
    public const float FillDuration = 1;

    private StickerProgressionBarLayout _layout = null!;
    private float _initialFill;
    private float _targetFill;

    public override object PrefabKey => Assets.Screens.Common.StickerProgressionBar;

    public override bool CanvasObject => true;

    /// <summary>A target below the start belongs to the next level: the bar then fills up.</summary>
    public void Setup(float initialFill, float targetFill)
    {
        _initialFill = initialFill;
        _targetFill = targetFill < initialFill ? 1 : targetFill;
    }

    public Transient Progress()
    {
        SetActive(true);
        FMODEvent.PlayOneShot(Scope, FMOD.Banks.Storybook.sfx.Activities.Storybook.ProgressionBar);
        return AnimateFor(FillDuration, share => _layout.FillImage.FillAmount = Glidex.easeOutExpo(_initialFill, _targetFill, share));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StickerProgressionBarLayout(SceneObject);
        SetActive(false);
    }
}
