using System.Collections;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common;
using Client.Layouts.Activities.PhonicsCheck.PhonicsCheckCard;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.PhonicsRevision;

namespace Client.Activities.DigitalActivities.PhonicsRevision;

/// <summary>A card with a picture, its word and the letters of one of its sounds. A tap plays the word, and that sound three times.</summary>
public sealed class PhonicsRevisionCard(PhonicsRevisionActivity activity) : Physical2D(activity)
{
    private const int Repeats = 3;
    private const float PauseSeconds = 0.5f;

    private AudioClip? _letterAudio;
    private AudioClip? _wordAudio;
    private PhonemePosition _phonemePosition;

    /// <summary>When the letter's sound is played: after the word if the letter in bold is the word's last character, otherwise before the word.</summary>
    public enum PhonemePosition
    {
        StartOfWord = 0,
        EndOFWord = 1,
    }

    public PhonicsRevisionCardLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Templates.PhonicsRevisionCard;

    public override bool CanvasObject => true;

    public override bool IgnoreLayerChange => true;

    public void SetAsElement(WordWithPhonicEmphasis wordWithPhonic, IAssetContainer assets)
    {
        var word = wordWithPhonic.Word!;
        var phonic = wordWithPhonic.Phonic!;
        var wordAssets = assets.Get<WordAssets>(word)!;
        _letterAudio = assets.Get<PhonemeAssets>(phonic.Phoneme!)?.AudioClip;
        _wordAudio = wordAssets.AudioClip;
        Layout.Image.Sprite = wordAssets.Picture();
        Layout.Button.OnClick += CardButton_OnClick;

        var text = word.Text!;
        var symbol = phonic.Grapheme!.Symbol!;
        var place = LearningDataUtility.FindLetters(text, symbol);
        SceneObjectName = "PhonicsCheckCard_" + text;
        ShowLetter(text, symbol, place);
        _phonemePosition = place == text.Length - 1 ? PhonemePosition.EndOFWord : PhonemePosition.StartOfWord;
    }

    public void CardButton_OnClick()
    {
        activity.CurrentPlay?.Delete();
        var play = activity.CurrentPlay = Scope.NewCoroutine(PlayAudio);

        // An interrupted animation would leave the word enlarged.
        play.Deleted += _ => TextPulse.Reset(Layout.Word.SceneObject);
    }

    public IEnumerator PlayAudio()
    {
        if (_phonemePosition == PhonemePosition.StartOfWord)
            yield return PlayPhonemeAudio();
        yield return TextPulse.Play(Layout.Word.SceneObject, Scope.Say(_wordAudio));
        if (_phonemePosition == PhonemePosition.EndOFWord)
            yield return PlayPhonemeAudio();
    }

    public IEnumerator PlayPhonemeAudio()
    {
        for (var i = 0; i < Repeats; i++)
        {
            yield return Scope.Say(_letterAudio);
            yield return PauseSeconds;
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new PhonicsRevisionCardLayout(SceneObject);
        Layout.Word.OutlineColor = LearningDataUtility.LetterOutline;
    }

    /// <summary>Shows the letters, and the word with the first of these letters in bold black.</summary>
    /// <param name="word">The word on the card.</param>
    /// <param name="symbol">The letters that the card is about.</param>
    /// <param name="place">The index of the letters in the word; negative if it does not contain them.</param>
    private void ShowLetter(string word, string symbol, int place)
    {
        Layout.Grapheme.Text = symbol.ToLowerInvariant();
        var text = place < 0 ? word : LearningDataUtility.EmphasiseLetters(word, place, length: 1);
        Layout.Word.Text = text.Replace(' ', '\n');
    }
}
