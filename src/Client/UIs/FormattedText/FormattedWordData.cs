namespace Client.UIs.FormattedText;

/// <summary>A word or phrase that a line teaches, with the keys of its sound and its picture.</summary>
public sealed class FormattedWordData(string word, object? audio, object? picture)
{
    /// <summary>Looks up the sound and the picture that are named after the word. Not used at present.</summary>
    public FormattedWordData(string word)
        : this(word, TargetWordImage.FindSpeechForTargetWord(word), TargetWordImage.FindPictureForTargetWord(word))
    {
    }

    public string Word { get; private set; } = word;

    public object? Audio { get; private set; } = audio;

    public object? Picture { get; private set; } = picture;

    /// <summary>Not used at present.</summary>
    public void initialise(string newWord, object? newAudio, object? newPicture)
    {
        Word = newWord;
        Audio = newAudio;
        Picture = newPicture;
    }

    /// <summary>Not used at present.</summary>
    public void SetPicture(object? key) => Picture = key;

    /// <summary>Not used at present.</summary>
    public void SetSpeech(object? key) => Audio = key;
}
