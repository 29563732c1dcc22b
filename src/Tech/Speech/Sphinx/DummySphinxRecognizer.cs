/*
 * Implements the recogniser interface with fixed empty answers, so it needs no native decoder,
 * model files or loading.
 */
using System.Collections.Generic;
using GameEngine;

namespace Tech.Speech.Recognizers.Sphinx;

/// <summary>A recogniser that is always ready and never recognises anything. Not used at present.</summary>
public sealed class DummySphinxRecognizer : ISpeechRecognizer
{
    public bool Ready => true;

    /// <summary>
    /// Stays empty, so indexing it with a word throws KeyNotFoundException.
    /// </summary>
    public IReadOnlyDictionary<string, List<SpokenWord>> Homonyms { get; } = new Dictionary<string, List<SpokenWord>>();

    public IReadOnlyDictionary<string, List<string>> Pronunciations { get; } = new Dictionary<string, List<string>>();

    /// <summary>
    /// Returns a new empty list, meaning no words heard, whereas SphinxRecognizer returns null
    /// until it is ready.
    /// </summary>
    public List<RecognitionResult> Process(AudioClip clip, IEnumerable<string> grammarList) => [];

    public List<RecognitionResult> Process(byte[] data, IEnumerable<string> grammarList) => [];

    public List<RecognitionResult> ProcessAnswer(AudioClip clip, IEnumerable<string> expected, IEnumerable<string> others) => [];
}
