using System.Collections.Generic;
using GameEngine;

namespace Tech.Speech;

/// <summary>Recognises which of the expected words were spoken.</summary>
public interface ISpeechRecognizer
{
    /// <summary>Whether speech can be processed yet.</summary>
    bool Ready { get; }

    /// <summary>Recognises speech in a 16 kHz clip.</summary>
    /// <returns>The words in spoken order; null while the recogniser isn't ready.</returns>
    List<RecognitionResult>? Process(AudioClip clip, IEnumerable<string> grammarList);

    /// <summary>Recognises speech in 16-bit little-endian samples at 16 kHz.</summary>
    List<RecognitionResult>? Process(byte[] data, IEnumerable<string> grammarList);

    /// <summary>The homophones of each lower-case word.</summary>
    IReadOnlyDictionary<string, List<SpokenWord>> Homonyms { get; }

    /// <summary>The pronunciations of each lower-case word, as space-separated phonemes.</summary>
    IReadOnlyDictionary<string, List<string>> Pronunciations { get; }
}
