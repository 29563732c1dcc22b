using System.Collections.Generic;
using GameEngine;

namespace Tech.Speech;

/// <summary>Hears which of the expected words were said.</summary>
public interface ISpeechRecognizer
{
    /// <summary>Whether speech can be processed yet.</summary>
    bool Ready { get; }

    /// <summary>Listens to a clip of 16,000 Hz.</summary>
    /// <returns>The words in spoken order; null while the recogniser isn't ready.</returns>
    List<RecognitionResult>? Process(AudioClip clip, IEnumerable<string> grammarList);

    /// <summary>The same for samples of 16 bits, the low byte first.</summary>
    List<RecognitionResult>? Process(byte[] data, IEnumerable<string> grammarList);

    /// <summary>The words that sound like another one, by that word in small letters.</summary>
    IReadOnlyDictionary<string, List<SpokenWord>> Homonyms { get; }

    /// <summary>How a word can be said, by the word in small letters: phonemes with blanks between.</summary>
    IReadOnlyDictionary<string, List<string>> Pronunciations { get; }
}
