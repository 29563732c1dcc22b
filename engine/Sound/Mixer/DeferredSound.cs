using System;

namespace GameEngine;

/// <summary>A sound that is decoded as a whole when the mixer first needs its samples, which never happens if nobody listens.</summary>
/// <remarks>It suits only a mixer on the main thread, because a device's thread cannot wait for the decoder.</remarks>
/// <param name="channels">The number of channels, which is 1 or 2.</param>
/// <param name="frames">The length in frames.</param>
/// <param name="decode">Fills the samples, which are silent before.</param>
internal sealed class DeferredSound(int channels, int frames, Action<PlayableSound> decode) : PlayableSound([], 0, channels, frames)
{
    private PlayableSound? _decoded;

    /// <inheritdoc/>
    public override SampleSpan SamplesAt(int frame) => (_decoded ??= Decode()).SamplesAt(frame);

    private PlayableSound Decode()
    {
        var samples = new PlayableSound(Channels, Frames);
        decode(samples);
        return samples;
    }
}
