namespace Tech.Speech;

/// <summary>A recognised word and its pronunciation.</summary>
public sealed class RecognitionResult
{
    public RecognitionResult(string word, string phonemeString)
    {
        Word = word;
        PhonemeString = phonemeString;
    }

    /// <summary>Creates a result without a recording, from the word's first pronunciation or, if the dictionary lacks the word, from the word itself.</summary>
    public RecognitionResult(string word) : this(word, Recognition.StringToPhonemes(word)[0])
    {
    }

    public string Word { get; }

    /// <summary>The phonemes, separated by spaces.</summary>
    public string PhonemeString { get; }
}
