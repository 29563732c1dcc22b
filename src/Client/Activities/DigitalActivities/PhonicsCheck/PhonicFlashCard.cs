using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Layouts.Activities.DigitalActivities.PhonicsCheck.UIs.PhonicFlashCard;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.PhonicsCheck.UIs;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>A card with a picture, its word and the letters of the word's first sound. A tap plays the sound and the word, enlarging each text.</summary>
public class PhonicFlashCard : CanvasPiece
{
    /// <summary>The reading that is under way. All cards share it, so that only one speaks at a time.</summary>
    private static Transient? _currentPlay;

    private readonly Texture? _elementImage;
    private readonly int _emphasisIndex;
    private Queue<AudioQueueItem> _phonospellAudioQueue = [];
    private List<SceneObject> _texts = [];
    private Transient? _sound;

    /// <param name="emphasisIndex">The index of the phonic that is repeated, or -1 to play all phonics in order.</param>
    public PhonicFlashCard(Scope scope, CurriculumWord word, Texture? picture, int emphasisIndex) : base(scope, Templates.PhonicFlashCard)
    {
        CurriculumWord = word;
        _elementImage = picture;
        _emphasisIndex = emphasisIndex;
    }

    public CurriculumWord CurriculumWord { get; }

    public PhonicFlashCardLayout Layout { get; private set; } = null!;

    protected List<string> Graphemes => [.. (CurriculumWord.Phonics ?? []).Select(static phonic => phonic?.Grapheme?.Symbol ?? "")];

    /// <summary>Stops the card that is being read aloud, if there is one.</summary>
    public static void AbortCurrentPlay()
    {
        _currentPlay?.Delete();
        _currentPlay = null;
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        if (Graphemes.Count > 0)
        {
            var queue = CurriculumWord.LoadPhonicAudioQueue(_emphasisIndex);
            yield return queue;
            _phonospellAudioQueue = queue.Value;
            yield break;
        }

        var clip = CurriculumWord.GetAudioClip();
        yield return clip;
        _phonospellAudioQueue.EnqueueClip(clip.Value, pauseTime: 0, AudioQueueItem.QueuedAudioType.Word, textIndex: 0);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new PhonicFlashCardLayout(SceneObject);
        Layout.ElementImage.Texture = _elementImage;
        Layout.Button.OnClick += HandleClick;
        _texts = CreateTexts();
        // A word without phonics has no letters to show.
        Layout.GrapheneText.SceneObject.Active = Graphemes.Count > 0;
        SetExampleText();
        Layout.ExampleText.OutlineColor = LearningDataUtility.LetterOutline;
        Layout.GrapheneText.OutlineColor = LearningDataUtility.LetterOutline;
        _texts.Add(Layout.ExampleText.SceneObject);
    }

    protected override void Destroy()
    {
        // All cards are destroyed together, with their activity.
        AbortCurrentPlay();
        base.Destroy();
    }

    protected virtual IEnumerator PlayPhonospell()
    {
        foreach (var item in _phonospellAudioQueue)
        {
            _sound = StoppableSound.Start(this, item.Play(Scope));
            if (item.Type == AudioQueueItem.QueuedAudioType.Pause || item.TextIndex == -1)
                yield return _sound;
            else
                yield return TextPulse.Play(_texts[item.TextIndex % _texts.Count], _sound);
        }
    }

    /// <summary>Sets the texts of the letters, and returns their labels in the order in which they are read aloud.</summary>
    protected virtual List<SceneObject> CreateTexts()
    {
        if (Graphemes.Count == 0)
            return [];
        Layout.GrapheneText.Text = Graphemes[0];
        return [Layout.GrapheneText.SceneObject];
    }

    /// <summary>Sets the text of the word, with the first letters in bold black.</summary>
    protected virtual void SetExampleText()
    {
        var text = CurriculumWord.Text!;
        if (Graphemes.Count == 0)
        {
            Layout.ExampleText.Text = text;
            return;
        }

        var symbol = Graphemes[0];
        var place = LearningDataUtility.FindLetters(text, symbol);
        Layout.ExampleText.Text = place < 0 ? text : LearningDataUtility.EmphasiseLetters(text, place, symbol.Length);
        Layout.ExampleText.SceneObject.Name = text;
    }

    private void HandleClick()
    {
        AbortCurrentPlay();
        var play = _currentPlay = Scope.NewCoroutine(PlayPhonospell);
        play.Deleted += _ =>
        {
            if (_currentPlay == play)
                _currentPlay = null;
            _sound?.Delete();
            _texts.ForEach(TextPulse.Reset);
        };
    }
}
