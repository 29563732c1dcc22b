using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Storybook2;

// Narration: the title, the lines of the pages, and the speech bubbles.
public partial class Storybook2Activity
{
    /// <summary>Raised with the index of the tapped line and the side of its page: 0 is left, 1 is right.</summary>
    public event Action<int, int>? PlayerClickedOnLine;

    /// <summary>Raised with the playback of the tapped bubble or region, which ends when it has spoken.</summary>
    public event Action<Transient>? SpeechBubbleClicked;

    /// <summary>Reserved for effects of tapped regions that the reading need not wait for. It is never raised.</summary>
    public event Action<Transient> InteractableClicked
    {
        add { }
        remove { }
    }

    /// <summary>The routine that reads the current line; null or deleted if none is being read.</summary>
    public Coroutine? PlayingDialogueCoro { get; private set; }

    /// <summary>The routine that plays the tapped speech bubble or region; null or deleted if none is playing.</summary>
    public Coroutine? SpeechBubblePlayingCoro { get; private set; }

    /// <summary>Reads a line aloud, and shows it in green until the returned coroutine ends.</summary>
    /// <param name="pageSide">0 for the left page, 1 for the right page.</param>
    /// <param name="playerClicked">Not used.</param>
    public Coroutine PlayDialogue(int line, int pageSide, bool playerClicked)
    {
        PlayingDialogueCoro?.Delete();
        var page = _currentSpread!.Page(pageSide);
        _ui.SetPageText(pageSide, page.Text, greenLine: line);
        var sounds = new List<FMODEvent>();
        PlayingDialogueCoro = NewCoroutine(() => ReadLine(page, line, sounds));
        PlayingDialogueCoro.Deleted += _ =>
        {
            FadeOut(sounds);
            if (!_ui.IsDeleted)
                _ui.SetPageText(pageSide, page.Text);
        };
        return PlayingDialogueCoro;
    }

    /// <summary>Reads the tapped line, or lets the autoplay continue there.</summary>
    /// <param name="pageSide">0 for the left page, 1 for the right page.</param>
    public void ClickDialogue(int line, int pageSide)
    {
        if (IsTurningPage)
            return;
        PlayerClickedOnLine?.Invoke(line, pageSide);
        SpeechBubblePlayingCoro?.Delete();
        if (!_autoplay.IsAutoplaying)
            PlayDialogue(line, pageSide, playerClicked: false);
    }

    /// <summary>A routine that plays the narration of the title page.</summary>
    /// <param name="delay">In seconds.</param>
    public IEnumerator PlayTitleAudio(float delay)
    {
        yield return delay;
        yield return FMODEvent.PlayOneShotWithAudioClip(this, TitleAudio!);
    }

    private static void FadeOut(List<FMODEvent> sounds) => sounds.ForEach(static sound => sound.DeleteWithForcedFadeOut());

    private static IEnumerator Play(FMODEvent sound)
    {
        // If a region is tapped again while it speaks, its sound is still fading out, which counts as playing.
        sound.Play(force: true);
        while (sound.IsPlaying)
            yield return null;
    }

    private IEnumerator ReadLine(PageDataNonEngine page, int line, List<FMODEvent> sounds)
    {
        var delays = new List<int>();
        for (var i = 0; i < page.Clips.Count; i++)
        {
            if (page.ClipsIndex[i] != line || page.Clips[i] is not { } clip)
                continue;
            yield return LoadSound(clip, sounds);
            // A clip that could not be loaded has no sound, and so needs no delay.
            if (sounds.Count > delays.Count)
                delays.Add(page.AudioClipDelays[i]);
        }

        foreach (var (sound, delay) in sounds.Zip(delays))
        {
            yield return delay;
            yield return Play(sound);
        }
    }

    private void ClickSpeechBubble(Storybook2SpeechBubble bubble, Storybook2SpeechBubbleData data)
    {
        if (IsTurningPage)
            return;
        var sounds = new List<FMODEvent>();
        InterruptReading(() => PlaySpeechBubble(bubble, data, sounds)).Deleted += _ =>
        {
            FadeOut(sounds);
            if (!bubble.IsDeleted)
                bubble.SetText(data.Text);
        };
    }

    /// <summary>Stops the reading, and plays a bubble or region in place of the last one. The autoplay continues when it ends.</summary>
    private Coroutine InterruptReading(Func<IEnumerator> playback)
    {
        SpeechBubblePlayingCoro?.Delete();
        PlayingDialogueCoro?.Delete();
        SpeechBubblePlayingCoro = NewCoroutine(playback);
        SpeechBubbleClicked?.Invoke(SpeechBubblePlayingCoro);
        return SpeechBubblePlayingCoro;
    }

    private void ClickInteractable(Storybook2InvisibleButton button, FMODEvent sound, ObjectTemplate? specialFX)
    {
        if (IsTurningPage)
            return;
        InterruptReading(() => PlayInteractable(sound, specialFX, button.Transform)).Deleted += _ =>
        {
            if (!sound.IsDeleted)
                sound.StopEvent();
        };
    }

    private IEnumerator PlayInteractable(FMODEvent sound, ObjectTemplate? specialFX, Transform place)
    {
        if (specialFX != null)
            Effect.Spawn(this, specialFX, Vector3.Zero, deleteWhenFinished: true).SetParentAndReset(place);
        yield return Play(sound);
    }

    private IEnumerator PlaySpeechBubble(Storybook2SpeechBubble bubble, Storybook2SpeechBubbleData data, List<FMODEvent> sounds)
    {
        bubble.SetText(Storybook2UI.Green(data.Text));
        foreach (var clip in data.AudioClips)
            yield return LoadSound(clip, sounds);
        foreach (var sound in sounds)
        {
            yield return Play(sound);
            yield return Storybook2ActivitySettings.DelaySpeechBubbleClips;
        }
    }

    private IEnumerator LoadSound(AudioClip clip, List<FMODEvent> sounds)
    {
        var loading = FMODEvent.LoadProgrammerSound(this, clip, null, isOneShot: false);
        yield return loading;
        if (loading.Available)
            sounds.Add(loading.Value);
    }
}
