using System;
using System.Collections;
using Client.Animations.Activities.Songs.Common.Physicals.SelectionUI.Internals.SongInfo;
using Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelectionVariationCard;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Activities.Songs.Selection;

/// <summary>The card of one song on the selection screen.</summary>
public sealed class SongSelectionVariationCard(Scope scope) : Physical(scope)
{
    private SongSelectionVariationCardLayout _layout = null!;
    private Guid _songId;

    /// <summary>Called with the song's id when the card is tapped.</summary>
    public Action<Guid>? SongSelectedAction { get; set; }

    /// <summary>The part of the card that its animations move.</summary>
    public SceneObject SongInfoSceneObject => _layout.SongInfoSceneObject;

    public override object PrefabKey => Assets.Activities.Songs_.Common.Physicals.SongSelection.SongSelectionVariationCard;

    public override bool CanvasObject => true;

    public void SetData(string text, Sprite image, Guid songId)
    {
        _layout.SongNameText.Text = text;
        _songId = songId;
        _layout.SongImage.Sprite = image;
    }

    public void ResetFrame() => _layout.FrameImage.SceneObject.Active = false;

    public void ToggleButton(bool enabled) => _layout.SongSelectionButton.Enabled = enabled;

    public void PlayEnterAnimation() => AnimationUtility.Play(
        _layout.SongInfoAnimator, Rand.NextBool(0.5f) ? SongInfoAnimations.VariationCardEnter : SongInfoAnimations.VariationCardEnterMirrored);

    /// <summary>A routine that plays the exit animation and waits for all of it, or for a part.</summary>
    public IEnumerator PlayOutExit(bool waitFullLength)
    {
        AnimationUtility.Play(_layout.SongInfoAnimator, SongInfoAnimations.VariationCardExit);
        var seconds = AnimationUtility.GetAnimationLengthSeconds(_layout.SongInfoAnimator, SongInfoAnimations.VariationCardExit.Name);
        yield return waitFullLength ? seconds : seconds / SongsActivitySettings.SecondRowAnimationDelayDivider;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SongSelectionVariationCardLayout(SceneObject);
        _layout.SongSelectionButton.Clicked += Select;
        PlayEnterAnimation();
    }

    private void Select()
    {
        // First, because the handler hides the frames of all cards.
        SongSelectedAction?.Invoke(_songId);
        _layout.FrameImage.SceneObject.Active = true;
    }
}
