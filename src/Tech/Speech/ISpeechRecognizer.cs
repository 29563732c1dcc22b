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

    /// <summary>Recognises speech in 16-bit little-endian samples at 16 kHz. Not used at present.</summary>
    List<RecognitionResult>? Process(byte[] data, IEnumerable<string> grammarList);

    /// <summary>Recognises which one of several answers was spoken in a 16 kHz clip.</summary>
    /// <param name="clip">The recording.</param>
    /// <param name="expected">The right answers: words or sentences without punctuation.</param>
    /// <param name="others">The answers from which the right ones must be told apart.</param>
    /// <returns>The words of one answer, or none; null while the recogniser isn't ready.</returns>
    List<RecognitionResult>? ProcessAnswer(AudioClip clip, IEnumerable<string> expected, IEnumerable<string> others);

    /// <summary>The homophones of each lower-case word. Not used at present.</summary>
    IReadOnlyDictionary<string, List<SpokenWord>> Homonyms { get; }

    /// <summary>The pronunciations of each lower-case word, as space-separated phonemes.</summary>
    IReadOnlyDictionary<string, List<string>> Pronunciations { get; }
}
