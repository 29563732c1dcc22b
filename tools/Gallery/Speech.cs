/*
 * Shows word cards, records the microphone for a short time and enlarges the cards whose words the
 * recogniser returns. Fill lays out the cards and the button, and the first Listen runs once the
 * recogniser has loaded. Listen starts the Record coroutine, which stops the recording, has it
 * processed against Words and passes the results to Show. Show compares the results with the keys
 * of _cards, so both must have the same spelling.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Tech.Speech;
using Tech.Speech.Recognizers.Sphinx;

namespace Gallery;

/// <summary>A test of the speech recogniser with eight pictures, which highlights the one that is named. The button starts the next recording.</summary>
public sealed class Speech : ProgramScene
{
    private const int Columns = 4;
    private const float RecordingSeconds = 1.4f;

    private static readonly string[] Words = ["tiger", "banana", "elephant", "umbrella", "dog", "rocket", "apple", "butterfly"];

    private readonly Dictionary<string, UiImage> _cards = [];
    private UiText _message = null!;
    private Coroutine? _listening;

    public override float ShotAfter => 2.5f;

    protected override void Fill()
    {
        Stage.AddBackground();
        // Centres the four columns: place 5 is in column 1 and row 1, at x = (1 - 1.5) * 255 =
        // -127.5 and y = 235 - 255 = -20.
        foreach (var (place, word) in Words.Index())
            AddCard(word, (place % Columns - (Columns - 1) / 2f) * 255, 235 - place / Columns * 255);
        var button = Stage.AddImage("Listen", 0, -280, 760, 110, InterfaceStage.Plate("#FFC94D"));
        button.Kind = UiImageKind.Sliced;
        _message = Stage.AddText("One moment...", 0, 4, 740, 100, 40, button.Transform);
        // The button gets its handler only here, so a tap before the recogniser has loaded does
        // nothing.
        new SphinxRecognizer().Loading.Deleted += _ =>
        {
            button.SceneObject.Add<UiButton>().Clicked += Listen;
            Listen();
        };
    }

    private void AddCard(string word, float x, float y)
    {
        var card = Stage.AddImage(word, x, y, 230, 230, InterfaceStage.Plate("#FFFFFF"));
        card.Kind = UiImageKind.Sliced;
        var name = word.UppercaseFirst();
        Stage.Add<UiPicture>("Picture", 0, 22, 150, 150, card.Transform).Texture =
            ContentPack.LoadOrPlaceholder<Texture>("Activities/Common/Content/Pictures/" + name);
        Stage.AddText(word, 0, -78, 220, 40, 28, card.Transform);
        _cards[word] = card;
    }

    private void Listen()
    {
        // One recording at a time: a tap while Record still runs is ignored.
        if (_listening is { IsDeleted: false })
            return;
        Show([]);
        switch (Recognition.StartListening(2))
        {
            case Recognition.RecordState.OK:
                _listening = new Coroutine(Record);
                break;
            case Recognition.RecordState.NoMicrophone:
                _message.Text = "There is no microphone";
                break;
            default:
                _message.Text = "The microphone does not start";
                break;
        }
    }

    private IEnumerator Record()
    {
        _message.Text = "Say what you see!";
        var end = Clock.Real + RecordingSeconds;
        while (Clock.Real < end)
            yield return null;
        // A missing clip counts as nothing heard, so it leads to the same message as an empty
        // result.
        var heard = Recognition.StopListening() is { } clip ? Recognition.Process(clip, Words)! : [];
        Show(heard);
        _message.Text = heard.Count == 0 ? "I heard nothing. Once more?" : string.Join("   ", heard.Select(static word => word.PhonemeString));
    }

    private void Show(List<RecognitionResult> heard)
    {
        // Cards that were not heard are reset too, so an empty list clears the last result.
        foreach (var (word, card) in _cards)
        {
            var isHeard = heard.Exists(result => result.Word == word);
            card.Transform.LocalScale = new Vector3(isHeard ? 1.15f : 1);
            card.Color = isHeard ? Color.FromHex("#FFE08A") : Color.White;
            if (isHeard)
                card.Transform.SiblingIndex = card.Transform.Parent!.ChildCount - 1;
        }
    }
}
