using System;

namespace GameEngine;

/// <summary>A limiter that keeps the mix below -1 dBFS. It looks ahead, so that it can lower the gain before a peak.</summary>
internal sealed class Limiter
{
    /// <summary>The delay of the output in frames, which is the length of two blocks.</summary>
    public const int Delay = 2 * BlockFrames;

    private const int BlockFrames = 64;

    /// <summary>The maximum amplitude: -1 dBFS.</summary>
    private const float Ceiling = 0.891f;

    /// <summary>The maximum increase of the gain per block, with which it rises from a half to 1 in 0.1 s.</summary>
    private const float MaxRecovery = 0.007f;

    private float[] _outputBlock = new float[BlockFrames * 2];
    private float[] _nextBlock = new float[BlockFrames * 2];
    private float[] _inputBlock = new float[BlockFrames * 2];
    private int _inputLength;
    private float _nextRequiredGain = 1;
    private float _gain = 1;
    private float _gainStep;

    public void Process(Span<float> mix)
    {
        for (var i = 0; i + 1 < mix.Length; i += 2)
        {
            _inputBlock[_inputLength] = mix[i];
            _inputBlock[_inputLength + 1] = mix[i + 1];
            mix[i] = _outputBlock[_inputLength] * _gain;
            mix[i + 1] = _outputBlock[_inputLength + 1] * _gain;
            _gain += _gainStep;
            _inputLength += 2;
            if (_inputLength == _inputBlock.Length)
                AdvanceBlocks();
        }
    }

    private void AdvanceBlocks()
    {
        var requiredGain = RequiredGain(_inputBlock);
        (_outputBlock, _nextBlock, _inputBlock) = (_nextBlock, _inputBlock, _outputBlock);
        _inputLength = 0;
        // The gain at the boundary must be low enough for the blocks on both sides.
        var end = Math.Min(Math.Min(_nextRequiredGain, requiredGain), Math.Min(1, _gain + MaxRecovery));
        _gainStep = (end - _gain) / BlockFrames;
        _nextRequiredGain = requiredGain;
    }

    private static float RequiredGain(ReadOnlySpan<float> block)
    {
        var peak = 0f;
        foreach (var sample in block)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak > Ceiling ? Ceiling / peak : 1;
    }
}
