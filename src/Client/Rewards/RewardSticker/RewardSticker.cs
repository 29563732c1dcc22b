using System.Collections;
using System.Numerics;
using Client.Layouts.Sequences.RewardSticker.Sticker;
using Client.Physicals;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;
using Moves = Client.Animations.Sequences.RewardSticker.Internals.StickerAC.StickerACAnimations;

namespace Client.Sequences.RewardSticker.Physicals;

/// <summary>The sticker of one word: it flies in, grows, and if it has reached a new level goes into the book.</summary>
public sealed class RewardSticker(Scope scope, RewardStickerProgression stickerProgressionMaster) : PhysicalAnimationEvent(scope)
{
    public const string LevelUpEventKey = "level_up";
    public const float EnterDurationFactor = 0.39534885f;
    public const float ExitDurationFactor = 0.5714286f;

    private const float Crossfade = 0.2f;
    private const float BarDrop = 0.9f;

    private StickerLayout _layout = null!;
    private RewardStickerProgression _bar = null!;
    private RewardStickerData _data = null!;

    public bool IsLevelUp => _data.InitalLevel != _data.TargetLevel;

    public override object PrefabKey => Assets.Sequences.RewardSticker.Sticker;

    public override bool CanvasObject => true;

    private static CommonUIStickers Book => CommonUI.Instance!.UIStickers!;

    public void SetupByData(RewardStickerData data)
    {
        _data = data;
        _layout.SpriteRawImage.Texture = _layout.SpriteShadowRawImage.Texture = data.Texture;
        _layout.SpriteRawImage.Material = data.InitialLevelMaterial;
        _bar.Setup(data.InitialFill, IsLevelUp ? 1 : data.TargetFill);
    }

    public Transient Enter(Vector3 landingPosition)
    {
        SetActive(true);
        AnimationUtility.Play(_layout.StickerAnimator, Moves.StickerEnter);
        return FlyTo(landingPosition, Moves.StickerEnter, EnterDurationFactor);
    }

    public Transient Progress() => NewCoroutine(Grow);

    public Transient Exit()
    {
        SetParent(Book.BookSceneObject);
        if (!IsLevelUp)
            return Play(Moves.StickerExitReturn);
        FlyTo(new Vector3(Book.StickerBookPosition, 0), Moves.StickerExit, ExitDurationFactor);
        return Play(Moves.StickerExit);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StickerLayout(SceneObject);
        SetParent(Book.StickerParent);
        _bar = SetDependant((RewardStickerProgression)stickerProgressionMaster.CloneInstantiate());
        _bar.SetParent(Book.StickerParent);
        SetActive(false);
    }

    private IEnumerator Grow()
    {
        _bar.LocalPosition = LocalPosition - Vector3.UnitY * BarDrop * _layout.StickerRectTransform.Rect.Height;
        yield return _bar.Progress();
        if (IsLevelUp)
        {
            _layout.StickerAnimationEventTrigger.AddEventTriggerListener(LevelUpEventKey, _ => _layout.SpriteRawImage.Material = _data.TargetLevelMaterial);
            yield return Play(Moves.StickerLevelUp);
        }

        _bar.Delete();
    }

    private Service Play(Animation animation) => AnimationUtility.NewAnimation(_layout.StickerAnimator, Scope, animation, Crossfade);

    private Timer FlyTo(Vector3 place, Animation during, float share)
    {
        var start = LocalPosition;
        var seconds = AnimationUtility.GetAnimationLengthSeconds(_layout.StickerAnimator, during.Name) * share;
        return AnimateFor(seconds, gone => LocalPosition = Vector3.Lerp(start, place, gone));
    }
}
