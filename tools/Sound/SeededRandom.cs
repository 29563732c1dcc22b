namespace WrenfoldTools.Sound;

/// <summary>Random numbers that are the same in every build.</summary>
public sealed class SeededRandom
{
    private uint _state;

    public SeededRandom(string seed)
    {
        _state = 2166136261;
        foreach (var letter in seed)
            _state = (_state ^ letter) * 16777619;
        _state = _state == 0 ? 1 : _state;
        for (var i = 0; i < 8; i++)
            Next();
    }

    /// <summary>From 0 to below 1.</summary>
    public double Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (_state >> 8) / (double)(1 << 24);
    }

    public double Between(double low, double high) => low + (high - low) * Next();

    public int Below(int count) => (int)(Next() * count);

    /// <summary>White noise from -1 to 1.</summary>
    public float Noise() => (float)(Next() * 2 - 1);
}
