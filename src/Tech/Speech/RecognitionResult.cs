namespace Tech.Speech;

/// <summary>A word that was heard, and how it was said.</summary>
public sealed class RecognitionResult
{
    public RecognitionResult(string word, string phonemeString)
    {
        Word = word;
        PhonemeString = phonemeString;
    }

    /// <summary>For a word that counts as said without a recording: in the first way that the dictionary knows.</summary>
    public RecognitionResult(string word) : this(word, Recognition.StringToPhonemes(word)[0])
    {
    }

    public string Word { get; }

    /// <summary>Phonemes with blanks between.</summary>
    public string PhonemeString { get; }
}
