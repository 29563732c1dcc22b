using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Storybook.Physicals;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Tech.Speech;

namespace Client.Activities.Storybook;

// Plays a page and waits for the answer to its question.
public sealed partial class StoryBookPage
{
    public const int MaxNumVoiceRecAttempts = 3;

    /// <summary>The pause after an answer and at the end of a page.</summary>
    private const int EndOfPageMs = 500;

    /// <summary>The distance by which the sentence moves up to make room for the pictures, in world units of the perspective canvas.</summary>
    private const float TextPushUp = 15;

    private static readonly Vector3 RecordButtonPosition = new(458, -290, 0);

    private Future<Button>? _pressedButton;

    /// <summary>Plays the page from its beginning.</summary>
    /// <param name="tutorialHint">Shows the child where to tap to answer by speech.</param>
    /// <returns>A transient that ends when the page has been read and its question answered. Deleting it silences the page.</returns>
    public Transient Play(StorybookTutorial tutorialHint)
    {
        var playing = NewTransient("Play Animation Transient");
        playing.NewCoroutine(() => PlayInternal(playing, tutorialHint));
        return playing;
    }

    /// <summary>Hands a pressed button to the question, if one is open.</summary>
    public void ButtonClick(Button button)
    {
        if (_pressedButton is { IsDeleted: false, Available: false })
            _pressedButton.Value = button;
    }

    /// <returns>The length of the animation in milliseconds.</returns>
    private int PlayClip()
    {
        var clip = _animator.Controller!.Clips.FirstOrDefault(clip => clip.Name == ClipName);
        Assert.NotNull(clip, "We seem to be missing the storybook animation called {0}", ClipName);
        _animator.Speed = 1;
        _animator.Play(ClipName, 0, 0);
        return (int)(clip.Length * 1000);
    }

    private IEnumerator PlayInternal(Transient playing, StorybookTutorial tutorialHint)
    {
        if (IsOnTitlePage)
            yield return PlayClip();
        else
            yield return ReadAndAsk(playing, tutorialHint);
        yield return EndOfPageMs;
        playing.Delete();
    }

    private IEnumerator ReadAndAsk(Transient playing, StorybookTutorial tutorialHint)
    {
        // The narration must start together with the animation.
        var audio = _storybookPagesAudio[PageNumber];
        yield return audio.Loading;
        var length = PlayClip();
        var script = _scriptParts[PageNumber];
        var centre = ShowText(script);

        playing.Deleted += _ => audio.Silence();
        yield return playing.NewBarrier(playing.NewTimer(length), Scope.NewCoroutine(() => audio.Play(Scope)));
        yield return null;
        while (ScreenManager.CurrentIs<GenericScreen<InGameMenu>>())
            yield return null;
        yield return Ask(playing, script, centre, tutorialHint);
    }

    /// <summary>Shows the sentence of a page, above its usual place if pictures will follow.</summary>
    /// <returns>The usual place of the sentence, around which the pictures are arranged.</returns>
    private Vector3 ShowText(ScriptPart script)
    {
        var text = RightPage ? _layout!.RightText : _layout!.LeftText;
        var centre = text.Transform.Position;
        text.Text = script.Text;
        if (script.PictureButtons.Count > 0)
            text.Transform.Position += TextPushUp * text.Transform.Up;
        return centre;
    }

    /// <summary>A routine that asks the question of a page, if there is one, and ends when it has been answered.</summary>
    private IEnumerator Ask(Transient playing, ScriptPart script, Vector3 centre, StorybookTutorial tutorialHint)
    {
        var earlierButtons = _buttons.ToArray();
        if (script.PictureButtons.Count > 0)
            CreatePictureButtons(script, centre);
        if (script.SpeechAnswers.Count > 0)
            yield return WaitForSpeech(playing, script.SpeechAnswers, tutorialHint);
        else if (script.PictureButtons.Count > 0)
            yield return WaitForButtonChoice(script.ButtonAnswer, earlierButtons);
    }

    private void CreatePictureButtons(ScriptPart script, Vector3 centre)
    {
        var pictures = script.PictureButtons.ToList();
        Rand.RandomizeOrder(pictures);
        for (var i = 0; i < pictures.Count; i++)
        {
            var button = _pictureButtonMaster.Spawn(pictures[i], script.ButtonAnswer, i, pictures.Count, centre, script.SpeechAnswers.Count > 0);
            button.SetParent(_interactiveObjectParent);
            button.Clicked += ButtonClick;
            _buttons.Add(button);
        }
    }

    /// <param name="answer">The right picture; null accepts any.</param>
    /// <param name="earlierButtons">The pictures of the other page's question. They still say their words, but answer nothing.</param>
    private IEnumerator WaitForButtonChoice(object? answer, Button[] earlierButtons)
    {
        while (true)
        {
            var pressed = _pressedButton = NewFuture<Button>();
            yield return pressed;
            if (earlierButtons.Contains(pressed.Value) || (answer != null && !pressed.Value.IsCorrectButton))
                continue;
            yield return EndOfPageMs;
            yield break;
        }
    }

    /// <summary>Lets the child say one of the answers. After a few attempts the story goes on all the same.</summary>
    private IEnumerator WaitForSpeech(Transient playing, List<string> answers, StorybookTutorial tutorialHint)
    {
        var recordButton = _recordButtonMaster.Clone();
        playing.SetDependant(recordButton);
        recordButton.LocalPosition = RecordButtonPosition;
        tutorialHint.Transform.MoveToLast();

        // The recogniser listens for single words, and an answer may be a sentence.
        var words = answers.SelectMany(static answer => answer.Split(' ', StringSplitOptions.RemoveEmptyEntries)).Distinct().ToList();
        for (var attempts = 1; ; attempts++)
        {
            tutorialHint.StartTimer(StorybookTutorial.TutorialAnim.ButtonTap);
            recordButton.Initialize(answers[0], words);
            var results = NewFuture<List<RecognitionResult>>();
            recordButton.FinishedListening += heard => results.Value = heard;
            yield return results;

            tutorialHint.StopTimer();
            var wasHeard = answers.Exists(recordButton.DidYouSay);
            recordButton.ClearSubscription();
            if (!wasHeard && attempts < MaxNumVoiceRecAttempts)
                continue;
            recordButton.Delete();
            yield break;
        }
    }
}
