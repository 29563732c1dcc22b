using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Encodes recordings as the content pack will contain them.</summary>
internal static class RecordingEncoder
{
    // The qualities on Vorbis's scale. A single word has nothing else by which to understand it, so a weak encoding costs it consonants. The recogniser
    // understands sentences equally well at all qualities, and they take most of the space.
    private const int WordQuality = 6;
    private const int SentenceQuality = 1;

    /// <param name="loudness">The loudness in LUFS.</param>
    /// <param name="source">What the recording was made from; "" if it is imported.</param>
    public static Recording Encode(AudioClip clip, string text, double loudness, string source)
    {
        var ogg = SoundPacker.EncodeSpeech(clip, loudness, text.Contains(' ') ? SentenceQuality : WordQuality);
        return new Recording(text, source, Heard: "", clip.Samples, ogg);
    }
}
