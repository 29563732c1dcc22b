using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using static Client.Activities.BookPageCurl;

namespace Client.Activities.Storybook2;

// The open spread, and turning to another one.
public partial class Storybook2Activity
{
    private readonly List<Storybook2SpeechBubble> _speechBubbles = [];
    private readonly List<Storybook2InvisibleButton> _invisibleButtons = [];
    private Storybook2Data? _currentSpread;

    /// <summary>Raised when the player, and not the autoplay, begins to turn the page.</summary>
    public event Action? PlayerTurnedThePage;

    /// <summary>The index in <see cref="Spreads"/> of the open spread; -1 on the title page.</summary>
    public int CurrentSpreadIndex { get; private set; } = -1;

    public bool IsTitlePage => CurrentSpreadIndex < 0;

    /// <summary>The routine of the last page turn, which ends when the page lies flat; null before the first turn.</summary>
    public Coroutine? TurningPageCoro { get; private set; }

    private bool IsTurningPage => IsNotNullAndNotDeleted(TurningPageCoro);

    /// <summary>A routine that turns to a spread. Turning past the last one ends the book.</summary>
    /// <remarks>While a page is being turned, further requests only wait for it.</remarks>
    /// <param name="playerTurnedThePage">Whether the player asked for it; otherwise the autoplay did.</param>
    public IEnumerator TurnToSpread(int spreadIndex, bool playerTurnedThePage)
    {
        if (IsTurningPage)
        {
            yield return TurningPageCoro;
            yield break;
        }

        if (spreadIndex >= Spreads.Count)
        {
            StorybookComplete();
            yield break;
        }

        if (spreadIndex < 0)
            yield break;
        if (playerTurnedThePage)
            PlayerTurnedThePage?.Invoke();
        PlayingDialogueCoro?.Delete();
        if (IsTitlePage)
        {
            _ui.EnableFullscreenButton();
            _ui.SetTitleAudioButtonEnabled(false);
        }

        TurningPageCoro = NewCoroutine(() => TurnPage(spreadIndex));
        yield return TurningPageCoro;
        yield return CurlCorners(spreadIndex);
    }

    private IEnumerator TurnPage(int spreadIndex)
    {
        var direction = spreadIndex >= CurrentSpreadIndex ? PageTurnDirection.Right : PageTurnDirection.Left;
        yield return _ui.FakeCurlUnfold(direction);
        _pageTurnSound.Play(force: true);
        yield return InternalTurnToSpread(Spreads[spreadIndex], direction);
    }

    // The next turn may begin before both corners are curled. Curling one up would then cancel its flattening, for which the turn waits.
    private IEnumerator CurlCorners(int spreadIndex)
    {
        if (spreadIndex >= 1 && !IsTurningPage)
            yield return _ui.FakeCurlRefold(PageTurnDirection.Left);
        if (spreadIndex < Spreads.Count - 1 && !IsTurningPage)
            yield return _ui.FakeCurlRefold(PageTurnDirection.Right);
    }

    private IEnumerator InternalTurnToSpread(Storybook2Data spread, PageTurnDirection direction)
    {
        if (spread == _currentSpread)
            yield break;

        // The pictures of the pages must not show the buttons that lie over them.
        var isAutoPlayButtonShown = _ui.AutoPlayButton.Active;
        _ui.AutoPlayButton.Active = false;
        _ui.SetLeftButtonEnabled(false);
        _ui.SetRightButtonEnabled(false);
        _pageCurl.SetRectTransform(_ui.BookRectTransform);
        _pageCurl.LocalScale = _ui.RenderTextureCanvasRectTransform.Transform.LocalScale;
        CapturePages("storybook2", isNext: false);
        _pageCurl.SetEnabled(true);
        ApplySpread(spread);
        var wasTitleEnabled = _ui.IsTitleEnabled;
        _ui.SetTitleEnabled(false);
        _ui.ResetFakeCurlScale();
        CapturePages("storybook2_next", isNext: true);
        SetSpeechBubblesActive(false);
        _ui.SetTitleEnabled(wasTitleEnabled);
        _ui.AutoPlayButton.Active = isAutoPlayButtonShown;

        yield return _pageCurl.TurnPage(direction);
        _pageCurl.SetEnabled(false);
        _ui.SetTitleEnabled(false);
        SetSpeechBubblesActive(true);
        _ui.SetLeftButtonEnabled(true);
        _ui.SetRightButtonEnabled(true);
    }

    private void CapturePages(string name, bool isNext)
    {
        _ui.SetOuterButtonsVisible(false);
        _ui.RenderTextureCanvasRectTransform.SceneObject.SetLayerRecursively((int)Layers.RenderTexture);
        var pages = _pageCurl.CapturePageToRenderTexture(_ui.BookRectTransform, name);
        _ui.SetOuterButtonsVisible(true);
        _pageCurl.SetAndApplyMaterialsToPages(pages, doApplyToNextPages: isNext);
    }

    private void SetSpeechBubblesActive(bool active) => _speechBubbles.ForEach(bubble => bubble.SetActive(active));

    private void ApplySpread(Storybook2Data spread)
    {
        _currentSpread = spread;
        CurrentSpreadIndex = Spreads.IndexOf(spread);
        _ui.SetPageOverviewText(CurrentSpreadIndex + 1, Spreads.Count);
        _ui.SetSpreadSprite(spread.Bg);
        _ui.SetPageText(pageSide: 0, spread.LeftPage.Text);
        _ui.SetPageText(pageSide: 1, spread.RightPage.Text);
        RemoveOverlays();
        spread.SpreadData?.SpeechBubbles.ForEach(AddSpeechBubble);
        spread.SpreadData?.Interactables.ForEach(AddInvisibleButton);
    }

    private void RemoveOverlays()
    {
        _speechBubbles.ForEach(static bubble => bubble.Delete());
        _speechBubbles.Clear();
        _invisibleButtons.ForEach(static button => button.Delete());
        _invisibleButtons.Clear();
    }

    private void AddSpeechBubble(Storybook2SpeechBubbleData data)
    {
        var bubble = _speechBubbleMaster.Clone();
        PutOnSpread(bubble);
        Storybook2Overlay.Place(bubble.Rect, data.Rect.Size, data.AnchorMin, data.AnchorMax);
        bubble.SetText(data.Text);
        bubble.SetDirection(data.Direction);
        if (data.AudioClips.Count > 0)
            bubble.BubbleClicked += () => ClickSpeechBubble(bubble, data);
        _speechBubbles.Add(bubble);
    }

    private void AddInvisibleButton(Storybook2InteractableData data)
    {
        var button = _invisibleButtonMaster.Clone();
        PutOnSpread(button);
        Storybook2Overlay.Place(button.Rect, data.Rect.Size, data.AnchorMin, data.AnchorMax);
        if (data.AudioClip != null)
            NewCoroutine(() => WireInvisibleButton(button, data));
        _invisibleButtons.Add(button);
    }

    // Below the buttons of the book, which must stay reachable.
    private void PutOnSpread(Physical overlay)
    {
        overlay.SetParentAndReset(_ui.FitterRectTransform.Transform);
        overlay.Transform.SiblingIndex = _ui.AutoPlayButton.Transform.SiblingIndex;
    }

    private IEnumerator WireInvisibleButton(Storybook2InvisibleButton button, Storybook2InteractableData data)
    {
        var loading = FMODEvent.LoadProgrammerSound(this, data.AudioClip!, null, isOneShot: false);
        yield return loading;
        if (!loading.Available)
            yield break;
        if (button.IsDeleted)
        {
            loading.Value.Delete();
            yield break;
        }

        button.SetDependant(loading.Value);
        button.OnClickAction += () => ClickInteractable(button, loading.Value, data.SpecialFX);
    }
}
