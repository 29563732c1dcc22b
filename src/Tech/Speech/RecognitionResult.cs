namespace Tech.Speech;

/// <summary>A recognised word and its pronunciation.</summary>
public sealed class RecognitionResult
{
    public RecognitionResult(string word, string phonemeString)
    {
        Word = word;
        PhonemeString = phonemeString;
    }

    /// <summary>Creates a result without a recording, using the word's first pronunciation in the dictionary.</summary>
    public RecognitionResult(string word) : this(word, Recognition.StringToPhonemes(word)[0])
    {
    }

    public string Word { get; }

    /// <summary>The phonemes, separated by spaces.</summary>
    public string PhonemeString { get; }
}
