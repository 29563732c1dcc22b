using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Areas.Transitions;
using Client.Entities.ActivityLauncher;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using static Client.Activities.BookPageCurl;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.Activities.Storybook2;

/// <summary>A level book that reads itself aloud, and whose lines and speech bubbles can be tapped to hear them again.</summary>
public class Storybook2Activity(ActivityData? data, ActivitySequence sequence) : ActivityMainLoop<Storybook2ActivityData>(data, sequence)
{
    private const float TitleDelay = 0.5f;

    private readonly List<Storybook2SpeechBubble> _bubbles = [];
    private Storybook2SpeechBubble _bubbleMaster = null!;
    private Storybook2UI _ui = null!;
    private Storybook2Overview _overview = null!;
    private BookPageCurl _curl = null!;
    private FMODEvent _pageTurnSound = null!;
    private Coroutine? _title;
    private Coroutine? _turning;

    public event Action? PlayerTurnedThePage;

    /// <summary>With the line, and the side: 0 is left, 1 is right.</summary>
    public event Action<int, int>? PlayerClickedOnLine;

    /// <summary>With what ends when the bubble has spoken.</summary>
    public event Action<Transient>? SpeechBubbleClicked;

    public List<Storybook2Data> Spreads { get; protected set; } = [];

    public int CurrentSpreadIndex { get; private set; } = -1;

    public bool IsTitlePage => CurrentSpreadIndex < 0;

    public Storybook2Autoplay Autoplay { get; private set; } = null!;

    public Coroutine? PlayingDialogueCoro { get; private set; }

    public Coroutine? SpeechBubblePlayingCoro { get; private set; }

    public override bool DisplayGMSequenceOnExit => false;

    public override CommonUI.DisplayMode CommonUIDisplayMode => CommonUI.DisplayMode.HIDDEN;

    public override object BackgroundMusicFMODKey => FMOD.Banks.Master_Bank.sfx.Utility.bgmMute;

    protected Sprite? TitleImage { get; set; }

    private AudioClip? TitleAudio { get; set; }

    public override Transition CreateEnterTransition(Scope scope) => new TransitionFade(scope);

    public override Transition CreateExitTransition(Scope scope) => CreateEnterTransition(scope);

    /// <summary>Turning past the last spread ends the book. Asked while a leaf is in the air, it only waits for that.</summary>
    public Transient TurnToSpread(int spreadIndex, bool playerTurnedThePage)
    {
        if (IsNotNullAndNotDeleted(_turning))
            return _turning!;
        if (spreadIndex >= Spreads.Count)
            StorybookComplete();
        if (spreadIndex < 0 || spreadIndex >= Spreads.Count)
            return DeletedTransient();
        if (playerTurnedThePage)
            PlayerTurnedThePage?.Invoke();
        Hush();
        return _turning = NewCoroutine(() => Turn(spreadIndex));
    }

    /// <summary>Reads a line aloud, and shows it in green for as long as that takes.</summary>
    public Coroutine PlayDialogue(int line, int pageSide)
    {
        Hush();
        var page = Spreads[CurrentSpreadIndex].Page(pageSide);
        _ui.ShowLines(pageSide, page.Text, line);
        var clips = page.Clips.Zip(page.AudioClipDelays, page.ClipsIndex).Where(clip => clip.Third == line).Select(static clip => (clip.First, clip.Second));
        PlayingDialogueCoro = Say(clips);
        PlayingDialogueCoro.Deleted += _ => _ui.ShowLines(pageSide, page.Text);
        return PlayingDialogueCoro;
    }

    public void ClickDialogue(int line, int pageSide)
    {
        PlayerClickedOnLine?.Invoke(line, pageSide);
        if (!Autoplay.IsAutoplaying)
            PlayDialogue(line, pageSide);
    }

    public void OpenPageOverview()
    {
        _overview.Enable(CurrentSpreadIndex);
        PlayingDialogueCoro?.Delete();
    }

    public void StorybookComplete()
    {
        Completed = true;
        QuitStorybook();
    }

    public void QuitStorybook()
    {
        if (!ActivitySequence.IsQuiting)
            ActivitySequence.Quit();
    }

    protected override void CreatePhysicals()
    {
        _bubbleMaster = new Storybook2SpeechBubble(this);
        _curl = new BookPageCurl(this, canvasMainContainer: true) { AlwaysLastSibling = false };
        _ui = new Storybook2UI(this);
        _overview = new Storybook2Overview(this);
        _pageTurnSound = new FMODEvent(Sounds.single_page_flip, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return LoadAllContentInternal();

        // The book must not be seen before the fade has covered the world.
        yield return ActivitySequence.EnteringTransitionStart;
    }

    /// <summary>Sets the spreads and the title's picture.</summary>
    protected virtual IEnumerator LoadAllContentInternal()
    {
        var book = Storybook2Book.LoadBook(this, ActivityData.StorybookSubLevel);
        yield return book;
        var spreads = Storybook2Data.LoadBookSpreads(this, book.Value, ActivityData.Simplified);
        yield return NewBarrier(spreads, book.Value.LoadTitleImage(this));
        Spreads = spreads.Value;
        TitleImage = book.Value.TitleImage;
        TitleAudio = book.Value.BookData.TitleAudio;
    }

    protected override void PostLoad()
    {
        _ui.Instantiate();
        _ui.Transform.MoveToFirst();
        _ui.SetTitlePage(TitleImage, hasAudio: TitleAudio != null);
        _ui.SetPageOverviewText(0, Spreads.Count);
        _curl.Instantiate();
        _curl.SetEnabled(false);
        _curl.SetParent(_ui);
        _curl.Transform.SiblingIndex = _ui.Transform.ChildCount - 2;
        _overview.Instantiate();
        _overview.SetParent(_ui);
        Autoplay = new Storybook2Autoplay(this, _ui, _overview);

        var layout = _ui.Layout;
        layout.QuitButton.OnClick += QuitStorybook;
        layout.TitleAudioButton.OnClick += () => PlayTitleAudio(0);
        layout.RightButton.OnClick += () => TurnToSpread(CurrentSpreadIndex + 1, playerTurnedThePage: true);
        layout.LeftButton.OnClick += () => TurnToSpread(CurrentSpreadIndex - 1, playerTurnedThePage: true);
        layout.PageOverviewButton.OnClick += OpenPageOverview;
        layout.AutoPlayButton.OnClick += Autoplay.AutoPlayButtonToggle;
        layout.TextLeftClickHandler.OnLinkClicked += line => ClickDialogue(line, 0);
        layout.TextRightClickHandler.OnLinkClicked += line => ClickDialogue(line, 1);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        PlayTitleAudio(TitleDelay);
        Autoplay.StartAutoPlay(TitleAudio == null ? TitleDelay : TitleAudio.Length + Storybook2ActivitySettings.DelayAutoplayLines);
        yield return _ui;
    }

    private void PlayTitleAudio(float delay)
    {
        _title?.Delete();
        _title = Say([(TitleAudio, (int)(delay * 1000))]);
    }

    private void Hush()
    {
        _title?.Delete();
        PlayingDialogueCoro?.Delete();
        SpeechBubblePlayingCoro?.Delete();
    }

    /// <summary>Plays clips one after the other, each after so many milliseconds. Deleting the coroutine ends the sound.</summary>
    private Coroutine Say(IEnumerable<(AudioClip? Clip, int Delay)> clips)
    {
        Transient? sound = null;
        var speech = NewCoroutine(Speak);
        speech.Deleted += _ => sound?.Delete();
        return speech;

        IEnumerator Speak()
        {
            foreach (var (clip, delay) in clips.Where(static part => part.Clip != null))
            {
                yield return delay;
                yield return sound = FMODEvent.PlayOneShotWithAudioClip(this, clip!);
            }
        }
    }

    private IEnumerator Turn(int spreadIndex)
    {
        var direction = spreadIndex >= CurrentSpreadIndex ? PageTurnDirection.Right : PageTurnDirection.Left;
        yield return _ui.FakeCurlUnfold(direction);
        _pageTurnSound.Play(force: true);
        if (spreadIndex != CurrentSpreadIndex)
            yield return TurnLeaf(spreadIndex, direction);
        if (spreadIndex > 0)
            _ui.FakeCurlRefold(PageTurnDirection.Left);
        if (spreadIndex < Spreads.Count - 1)
            _ui.FakeCurlRefold(PageTurnDirection.Right);
    }

    private IEnumerator TurnLeaf(int spreadIndex, PageTurnDirection direction)
    {
        var book = _ui.Layout.FitterRectTransform;
        _ui.SetPageButtonsEnabled(false);
        _curl.SetRectTransform(book);
        _curl.LocalScale = _ui.Layout.RenderTextureCanvasRectTransform.Transform.LocalScale;
        _curl.SetAndApplyMaterialsToPages(_curl.CapturePageToRenderTexture(book, "storybook2"), doApplyToNextPages: false);
        ApplySpread(spreadIndex);
        _curl.SetAndApplyMaterialsToPages(_curl.CapturePageToRenderTexture(book, "storybook2_next"), doApplyToNextPages: true);
        yield return _curl.TurnPage(direction);
        _curl.SetEnabled(false);
        _ui.SetPageButtonsEnabled(true, canGoBack: spreadIndex > 0);
    }

    private void ApplySpread(int spreadIndex)
    {
        var spread = Spreads[CurrentSpreadIndex = spreadIndex];
        _ui.SetPageOverviewText(spreadIndex + 1, Spreads.Count);
        _ui.ShowSpread(spread);
        _bubbles.ForEach(static bubble => bubble.Delete());
        _bubbles.Clear();
        foreach (var data in spread.SpreadData?.SpeechBubbles ?? [])
        {
            var bubble = _bubbleMaster.Spawn(data, _ui.Layout.FitterRectTransform);
            if (data.AudioClips.Count > 0)
                bubble.BubbleClicked += () => PlayBubble(bubble, data);
            _bubbles.Add(bubble);
        }
    }

    private void PlayBubble(Storybook2SpeechBubble bubble, Storybook2SpeechBubbleData data)
    {
        // The autoplay must rest before the bubble that it may be waiting for ends.
        var playback = NewTransient();
        SpeechBubbleClicked?.Invoke(playback);
        Hush();
        const int Pause = (int)(Storybook2ActivitySettings.DelaySpeechBubbleClips * 1000);
        bubble.Text = Storybook2UI.Green(data.Text);
        SpeechBubblePlayingCoro = Say(data.AudioClips.Select(static (clip, index) => ((AudioClip?)clip, index == 0 ? 0 : Pause)));
        SpeechBubblePlayingCoro.SetDependant(playback).Deleted += _ => bubble.Text = data.Text;
    }
}
