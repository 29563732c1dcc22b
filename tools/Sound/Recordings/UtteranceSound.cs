using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>The sound of an utterance, which is either recorded or synthetic.</summary>
/// <param name="Description">Changes whenever the sound may change, for the keys of cached sounds.</param>
/// <param name="Recording">The recording; null if the sound is synthetic.</param>
/// <param name="Decode">Returns the samples.</param>
public sealed record UtteranceSound(string Description, Recording? Recording, Func<AudioClip> Decode)
{
    /// <summary>Returns the sound as an Ogg file. A recording stays as it is, and a synthetic sound gets a loudness in LUFS.</summary>
    public byte[] ToOgg(double loudness) => Recording?.Ogg.ToArray() ?? SoundPacker.EncodeSpeech(Decode(), loudness);

    /// <summary>Returns the sound for a bank. A recording stays as it is, and a synthetic sound gets a loudness in LUFS.</summary>
    public BankSound Pack(double loudness) => Recording != null ? SoundPacker.Pack(Recording) : SoundPacker.Pack(Decode(), loudness);
}
