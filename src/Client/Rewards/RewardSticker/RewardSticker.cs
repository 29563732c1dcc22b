/*
 * Shows a word's sticker on the canvas, fills its progress bar and then sends the sticker away.
 * Instantiation creates the layout and the bar, so it must precede SetupByData, whose data decides
 * through IsLevelUp how Progress and Exit behave. Enter, Progress and Exit each return a running
 * transient, so that a caller can wait for one stage before it starts the next.
 */
using System.Collections;
using System.Numerics;
using Client.Layouts.Sequences.RewardSticker.Sticker;
using Client.Physicals;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;
using Moves = Client.Animations.Sequences.RewardSticker.Internals.StickerAC.StickerACAnimations;

namespace Client.Sequences.RewardSticker.Physicals;

/// <summary>An animated sticker that shows the progress of one word. If it has reached a new level, it flies into the sticker book.</summary>
public sealed class RewardSticker(Scope scope, RewardStickerProgression stickerProgressionMaster) : PhysicalAnimationEvent(scope)
{
    public const string LevelUpEventKey = "level_up";

    /// <summary>The share of the entry animation in which the sticker moves.</summary>
    public const float EnterDurationFactor = 0.39534885f;

    /// <summary>The share of the exit animation in which the sticker moves.</summary>
    public const float ExitDurationFactor = 0.5714286f;

    /// <summary>The distance of the progress bar below the sticker's centre, relative to the sticker's height.</summary>
    private const float BarDistance = 0.9f;

    private StickerLayout _layout = null!;
    private RewardStickerProgression _bar = null!;
    private RewardStickerData _data = null!;

    /// <summary>
    /// Any difference between the levels counts, in either direction.
    /// </summary>
    public bool IsLevelUp => _data.InitalLevel != _data.TargetLevel;

    public override object PrefabKey => Assets.Sequences.RewardSticker.Sticker;

    public override bool CanvasObject => true;

    private static CommonUIStickers Book => CommonUI.Instance!.UIStickers!;

    public void SetupByData(RewardStickerData data)
    {
        _data = data;
        _layout.SpriteRawImage.Texture = data.Texture;
        _layout.SpriteShadowRawImage.Texture = data.Texture;
        _layout.SpriteRawImage.Material = data.InitialLevelMaterial;
        _bar.Setup(data.InitialFill, data.TargetFill);
    }

    /// <summary>
    /// The returned transient covers only the movement, not the whole clip: with a clip of 2 s it
    /// ends after about 0.79 s, while the animation plays on.
    /// </summary>
    public Transient Enter(Vector3 landingPosition)
    {
        SetActive(true);
        AnimationUtility.Play(_layout.StickerAnimator, Moves.StickerEnter);
        return FlyTo(landingPosition, Moves.StickerEnter, EnterDurationFactor);
    }

    public Transient Progress() => NewCoroutine(Grow);

    public Transient Exit()
    {
        // The new parent must be set first, because FlyTo starts from LocalPosition, which is
        // relative to the parent.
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
        _bar = SetDependant(stickerProgressionMaster.Clone());
        // The bar shares the sticker's parent, so that Grow can derive its local position from the
        // sticker's.
        _bar.SetParent(Book.StickerParent);
        SetActive(false);
    }

    private IEnumerator Grow()
    {
        // Placed only now, as Enter has moved the sticker. With a height of 200, the bar is 180
        // units below the centre.
        _bar.LocalPosition = LocalPosition - Vector3.UnitY * BarDistance * _layout.StickerRectTransform.Rect.Height;
        yield return _bar.Progress();
        if (IsLevelUp)
        {
            // The listener must exist before the animation starts, since the clip's event triggers
            // the change of material.
            _layout.StickerAnimationEventTrigger.AddEventTriggerListener(LevelUpEventKey, _ => _layout.SpriteRawImage.Material = _data.TargetLevelMaterial);
            yield return Play(Moves.StickerLevelUp);
        }

        // The bar is gone after this, so Progress can run only once for each sticker.
        _bar.Delete();
    }

    private Service Play(Animation animation) => AnimationUtility.NewAnimation(_layout.StickerAnimator, Scope, animation, AnimationUtility.UsualCrossfadeShare);

    private Timer FlyTo(Vector3 target, Animation animation, float durationFactor)
    {
        var start = LocalPosition;
        var seconds = AnimationUtility.GetAnimationLengthSeconds(_layout.StickerAnimator, animation.Name) * durationFactor;
        return AnimateFor(seconds, progress => LocalPosition = Vector3.Lerp(start, target, progress));
    }
}
